namespace Tarnwick.Game.Features.Characters;

/// <summary>The four places for supporters open one after the other: the first with the quests, the rest with the stages.</summary>
public static class SupportPlaces
{
    public const int Count = 4;

    public static bool IsOpen(int place) => QuestGate.IsOpen($"Heroines/Supporters{place}");

    /// <summary>What opens this place, for one that is closed.</summary>
    public static string Why(int place) => QuestGate.ClosedBy($"Heroines/Supporters{place}") ?? "";
}
