/*
 * Plays the wheel and the soul boxes by turns while KeptSaves keeps the saves written meanwhile,
 * then starts a new game from each kept save. Do notes the worth of all goods after every deed, so
 * _worth is a list indexed by the number of deeds done. A loaded save must show the goods that
 * belong to its own counters; a spin saved without its prize, or the reverse, would break that
 * match.
 */
using Tarnwick.Game.Features.SoulBoxes;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

public sealed class KilledSpinTests : IDisposable
{
    readonly KeptSaves _saves = new();
    readonly List<decimal> _worth = [];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>All that wheel and box can bring.</summary>
    static decimal Goods => Player.diamond.Value + Player.abilityDice.Value + Player.treasureIslandKey.Value + Player.characterSummonTicket.Value
        + Player.skillSummonTicket.Value + Player.accessorySummonTicket.Value + Player.weaponSummonTicket.Value;

    /// <summary>
    /// Boxes opened so far, worked back from the ten the player starts with: with five floors to a
    /// box, 45 floors left give 10 - 45 / 5 = 1.
    /// </summary>
    static int Opened => 10 - SoulBox.Counted / SoulBox.Floors;

    public void Dispose() => _saves.Dispose();

    [Fact]
    public void Whatever_save_is_the_last_one_spins_boxes_and_goods_agree()
    {
        using (var game = new HeadlessGame(new() { DataFolder = _saves.Played }))
        {
            Player.adFree.Value = 2;
            Player.repeatBoxSoulTowerCnt.Value = 10 * SoulBox.Floors;
            _saves.Begin();
            game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
            game.Open(GameScenePopupIndex.RoulettePopup);
            _worth.Add(Goods);
            while (!Wheel.IsOver)
            {
                Do(Wheel.Ins.Press);
                game.Run(1);
                Do(SoulBox.Press);
                game.Clock.Pass(TimeSpan.FromMinutes(5));
                game.Run(5);
            }
            KeptSaves.End();
        }
        Assert.InRange(_saves.Count, 10, 200);
        for (int save = 0; save < _saves.Count; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
            // Spins and boxes alternate, so their sum names one moment of play: two spins and one
            // box give index 3, index 0 being the worth before any deed.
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
}
