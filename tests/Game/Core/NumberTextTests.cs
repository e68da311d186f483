/*
 * Checks how numbers turn into text: large amounts with a unit word, damage, floats, percentages
 * and countdowns. The result depends on the language of the running scene, so the constructor sets
 * Korean before each test, and tests for other languages set theirs before they ask for a text.
 * Most are plain calls with an expected string; one goes through a label on the screen to see that
 * it follows a change of language.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.ToStringWithUnit;

namespace Tarnwick.Game.Core;

public class NumberTextTests
{
    readonly HeadlessGame _game = new();

    public NumberTextTests() => _game.Scene.Terms.Language = "ko";

    /// <summary>
    /// Values below zero become 0 and halves round away from zero, so 2.5 gives 3. An exact 10000
    /// has no decimals, but 10001 shows 1.0. Rounding can lift a value into the next unit: 99999990
    /// is 9999.999만, which at two decimals becomes 1.00억. Above the last unit, 1e68, the number
    /// itself grows, so 1e73 is written as 100,000.0.
    /// </summary>
    [Theory]
    [InlineData(-5, 2, "0")]
    [InlineData(.4, 0, "0")]
    [InlineData(.5, 0, "1")]
    [InlineData(2.5, 0, "3")]
    [InlineData(9876, 1, "9,876")]
    [InlineData(10000, 1, "1만")]
    [InlineData(10001, 1, "1.0만")]
    [InlineData(99999, 1, "10.0만")]
    [InlineData(12345678, 1, "1,234.6만")]
    [InlineData(99999990, 2, "1.00억")]
    [InlineData(123456789, 0, "1억")]
    [InlineData(1e73, 1, "100,000.0무량대수")]
    public void Steps_of_ten_thousand_have_a_word(double value, int decimals, string text) =>
        Assert.Equal(text, GetValueWithUnit(value, decimals));

    [Fact]
    public void Some_places_write_numbers_their_own_way()
    {
        Assert.Equal("1234.6만", GetValueWithUnit_Rank(12345678, 1));
        Assert.Equal("1.2억", GetValueWithUnit_Truncate(123456789, 2));
        // The value is 1.99999999억. Cutting gives 1.9, where rounding would give 2.0.
        Assert.Equal("1.9억", GetValueWithUnit_Truncate(199_999_999, 2));
        Assert.Equal("9,876", GetValueWithUnit_Truncate(9876, 2));
        Assert.Equal("1.50", GetValueWithUnitStat(1.5, 2));
        // The first argument only picks the unit and the second is the value written: 5.13e8 in
        // the unit of 5.13e7, which is 만, gives 51,300만.
        Assert.Equal(["5.1억", "51.3억", "51,300만"], [InUnitOf(5.13e8, 5.13e8), InUnitOf(5.13e8, 5.13e9), InUnitOf(5.13e7, 5.13e8)]);
        Assert.Equal("12A", GetDamageText(123456));
        // Damage is cut, not rounded: 99,999,999.9 divided by 10,000 is 9999.99999 and stays
        // 9999A.
        Assert.Equal("9999A", GetDamageText(99_999_999.9));
    }

    /// <summary>
    /// Seven significant digits hide the noise of a float: 60.000004 shows as 60, and -12345678 is
    /// rounded to -12,345,680.
    /// </summary>
    [Theory]
    [InlineData(60.000004f, "60")]
    [InlineData(.1f, "0.1")]
    [InlineData(-12345678f, "-12,345,680")]
    [InlineData(float.MaxValue, "3.402823E+38")]
    public void A_float_shows_seven_digits(float value, string text) => Assert.Equal(text, Numbers.Text(value));

    [Theory]
    [InlineData(.09999999f, "10%")]
    [InlineData(.0125f, "1.25%")]
    [InlineData(13.8f, "1,380%")]
    public void A_share_is_written_in_hundredths(float share, string text) => Assert.Equal(text, Numbers.Percent(share));

    [Fact]
    public void Units_follow_the_language()
    {
        _game.Scene.Terms.Language = "en";
        // English units go in steps of ten thousand too, so B stands for 1e8 and not for a
        // billion: 123456789 / 1e8 is 1.23.
        Assert.Equal("1.23B", GetValueWithUnit(123456789, 2));

        var gold = _game.Scene.Root.Add(new GoodsPill("coin", static () => 123456789, GlobalEventModule_EventNames.DataChanged.OnGoodsChanged));
        _game.Step();
        _game.Scene.Terms.Language = "ko";
        // The amount stays the same and only the language event is sent, so the pill must redraw
        // on that event as well as on the goods event it was given.
        GlobalEventModule.EmitEvent(GlobalEventModule_EventNames.DataChanged.OnLanguageChanged);
        _game.Step();
        Assert.Equal("1.2억", gold.Find<Label>("amount").Text);
    }

    /// <summary>
    /// French groups its digits with a no-break space, U+00A0, which an ordinary space in the
    /// expected text would not match.
    /// </summary>
    [Theory]
    [InlineData("en", "1,234.5B 12.5% 1,284")]
    [InlineData("de", "1.234,5B 12,5% 1.284")]
    [InlineData("fr", "1\u00A0234,5B 12,5% 1\u00A0284")]
    public void Numbers_have_the_marks_of_their_language(string language, string text)
    {
        _game.Scene.Terms.Language = language;
        Assert.Equal(text, $"{GetValueWithUnit(123_450_000_000, 1)} {Numbers.Percent(.125f)} {TextTable.Fill("{0:N0}", 1284)}");
        Assert.Equal("1234,5B".Replace(',', language == "en" ? '.' : ','), GetValueWithUnit_Rank(123_450_000_000, 1));
    }

    /// <summary>
    /// Form 1 shows the two largest parts that matter: 90061 seconds are 1 day, 1 hour, 1 minute
    /// and 1 second, and the last second is dropped. Form 2 lets the hours run on, so a whole day
    /// is 24:00:00. At zero or below there is no text at all, but null.
    /// </summary>
    [Theory]
    [InlineData(90061, 1, "[B][55ff55]1일 [ffffff]01:01")]
    [InlineData(86400, 2, "[B]24:00:00")]
    [InlineData(3725, 2, "[B]01:02:05")]
    [InlineData(3725, 3, "[B]01시02분05초")]
    [InlineData(125, 1, "[B]02:05")]
    [InlineData(5, 1, "[B]5초")]
    [InlineData(0, 1, null)]
    [InlineData(-5, -1, null)]
    public void A_countdown_shows_what_its_form_asks_for(float seconds, int form, string? text) =>
        Assert.Equal(text, SCGlobal.Ins.Timer(seconds, form));
}
