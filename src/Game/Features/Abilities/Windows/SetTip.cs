using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>All abilities of a set with their grades, for whom the bars of its card aren't enough.</summary>
sealed class SetTip : Panel
{
    static readonly TextStyle Letter = Style.NoteLight with { Color = Style.White, OutlineWidth = 2.5f };

    public SetTip(AbilitySet set) : base(Style.Bubble)
    {
        Pad = new(16, 12, 18, 12);
        Add(new Column { Gap = 6, Items = Align.Stretch, Width = 330, Content = set.Places.Select(LineOf) });
    }

    static Row LineOf(AbilityPlace place)
    {
        if (place.Kind is not { } kind)
            return new() { Height = 30, Gap = 10, Content = [new Node { Width = 46 }, Words.Term(place.IsOpen ? "Party/Empty" : "Abilities/Closed", Style.SoftText)] };
        var grade = AbilityGrade.Of(place.Grade);
        return new()
        {
            Height = 30,
            Gap = 10,
            Content =
            [
                new Panel(RolledLook.Of(grade, isWide: false).Chip)
                {
                    Width = 46,
                    Height = 28,
                    Content = [new Label($"{grade}", Letter, Align.Center) { Plain = true, Pin = new(.5f, .5f) }],
                },
                Words.Term(kind.Name, Style.BodyText).Growing(),
                Words.Plain(kind.Write(kind.Gain(place.Grade)), Style.BodyText),
            ],
        };
    }
}
