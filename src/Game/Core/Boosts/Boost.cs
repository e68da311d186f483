using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>
/// One of the four boosts. An ad brings half an hour of it; who has bought the endless boosts has all of them for good. Its time
/// only passes while the game runs.
/// </summary>
public sealed class Boost
{
    public const int Length = 1800, MostADay = 3;

    const int Bought = 2;

    readonly Func<DB_PlayerGameData, DB_PrefInt> _left, _watched;

    Boost(string name, int ad, Func<DB_PlayerGameData, DB_PrefInt> left, Func<DB_PlayerGameData, DB_PrefInt> watched) =>
        (Name, Ad, _left, _watched) = (name, ad, left, watched);

    public static IReadOnlyList<Boost> All { get; } =
    [
        new("Damage", 4, static player => player.getDamageBuffTime, static player => player.damageBuffCount),
        new("Gold", 5, static player => player.getGoldBuffTime, static player => player.goldBuffCount),
        new("Exp", 6, static player => player.getExpBuffTime, static player => player.expBuffCount),
        new("Items", 7, static player => player.getItemBuffTime, static player => player.itemBuffCount),
    ];

    /// <summary>What to follow to keep up with them.</summary>
    public static IEnumerable<Watched> Changes => [Player.infinityBuff, .. All.SelectMany(static boost => new Watched[] { boost.Left, boost.Watched })];

    public static bool AreEndless => Player.infinityBuff.Value >= Bought;

    public string Name { get; }

    /// <summary>The ad that brings it.</summary>
    public int Ad { get; }

    /// <summary>Seconds.</summary>
    public DB_PrefInt Left => _left(Player);

    /// <summary>Ads of today.</summary>
    public DB_PrefInt Watched => _watched(Player);

    public bool Runs => AreEndless || Left.Value > 0;

    public bool CanBegin => !Runs && Watched.Value < MostADay;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Half an hour from now, whatever was left.</summary>
    /// <param name="isOfToday">Its ad was begun today.</param>
    public void Begin(bool isOfToday)
    {
        DB_Pref.SaveTogether(() =>
        {
            Left.Value = Length;
            if (isOfToday) Watched.Value++;
        });
        GlobalEventModule.EmitEvent(DataChanged.OnBuffChanged);
    }

    /// <summary>A second of play has passed.</summary>
    public static void CountSecond()
    {
        if (AreEndless) return;
        bool hasEnded = false;
        foreach (var boost in All)
            if (boost.Left is { Value: > 0 } left) hasEnded |= --left.Value == 0;
        if (hasEnded) GlobalEventModule.EmitEvent(DataChanged.OnBuffChanged);
    }
}
