using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

public enum EyeForm { Open, Soft, Half, Happy, Shut, Wide }

public enum BrowForm { Even, Raised, Stern, Worried }

public enum MouthForm { Smile, Grin, Laugh, Calm, Smirk, Cat, Small, Sad, Speak, Shout }

/// <summary>What a face says: each eye, the brows and the mouth.</summary>
public readonly record struct Expression(EyeForm Left, EyeForm Right, BrowForm Brows, MouthForm Mouth)
{
    Expression(EyeForm both, BrowForm brows, MouthForm mouth) : this(both, both, brows, mouth) { }

    /// <summary>The face that she shows by nature; each mood has several.</summary>
    public static Expression For(Mood mood, int index) => (mood, index % 4) switch
    {
        (Mood.Smile, 0) => new(EyeForm.Open, BrowForm.Even, MouthForm.Smile),
        (Mood.Smile, 1) => new(EyeForm.Soft, BrowForm.Raised, MouthForm.Calm),
        (Mood.Smile, 2) => new(EyeForm.Open, BrowForm.Raised, MouthForm.Grin),
        (Mood.Smile, _) => new(EyeForm.Wide, BrowForm.Worried, MouthForm.Small),
        (Mood.Laugh, 0) => new(EyeForm.Happy, BrowForm.Raised, MouthForm.Laugh),
        (Mood.Laugh, 1) => new(EyeForm.Open, EyeForm.Happy, BrowForm.Raised, MouthForm.Grin),
        (Mood.Laugh, _) => new(EyeForm.Wide, BrowForm.Raised, MouthForm.Laugh),
        (Mood.Cat, 0) => new(EyeForm.Happy, EyeForm.Open, BrowForm.Even, MouthForm.Cat),
        (Mood.Cat, 1) => new(EyeForm.Half, BrowForm.Even, MouthForm.Smirk),
        (Mood.Cat, _) => new(EyeForm.Open, BrowForm.Stern, MouthForm.Cat),
        (Mood.Calm, 0) => new(EyeForm.Soft, BrowForm.Even, MouthForm.Calm),
        (Mood.Calm, 1) => new(EyeForm.Open, BrowForm.Stern, MouthForm.Smirk),
        (Mood.Calm, 2) => new(EyeForm.Half, BrowForm.Even, MouthForm.Calm),
        _ => new(EyeForm.Soft, BrowForm.Stern, MouthForm.Small),
    };
}
