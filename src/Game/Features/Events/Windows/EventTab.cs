namespace Tarnwick.Game.Features.Events;

/// <summary>The pages of the events' window, by their numbers.</summary>
public static class EventTab
{
    public const int Gifts = 0, SevenDays = 1, Kills = 2, LuckyBoxes = 3, Exchange = 4, Collaboration = 5, Invite = 6, MiniGames = 7;
}
