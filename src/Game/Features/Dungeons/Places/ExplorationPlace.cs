using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The exploration on the hub: the land of her next place, and the leader in it.</summary>
static class ExplorationPlace
{
    const int Stages = 500, StagesOfLand = 10, LandsOfMap = 10, LastHelped = 9;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static DungeonPlace Card => new("Unlock/Exploration", "Dungeons/Exploration", GameScenePopupIndex.ExplorePopup, Colors.Hex(0x7A3C6A), "exploreKey",
        Look, Player.exploreStageClearData, Player.exploreKey, Player.equippedCharacter);

    static PlaceLook Look()
    {
        int won = Player.exploreStageClearData.Value, place = Math.Min(won, Stages - 1) / StagesOfLand;
        int land = place / LandsOfMap * StageManager.LandsOfRegion + place % LandsOfMap;
        return new(land, $"{Player.equippedCharacter.Value}_idle", .52f, IconPictures.Name(Icon.Map), PlaceLook.Write("Dungeons/Explored", Words.Whole(won), Stages), Player.exploreKey.Value)
        {
            IsHelped = won <= LastHelped,
        };
    }
}
