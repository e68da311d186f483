using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The summons of heroines: those that run now at the left, the chosen one on the stage.</summary>
sealed class HeroinesPage : Row
{
    const float RailWidth = 252;

    readonly RailCard[] _cards;
    readonly Column _rail;
    readonly PickUpStage _stage = new() { Fills = true };
    readonly SummonSheet _sheet = new() { Width = 440 };
    readonly Action<GoodsType> _paidWith;
    HeroineSummon? _chosen;

    /// <param name="paidWith">Gets the tickets of the summon that shows.</param>
    public HeroinesPage(Action<GoodsType> paidWith)
    {
        _paidWith = paidWith;
        Fills = true;
        Items = Align.Stretch;
        Gap = Style.Gap;
        _cards = [.. SummonKind.PickUps.Append((HeroineSummon)SummonKind.Heroines).Select(kind => new RailCard(kind, Choose))];
        _rail = Add(new Column { Width = RailWidth, Gap = Style.Gap, Content = _cards });
        Add(new Node { Grow = 1, Content = [_stage, new Row { Fills = true, Pad = new(14), Along = Align.End, Items = Align.Stretch, Content = [_sheet] }] });
        this.Follows([DataChanged.OnSummonRewardChanged, DataChanged.OnLanguageChanged, Summons.Ins.Changes], Write);
    }

    public void TellTickets()
    {
        if (_chosen != null) _paidWith(_chosen.Ticket);
    }

    void Write()
    {
        foreach (var card in _cards)
        {
            card.Active = card.Kind is not PickUp pickUp || pickUp.Runs;
            if (card.Active) card.Write();
        }
        _rail.Active = _cards.Count(static card => card.Active) > 1;
        if (_chosen is PickUp { Runs: false }) _chosen = null;
        Choose(_chosen ?? _cards.First(static card => card.Active && card.Kind.ClosedBy is null).Kind);
    }

    void Choose(HeroineSummon kind)
    {
        _chosen = kind;
        foreach (var card in _cards) card.IsChosen = card.Kind == kind;
        _stage.Show(kind);
        _sheet.Show(kind);
        _paidWith(kind.Ticket);
    }
}
