namespace Tarnwick.Game.Core;

/// <summary>The fighting soul makes blows heavier and slower, so that it can be switched off.</summary>
public static class FightingSoulSwitch
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsOn => Player.fightSetOnOff.Value == 1;

    public static void Turn() => GrowthShop.Ins.Grow(static () =>
    {
        Player.fightSetOnOff.Value = IsOn ? 0 : 1;
        Player.fightLevel.Value = WorldGrowth.FightingSoul.Level;
    });
}
