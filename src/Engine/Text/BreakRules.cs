using System.Text.RegularExpressions;

namespace Tarnwick.Engine;

/// <summary>
/// Between which signs a line may end: at spaces, after the hyphen of a compound, and between Chinese or Japanese characters unless
/// their punctuation forbids it or a number would lose its counter. Hangul breaks at its spaces.
/// </summary>
static partial class BreakRules
{
    const string NeverFirst = "、。，．・：；？！）」』】〉》〕ーぁぃぅぇぉっゃゅょァィゥェォッャュョ々”’»〜～％ヶ,.!?:;)]}%…";
    const string NeverLast = "（「『【〈《〔“‘«([{第";
    const string PhraseMarks = " -、。，；！？…」』”）：·";
    const string PolitePrefixes = "おご";
    const char NoBreak = '\u00A0';

    /// <summary>The text with numbers that keep their unit (5 s) and their Lv. or No. beside them.</summary>
    public static string WithWholeNumbers(string text) => NumberGap().Replace(text, $"{NoBreak}");

    public static bool MayBreak(char before, char after)
    {
        if (after is ' ' or NoBreak || before == NoBreak) return false;
        if (before == ' ' || before == '-' && char.IsLetter(after)) return true;
        if (char.IsAsciiDigit(before) && !NeverLast.Contains(after)) return false;
        return (IsHanOrKana(before) || IsHanOrKana(after)) && !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>The rules by which this text reads better than by <see cref="MayBreak"/>, the best one first.</summary>
    public static IEnumerable<Func<char, char, bool>> FinerFor(string text)
    {
        // without hiragana nothing tells where a phrase ends but its marks
        if (text.Any(IsHiragana)) yield return EndsPhrase;
        if (text.Any(IsKatakana)) yield return KeepsKatakana;
    }

    /// <summary>Phrases end with a mark or in hiragana, and the next one seldom begins with it.</summary>
    public static bool EndsPhrase(char before, char after) => MayBreak(before, after)
        && (PhraseMarks.Contains(before) || NeverLast.Contains(after) || IsHiragana(before) && !IsHiragana(after) && !PolitePrefixes.Contains(before));

    static bool KeepsKatakana(char before, char after) => MayBreak(before, after) && !(IsKatakana(before) && IsKatakana(after));

    static bool IsHiragana(char c) => c is >= '\u3041' and < '\u30A0';

    static bool IsKatakana(char c) => c is >= '\u30A1' and <= '\u30FA' or 'ー';

    static bool IsHanOrKana(char c) => c is >= '\u2E80' and < '\uA4D0' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFEF';

    [GeneratedRegex(@"(?<=\d) (?=(?:[dhms]|min)\b)|(?<=\b[A-Za-z]{1,3}\.º?) (?=[\d-])")]
    private static partial Regex NumberGap();
}
