using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>What a thing does, below the words that say for whom.</summary>
sealed class GearFacts : Panel
{
    readonly StatRow[] _rows;

    /// <param name="effects">Those of any thing of the kind: all have the same lines.</param>
    public GearFacts(string title, params GearEffect[] effects) : base(Style.Card)
    {
        _rows = [.. effects.Select(static effect => new StatRow(effect.Icon, effect.Term))];
        Add(new Column { Pad = new(12, 7), Gap = 2, Content = [Words.Term(title, Style.NoteText), .. _rows] });
    }

    public void Show(params GearEffect[] effects)
    {
        for (int i = 0; i < _rows.Length; i++) _rows[i].Show(effects[i].Gain);
    }
}
