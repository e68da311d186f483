using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The soul tower on the hub: its guard, and the floor that comes next.</summary>
static class TowerPlace
{
    const int LastHelped = 4;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static DungeonPlace Card => new("Unlock/SoulTower", "Dungeons/SoulTower", GameScenePopupIndex.SoulTower_Popup, Colors.Hex(0x24306E), "soulKey",
        Look, Player.soulTowerFloor, Player.soulTowerKey)
    {
        Badge = "Dungeons/Challenges/SoulTower",
    };

    static PlaceLook Look()
    {
        int won = Player.soulTowerFloor.Value;
        return new(BattleMode.Of(DungeonType.SOUL_TOWER).Background!.Value, "Sprites/Enemy/soultower/0", .8f, IconPictures.Name(Icon.SoulTower),
            PlaceLook.Write("Dungeons/NextFloor", Words.Whole(won + 1)), Player.soulTowerKey.Value)
        {
            IsHelped = won <= LastHelped,
        };
    }
}
