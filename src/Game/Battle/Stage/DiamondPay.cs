namespace Tarnwick.Game.Battle;

/// <summary>Diamonds count twice: as goods, and in the sum of all that the account ever got.</summary>
static class DiamondPay
{
    public static void Give(int amount)
    {
        DB_PlayerGameData.Ins.diamond.Value += amount;
        DB_PlayerGameData.Ins.accountAllGetDiamond.Value += amount;
    }
}
