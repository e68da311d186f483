using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The exploration on the hub: the land of her next place, and the leader in it.</summary>
static class ExplorationPlace
{
    const int LastHelped = 9;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static DungeonPlace Card => new("Unlock/Exploration", "Dungeons/Exploration", GameScenePopupIndex.ExplorePopup, Colors.Hex(0x7A3C6A), "exploreKey",
        Look, Player.exploreStageClearData, Player.exploreKey, Player.equippedCharacter)
    {
        Badge = "Dungeons/Challenges/Exploration",
    };

    static PlaceLook Look()
    {
        int won = Explorer.Won;
        string progress = PlaceLook.Write("Dungeons/Explored", Words.Whole(won), Explorer.Stages);
        string leader = $"{Player.equippedCharacter.Value}_idle";
        return new(Explorer.WorldOf(Explorer.Place), leader, .52f, IconPictures.Name(Icon.Map), progress, Player.exploreKey.Value)
        {
            IsHelped = won <= LastHelped,
        };
    }
}
