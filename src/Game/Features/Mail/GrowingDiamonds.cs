namespace Tarnwick.Game.Features.Mail;

/// <summary>The largest pack of diamonds holds a little more each time that it is bought.</summary>
static class GrowingDiamonds
{
    const int Base = 180_000, OfEachStep = 1_800;

    /// <summary>What a letter announces. Its own purchase is counted already.</summary>
    public static int Announced => After(Math.Max(0, DB_PlayerGameData.Ins.buyCntDia150000.Value - 1));

    /// <param name="before">How many were bought before.</param>
    public static int After(int before)
    {
        var settings = ZtGameSetting.Ins;
        int steps = Math.Min(Math.Max(0, before * settings.i_diamond_oneplus_plus), settings.i_diamond_oneplus_max);
        return Base + OfEachStep * (settings.i_diamond_oneplus_bonus + steps);
    }
}
