namespace Tarnwick.Game.Battle;

/// <summary>The kills of the dice dungeon's run, and what they have earned.</summary>
public static class DiceDungeonUI
{
    public static int killCount
    {
        get => RunEarnings.Ins.DiceKills;
        set => RunEarnings.Ins.DiceKills = value;
    }

    public static long earnDice
    {
        get => RunEarnings.Ins.Dice;
        set => RunEarnings.Ins.Dice = value;
    }
}
