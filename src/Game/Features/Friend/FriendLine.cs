namespace Tarnwick.Game.Features.Friend;

/// <summary>What friends and player say, in the game's language.</summary>
static class FriendLine
{
    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    public static NpcLine Of(int speaker, string words) => new(Terms[$"New/ChrName{speaker}"], Terms[words], NpcLine.PortraitOf(speaker));

    public static NpcLine OfPlayer(string words) => new(Terms["New/Name_Me"], Terms[words]);

    public static NpcAnswer Answer(string caption, Action? chosen = null) => new(Terms[caption], chosen);
}
