namespace Tarnwick.Art.Illustrations;

/// <summary>The faces that a living figure can show, in the order of her variants.</summary>
enum Moment { Natural, Blink, Happy, Surprised, Sad, Stern }

/// <summary>The mouths of a living figure: closed by nature, half open, open, and those of her other faces.</summary>
enum Lips { Natural, Half, Open, Happy, Surprised, Sad, Stern }

static class Moments
{
    public static Expression Face(Sitter she, Moment moment) => moment switch
    {
        Moment.Blink => she.Face.Blinking,
        Moment.Happy => new(EyeForm.Happy, BrowForm.Raised, MouthForm.Grin),
        Moment.Surprised => new(EyeForm.Wide, BrowForm.Raised, MouthForm.Small),
        Moment.Sad => new(EyeForm.Soft, BrowForm.Worried, MouthForm.Sad),
        Moment.Stern => new(EyeForm.Open, BrowForm.Stern, MouthForm.Calm),
        _ => she.Face,
    };

    public static MouthForm Mouth(Sitter she, Lips lips) => lips switch
    {
        Lips.Half => MouthForm.Speak,
        Lips.Open => MouthForm.Shout,
        Lips.Happy => MouthForm.Grin,
        Lips.Surprised => MouthForm.Small,
        Lips.Sad => MouthForm.Sad,
        Lips.Stern => MouthForm.Calm,
        _ => she.Face.Mouth,
    };
}
