using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

// Values are rolled all at once, except those that the player keeps.
public sealed partial class GrowthBoard
{
    /// <summary>The grades of values, from N to UR.</summary>
    public const int SR = 4, UR = 5;

    const float Tenths = 10;

    static readonly ILookup<string, (long Opening, long Reroll)> Prices = GameTable.Open("board-places.csv").Rows
        .ToLookup(static row => row.Text("board"), static row => (row.Long("openingPrice"), row.Long("rerollPrice")));

    static readonly ILookup<string, (float Least, float Most)> Bands = GameTable.Open("board-bands.csv").Rows
        .ToLookup(static row => row.Text("board"), static row => (row.Float("least"), row.Float("most")));

    (long Opening, long Reroll)[] PricesHere => field ??= [.. Prices[Name]];
    (float Least, float Most)[] BandsHere => field ??= [.. Bands[Name]];

    /// <summary>Whether the board has come so far that values are rolled at all.</summary>
    public bool IsRolling => RollsEarly ? this[0].IsOpen : this[Kept.States.Length - 1].IsOpen;

    /// <summary>The more values are kept, the dearer. Nothing while there is none to roll.</summary>
    public long? RerollPrice => IsRolling && Places.Any(static place => place.Rolls) ? PricesHere[Places.Count(static place => place.IsLocked)].Reroll : null;

    /// <summary>What a roll costs that keeps nothing.</summary>
    public long FirstRerollPrice => PricesHere[0].Reroll;

    internal long OpeningPrice(int place) => PricesHere[place].Opening;

    internal int GradeOf(float value) => Math.Max(0, Array.FindIndex(BandsHere, band => value >= band.Least && value <= band.Most));

    /// <summary>Keeps a value out of rolls, or lets it go again.</summary>
    public void TurnLock(int place)
    {
        if (IsRolling && this[place].IsOpen) this[place].TurnLock();
    }

    /// <summary>The best value that the next roll would take away, if it has this grade at least.</summary>
    public BoardPlace? AtRisk(int grade) => Places.Where(place => place.Rolls && place.Grade >= grade)
        .OrderBy(static place => place.Grade).Select(static place => (BoardPlace?)place).LastOrDefault();

    public bool Reroll() => RerollPrice is { } price && GrowthShop.Ins.Buy(Purse, price, Roll);

    /// <summary>Every place takes two draws, rolled or not, so that locks change no luck.</summary>
    void Roll()
    {
        float[] odds = Odds(ZtGameSetting.Ins);
        using var draws = new DrawRow(Kept.Seed, Kept.Draws);
        foreach (var place in Places)
        {
            float grade = draws.Next(1), value = draws.Next(1);
            if (place.Rolls && Level >= place.OpensAt) place.Set(ValueAt(odds, grade, value));
        }
        Kept.Rolls.Value++;
    }

    float ValueAt(float[] odds, float grade, float value)
    {
        var (least, most) = BandsHere[GradeAt(odds, grade)];
        return MathF.Floor(((most - least) * value + least) * Tenths) / Tenths;
    }

    /// <summary>Beyond the last one it is the first again.</summary>
    static int GradeAt(float[] odds, float drawn)
    {
        float all = 0, sum = 0;
        foreach (float chance in odds) all += chance;
        for (int grade = 0; grade < odds.Length; grade++)
            if ((sum += odds[grade]) > all * drawn) return grade;
        return 0;
    }
}
