namespace Tarnwick.Game.Battle;

/// <summary>The pay of one kind at any stage. It remembers the last one, since thousands of kills in a row ask for the same.</summary>
sealed class PayCurve
{
    const int LastBand = 90;

    (double Stage, float Base, float Hurdle, float Earned) _asked = (double.NaN, 0, 0, 0);
    decimal _pay;

    public decimal At(double stage, NumberedSetting<float> bases, float hurdle, float earned)
    {
        if (stage is not (> -100 and < (LastBand + 1) * 100)) return 1;
        var asked = (stage, bases[(int)stage / 100 + 1], hurdle, earned);
        if (asked != _asked) (_asked, _pay) = (asked, Pay(stage, asked.Item2, hurdle, earned));
        return _pay;
    }

    static decimal Pay(double stage, float start, float hurdle, float earned)
    {
        double rise = Math.Pow(start, 1.001), squared = Math.Pow((stage + 1) / 20, 2);
        return Numbers.ToDecimal((rise * stage + 20) * (squared * hurdle + 1) * earned);
    }
}
