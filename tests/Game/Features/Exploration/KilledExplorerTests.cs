using Tarnwick.Game.App;
using Tarnwick.Game.Battle;

namespace Tarnwick.Tests.Game.Features;

public sealed class KilledExplorerTests : IDisposable
{
    const int Keys = 12, Won = 95, Leader = 5, Friend = 2;

    readonly string _home = Directory.CreateTempSubdirectory("tarnwick-explorer-").FullName;

    /// <summary>What she owned after so many keys.</summary>
    readonly List<(int Won, int Map, int Weapons, int Diamonds)> _after = [];
    int _saves;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static (int Won, int Map, int Weapons, int Diamonds) Owned =>
        (Explorer.Won, Player.exploreMapIndex.Value, Player.weaponCount.Sum(static weapon => weapon.Value), Player.diamond.Value);

    public void Dispose() => Directory.Delete(_home, recursive: true);

    [Fact]
    public void Whatever_save_is_the_last_one_keys_stages_and_boxes_agree()
    {
        using (var game = new HeadlessGame(new() { DataFolder = Folder("played") }))
        {
            ZtGameSetting.Ins.InitGameSettingAtClient();
            // every single write would be saved if nothing held them together
            ZtGameSetting.Ins.i_pref_save_interval_count = 0;
            PlayerValues.Set($"questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData={Won} exploreKey={Keys} equippedCharacter={Leader} equippedSubCharacterOne={Friend}");
            game.Game.Load(new MainScene());
            game.Run(.2);
            DB_Pref.Store.Save();
            DB_Pref.Store.Flush();
            KeepEachSave();
            _after.Add(Owned);
            while (Explorer.Key.Value > 0)
            {
                Explorer.Fight();
                game.Run(1);
                EnemySpawnManager.instance!.CompleteStage();
                _after.Add(Owned);
                game.Run(6);
                if (ExplorationSweep.Settle() is { } box)
                {
                    _after.Add(Owned);
                    ExploreReward.instance.Show(box);
                }
                game.Run(1);
            }
            DB_Pref.Store.Delays = static _ => { };
        }
        Assert.Equal((Won + Keys / 2, 1), (_after[^1].Won, _after[^1].Map));
        Assert.InRange(_saves, Keys, 1000);
        for (int save = 0; save < _saves; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = Folder($"{save}") });
            Assert.Equal(_after[Keys - Explorer.Key.Value], Owned);
            Assert.Equal((Leader, Friend), (Player.equippedCharacter.Value, Player.equippedSubCharacterOne.Value));
        }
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
