using Tarnwick.Game.Features.Roulette;
using Tarnwick.Game.Features.SoulBoxes;
using Tarnwick.Game.UI;

namespace Tarnwick.Tests.Game.Features.Roulette;

public sealed class KilledSpinTests : IDisposable
{
    readonly string _home = Directory.CreateTempSubdirectory("tarnwick-spins-").FullName;
    readonly List<decimal> _worth = [];
    int _saves;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>All that wheel and box can bring.</summary>
    static decimal Goods => Player.diamond.Value + Player.abilityDice.Value + Player.treasureIslandKey.Value + Player.characterSummonTicket.Value
        + Player.skillSummonTicket.Value + Player.accessorySummonTicket.Value + Player.weaponSummonTicket.Value;

    static int Opened => 10 - SoulBox.Counted / SoulBox.Floors;

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Fact]
    public void Whatever_save_is_the_last_one_spins_boxes_and_goods_agree()
    {
        using (var game = new HeadlessGame(new() { DataFolder = Folder("played") }))
        {
            // every single write would be saved if nothing held them together
            ZtGameSetting.Ins.i_pref_save_interval_count = 0;
            Player.adFree.Value = 2;
            Player.repeatBoxSoulTowerCnt.Value = 10 * SoulBox.Floors;
            DB_Pref.Store.Save();
            DB_Pref.Store.Flush();
            KeepEachSave();
            game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
            PopupManager.instance.Popup(GameScenePopupIndex.RoulettePopup);
            game.Run(.5);
            _worth.Add(Goods);
            while (!Wheel.IsOver)
            {
                Do(Wheel.Ins.Press);
                game.Run(1);
                Do(SoulBox.Press);
                game.Clock.Pass(TimeSpan.FromMinutes(5));
                game.Run(5);
            }
            DB_Pref.Store.Delays = static _ => { };
        }
        Assert.InRange(_saves, 10, 200);
        for (int save = 0; save < _saves; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = Folder($"{save}") });
            Assert.Equal(_worth[Wheel.Used + Opened], Goods);
            Assert.Equal(Wheel.Used, Player.rouletteSeedCount.Value);
            Assert.Equal(Wheel.Used > 0, Player.rTime.Value > 0);
        }
    }

    void Do(Action deed)
    {
        deed();
        _worth.Add(Goods);
    }

    /// <summary>Each save is what a kill right after it would leave.</summary>
    void KeepEachSave()
    {
        var store = DB_Pref.Store;
        store.Delays = save =>
        {
            save();
            store.Flush();
            string left = Directory.CreateDirectory(Folder($"{_saves++}")).FullName;
            foreach (string file in Directory.EnumerateFiles(Folder("played"), "player.db*"))
                if (!file.EndsWith("-shm", StringComparison.Ordinal)) File.Copy(file, Path.Combine(left, Path.GetFileName(file)));
        };
    }

    string Folder(string name) => Path.Combine(_home, name);
}
