using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Where goods fly to. The counters are part of the frame around the fight and keep their distance to its edges.</summary>
static class GoodsGoals
{
    const float CoinFromRight = 587, StoneFromRight = 187, CounterDown = 46, StageAcross = 810, StageDown = 66, MaterialAcross = 302, MaterialFromFoot = 150;

    /// <summary>The lines of what was just earned.</summary>
    const float LinesFromRight = 50, LinesDown = 214;

    /// <summary>The second place of the menu bar.</summary>
    const float MenuFrom = 418, MenuPlaces = 10, MenuFromFoot = 56;

    public static SKPoint Of(GoodsType kind, bool isGained, SKSize room) => kind switch
    {
        _ when !isGained => new(StageAcross, StageDown),
        GoodsType.Gold => new(room.Width - CoinFromRight, CounterDown),
        GoodsType.EquipMaterial => new(MaterialAcross, room.Height - MaterialFromFoot),
        _ when GameManager.instance.MenuPlace("Heroines").Shown => new(MenuFrom + 1.5f * (room.Width - MenuFrom) / MenuPlaces, room.Height - MenuFromFoot),
        GoodsType.EnchantStone => new(room.Width - StoneFromRight, CounterDown),
        _ => new(room.Width - LinesFromRight, LinesDown),
    };
}
