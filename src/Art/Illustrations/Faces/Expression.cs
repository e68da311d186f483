/*
 * Describes a face as plain data and picks one from a mood and an index. For makes the resting
 * face, and Blinking derives the closed one from it without changing it. EyeArt reads the eyes and
 * brows when it draws.
 */
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// Happy and Shut are drawn as closed lids; the other four share one open eye with the lid at
/// different heights. For never gives Shut, which comes from Blinking.
/// </summary>
public enum EyeForm { Open, Soft, Half, Happy, Shut, Wide }

public enum BrowForm { Even, Raised, Stern, Worried }

public enum MouthForm { Smile, Grin, Laugh, Calm, Smirk, Cat, Fang, Small, Sad, Speak, Shout }

/// <summary>What a face says: each eye, the brows and the mouth.</summary>
public readonly record struct Expression(EyeForm Left, EyeForm Right, BrowForm Brows, MouthForm Mouth)
{
    public Expression(EyeForm both, BrowForm brows, MouthForm mouth) : this(both, both, brows, mouth) { }

    /// <summary>The face that she shows by nature; each mood has more than one.</summary>
    public static Expression For(Mood mood, int index) => (mood, index % 3) switch
    {
        (Mood.Smile, 0) => new(EyeForm.Open, BrowForm.Even, MouthForm.Smile),
        (Mood.Smile, 1) => new(EyeForm.Open, BrowForm.Raised, MouthForm.Calm),
        (Mood.Smile, _) => new(EyeForm.Open, BrowForm.Raised, MouthForm.Grin),
        (Mood.Laugh, 0) => new(EyeForm.Happy, BrowForm.Raised, MouthForm.Laugh),
        (Mood.Laugh, _) => new(EyeForm.Wide, BrowForm.Raised, MouthForm.Laugh),
        (Mood.Cat, 0) => new(EyeForm.Half, BrowForm.Even, MouthForm.Cat),
        (Mood.Cat, _) => new(EyeForm.Open, BrowForm.Stern, MouthForm.Cat),
        (Mood.Calm, 0) => new(EyeForm.Soft, BrowForm.Even, MouthForm.Calm),
        (Mood.Calm, _) => new(EyeForm.Soft, BrowForm.Raised, MouthForm.Small),
        (Mood.Stern, 0) => new(EyeForm.Open, BrowForm.Stern, MouthForm.Smirk),
        (Mood.Stern, _) => new(EyeForm.Soft, BrowForm.Stern, MouthForm.Calm),
        (Mood.Sleepy, _) => new(EyeForm.Half, BrowForm.Worried, MouthForm.Small),
        (Mood.Wink, 0) => new(EyeForm.Open, EyeForm.Happy, BrowForm.Raised, MouthForm.Grin),
        (Mood.Wink, _) => new(EyeForm.Open, EyeForm.Happy, BrowForm.Even, MouthForm.Smirk),
        (Mood.Fang, _) => new(EyeForm.Open, BrowForm.Stern, MouthForm.Fang),
        _ => new(EyeForm.Open, BrowForm.Even, MouthForm.Smile),
    };

    /// <summary>The same face in a blink; eyes that laugh stay as they are.</summary>
    public Expression Blinking => this with { Left = Blink(Left), Right = Blink(Right) };

    static EyeForm Blink(EyeForm eye) => eye == EyeForm.Happy ? eye : EyeForm.Shut;
}
