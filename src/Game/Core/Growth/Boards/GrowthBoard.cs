namespace Tarnwick.Game.Core;

/// <summary>
/// A growth board: levels, and a star at some of them. Each star opens a place for one value, which can be rolled anew.
/// The next level waits until the star is lit.
/// </summary>
public sealed partial class GrowthBoard : WorldGrowth
{
    /// <summary>What pays for stars and rolls.</summary>
    public required GoodsType Purse { get; init; }

    /// <summary>The value of a star that has just been lit.</summary>
    public required float FreshValue { get; init; }

    /// <summary>Whether values can be rolled before the last star is lit.</summary>
    public required bool RollsEarly { get; init; }

    public required Func<DB_PlayerGameData, BoardValues> PlaceValues { private get; init; }
    public required Func<ZtGameSetting, int, int> PlaceOpensAt { private get; init; }
    public required Func<ZtGameSetting, float[]> Odds { private get; init; }

    BoardValues Kept => PlaceValues(Player);

    /// <summary>What to follow to keep up with its places.</summary>
    public Watched[] PlaceChanges => [.. Kept.Values, .. Kept.States];

    public IEnumerable<BoardPlace> Places
    {
        get
        {
            for (int i = 0; i < Kept.States.Length; i++) yield return this[i];
        }
    }

    public int Lit => Places.Count(static place => place.IsOpen);

    public BoardPlace this[int place] => new(this, place, Kept.Values[place], Kept.States[place]);

    /// <summary>The first place that is still closed.</summary>
    public BoardPlace? Next => Places.Where(static place => !place.IsOpen).Select(static place => (BoardPlace?)place).FirstOrDefault();

    /// <summary>The place whose star can be lit at this level.</summary>
    public BoardPlace? Waiting => Next is { } next && Level >= next.OpensAt ? next : null;

    protected override bool Waits => Waiting != null;

    /// <summary>Lights the star that waits, for good.</summary>
    public bool LightStar() => IsOpen && Waiting is { } place && GrowthShop.Ins.Buy(Purse, place.Price, () => place.Open(FreshValue));

    /// <summary>Boards that don't roll yet hold the values they begin with.</summary>
    public void KeepFresh()
    {
        if (RollsEarly || IsFull) return;
        var old = Places.Where(place => place.IsOpen && place.Value != FreshValue).ToArray();
        if (old.Length == 0) return;
        GrowthShop.Ins.Grow(() =>
        {
            foreach (var place in old) place.Set(FreshValue);
        });
    }

    internal int OpensAt(int place) => PlaceOpensAt(ZtGameSetting.Ins, place);
}

/// <param name="States">0 closed, 1 kept out of rolls, 2 open.</param>
public readonly record struct BoardValues(DB_PrefFloat[] Values, DB_PrefInt[] States, DB_PrefInt Seed, DB_PrefInt Draws, DB_PrefInt Rolls);
