using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>What supporters of the leader's class and team add; what is in force is lit.</summary>
public sealed class SynergyPopup() : PopupObjectParent(WindowKind.Dialog)
{
    SynergyRow[] _rows = [];

    public override void PopupStart()
    {
        base.PopupStart();
        foreach (var row in _rows) row.UpdateUI();
    }

    protected override Node Build()
    {
        _rows = [.. PartySynergy.All.Select(static synergy => new SynergyRow(synergy))];
        return new WindowFrame("Party/SynergyTitle", new Column
        {
            Gap = Style.Gap,
            Content = [new Label(Style.SoftText) { Term = "Party/SynergyInfo", Wraps = true }, .. _rows],
        }, Leave);
    }

    sealed class SynergyRow : Panel
    {
        readonly PartySynergy _synergy;
        readonly Label _effect = new(Style.SoftText) { Wraps = true };
        readonly Label _now = new(Style.HeadingText, Align.End) { Name = "now", Plain = true };

        public SynergyRow(PartySynergy synergy) : base(Style.Card)
        {
            _synergy = synergy;
            Grow = 1;
            Name = synergy.Icon;
            Add(new Row
            {
                Fills = true,
                Pad = new(18, 6),
                Gap = Style.Margin,
                Content = [new IconView(synergy.Icon, 64), new Column { Grow = 1, Along = Align.Center, Content = [Words.Term(synergy.Name, Style.HeadingText), _effect] }, _now],
            });
        }

        public void UpdateUI()
        {
            int friends = _synergy.Friends;
            Surface = friends > 0 ? Style.ChosenCard : Style.Card;
            _effect.Text = Scene.Terms.Format("Party/SynergyEach", Scene.Terms[_synergy.Effect], _synergy.Write(1));
            _now.Text = friends > 0 ? _synergy.Write(friends) : "";
            _now.Color = Style.TextGain;
        }
    }
}
