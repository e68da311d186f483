using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>What a set gives as a whole, what the next roll would change, and the button for it.</summary>
sealed class SetSheet : Panel
{
    readonly Label _title = new(Style.TitleText) { Term = "Abilities/Preset" }, _open = new(Style.NoteText) { Term = "Abilities/OpenSlots" };
    readonly StatRow[] _gains = [.. AbilityKind.All.Select(static kind => new StatRow(kind.Picture, kind.Name) { Active = false })];
    readonly NextRoll _next = new() { Height = 42 };
    readonly Toggle _asksForSR = new(Looks.Toggle, isOn: true) { Name = "asks" };
    readonly PriceButton _reroll;

    public SetSheet(Action roll) : base(Style.Window)
    {
        Solid = true;
        _reroll = new PriceButton(roll, Style.Honey, "Abilities/Reroll", ButtonForm.Large) { Name = "reroll" };
        Add(new Column
        {
            Fills = true,
            Pad = new(16, 14),
            Gap = Style.Gap,
            Content =
            [
                new Column { Content = [_title, _open] },
                Card(new Column { Pad = new(12, 10), Gap = 6, Content = [Words.Term("Abilities/Together", Style.NoteText), .. _gains] }),
                new Node { Grow = 1 },
                Card(new Column { Pad = new(12, 8, 12, 12), Gap = 8, Content = [Words.Term("Abilities/Next", Style.NoteText), _next] }),
                new Panel(Style.Well)
                {
                    Height = 56,
                    Content =
                    [
                        new SwitchLine
                        {
                            Fills = true,
                            Pad = new(14, 0, 10, 0),
                            Gap = 8,
                            Content = [Words.Term("Abilities/AskFirst", Style.NoteText with { Color = Style.Text }).Growing(), _asksForSR],
                        },
                    ],
                },
                _reroll,
                Words.Term("Abilities/Hold", Style.NoteText, Align.Center),
            ],
        });
    }

    /// <summary>The lowest grade that no roll takes without a question.</summary>
    public int Spares => _asksForSR.IsOn ? AbilitySet.Golden : AbilitySet.Best;

    public void Show(AbilitySet set)
    {
        _title.Values = [DB_PlayerGameData.Ins.abilityPresetIndex.Value + 1];
        _open.Values = [set.Places.Count(static place => place.IsOpen), set.Places.Count];
        foreach (var kind in AbilityKind.All) ShowGain(kind, DB_PlayerGameData.Ins.abilityEffects[kind.Number].Value);
        _next.Show(set);
        _reroll.Show(GoodsType.Dice, set.Price, isAllowed: set.Places.Any(static place => place.Rolls));
    }

    void ShowGain(AbilityKind kind, float gain)
    {
        var row = _gains[kind.Number];
        row.Active = gain > 0;
        if (gain > 0) row.Show(new(kind.Write(gain)));
    }

    static Panel Card(Node content) => new(Style.Card) { Content = [content] };
}
