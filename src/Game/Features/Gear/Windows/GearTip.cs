using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>What a thing is called, and exactly how many copies there are.</summary>
sealed class GearTip : Panel
{
    public GearTip(GearKind kind, int item) : this(
        Words.Term(kind.PlainNameOf(item), Style.BodyText),
        Words.Term("Gear/Copies", Style.NoteText, values: Words.Whole(kind.Copies[item].Value)))
    {
    }

    public GearTip(string term) : this(Words.Term(term, Style.BodyText))
    {
    }

    GearTip(params Label[] lines) : base(Style.Bubble)
    {
        Pad = new(18, 12);
        Add(new Column { Content = lines });
    }
}
