using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One of the ten steps of an awakening and what it gives: five bonuses, and then the same five again.</summary>
/// <param name="Before">What the bonus was; nothing for one that begins with this step.</param>
public readonly record struct AwakeningStep(int Number, string Term, float Before, float After)
{
    public const int Half = 5;

    static readonly string[] ClassWords = ["Fighter", "Commander", "Wizard"];

    /// <summary>The steps that a heroine has before her: the first half until it is done.</summary>
    public static AwakeningStep[] Of(CharacterInfo she, int awakening)
    {
        int first = awakening < Half ? 1 : Half + 1;
        return [.. Enumerable.Range(first, Half).Select(step => At(she, step))];
    }

    static AwakeningStep At(CharacterInfo she, int step)
    {
        var line = AwakeningStats.Lines.First(line => line.IsFor(she.characterClass) && line.StartsAt(step));
        string whose = line.IsForAll ? "" : ClassWords[(int)she.characterClass];
        return new(step, $"New/Party_CharDetail_Awake_{whose}{(step - 1) % Half}", line.At(step - 1, she.characterRank), line.At(step, she.characterRank));
    }
}
