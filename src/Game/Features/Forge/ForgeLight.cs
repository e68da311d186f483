namespace Tarnwick.Game.Features.Forge;

/// <summary>The names of the films at the forge. Those who have bought the quick look see other ones.</summary>
public static class ForgeLight
{
    public const string Dust = "Forge/Dust", NewSet = "Forge/NewSet", LevelUp = "Forge/LevelUp";

    public static string Strike => Now("Forge/Strike");

    public static string FlashOf(ForgeItem item) => Now(item.Grade.Flash);

    /// <summary>Nothing for the plainest grades.</summary>
    public static string? GlowOf(ForgeItem item) => item.Grade.Glow is { } glow ? Now(glow) : null;

    static string Now(string film) => RandomEquipManager.IsQuick ? film + "Quick" : film;
}
