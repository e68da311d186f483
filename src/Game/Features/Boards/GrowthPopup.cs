using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Boards;

/// <summary>All boards side by side, and one button that sweeps for all of them.</summary>
public sealed class GrowthPopup() : PopupObjectParent(WindowKind.Side)
{
    const float BetweenTicks = .1f, FootHeight = 106;

    BoardCard[] _cards = [];

    /// <summary>Swept already, but their marks wait for their turn.</summary>
    readonly List<BoardCard> _toTick = [];
    readonly ClassGearCard _gear = new();
    readonly Label _words = new(Style.NoteText);
    readonly GoodsList _brings = new(size: 32);
    DeedButton _all = null!;

    protected override Node Build()
    {
        _cards = [.. WorldGrowth.All.Select(static growth => new BoardCard(growth))];
        _all = Buttons.Make("Boards/SweepAll", Style.Honey, SweepAll, style: Style.HeadingLight).Named("sweep all").Sized(216, 68);
        var foot = new Row
        {
            Fills = true, Pad = new(18, 0, 12, 0), Gap = Style.Gap,
            Content = [new Column { Grow = 1, Along = Align.Center, Gap = 4, Content = [_words, _brings] }, _all],
        };
        var player = DB_PlayerGameData.Ins;
        Watched[] changes = [player.stageClearIndex, player.fightSetOnOff, DataChanged.OnClassEquipChanged, DataChanged.OnLanguageChanged];
        this.Follows([.. WorldGrowth.All.SelectMany(static growth => growth.Changes), .. changes], Refresh);
        return new WindowFrame("Menu/GrowthBoards", new Column
        {
            Gap = 14,
            Content = [new Grid { Columns = 2, Gap = 14, LeastRows = 3, Grow = 1, Content = [.. _cards, _gear] }, new Panel(Style.Well) { Height = FootHeight, Content = [foot] }],
        }, Leave);
    }

    protected override void OnHidden() => _toTick.Clear();

    void SweepAll()
    {
        _toTick.AddRange(_cards.Where(static card => card.Growth.CanSweep));
        var brought = WorldGrowth.SweepAll();
        if (brought.Count > 0) Run(TickAll([.. GoodsAmount.Sum(brought).Select(static goods => goods.AsReward)]));
    }

    IEnumerator<Wait> TickAll(List<ItemEarnDataContainer> brought)
    {
        while (_toTick.Count > 0)
        {
            _toTick[0].Tick();
            _toTick.RemoveAt(0);
            yield return Wait.RealSeconds(BetweenTicks);
        }
        ItemEarnPopup.ShowPopup(brought);
    }

    void Refresh()
    {
        foreach (var card in _cards.Except(_toTick)) card.Show();
        _gear.Show();
        WorldGrowth[] ready = [.. WorldGrowth.All.Where(static growth => growth.CanSweep)];
        _brings.Show(GoodsAmount.Sum(ready.Select(static growth => growth.SweepBrings)));
        bool isDone = WorldGrowth.All.Any(static growth => growth.KnowsSweep && growth.Level >= growth.SweepLevel);
        _words.Term = ready.Length > 0 ? "Boards/Today" : isDone ? "Boards/NothingLeft" : "Boards/NoSweep";
        _all.Interactable = ready.Length > 0;
        _all.Corner = ready.Length > 0 ? $"{ready.Length}" : "";
    }
}
