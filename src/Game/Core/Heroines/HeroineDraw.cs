namespace Tarnwick.Game.Core;

/// <summary>Draws heroines until one fits.</summary>
public static class HeroineDraw
{
    /// <summary>These come by other ways only.</summary>
    public static readonly int[] NeverDrawn = [46, 83, 85, 105];

    /// <param name="among">Draws go over so many heroines, from the first.</param>
    /// <param name="below">Only those before this one may come. Where the two leave nobody, both are ignored.</param>
    public static int Next(DrawRow draws, int among, int below, Func<CharacterInfo, bool> fits)
    {
        var heroines = CharacterInfoManager.instance.characters;
        among = Math.Min(among, heroines.Length);
        int end = Math.Min(among, below);
        if (!heroines.Take(end).Any(fits)) among = end = heroines.Length;
        while (true)
        {
            int drawn = (int)draws.Next(among);
            if (drawn < end && fits(heroines[drawn])) return drawn;
        }
    }
}
