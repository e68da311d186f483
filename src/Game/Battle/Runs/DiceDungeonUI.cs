namespace Tarnwick.Game.Battle;

/// <summary>The dice dungeon's run. So far it only knows its kills and what they have earned.</summary>
public sealed partial class DiceDungeonUI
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
