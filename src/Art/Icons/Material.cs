namespace Tarnwick.Art.Icons;

/// <summary>What an item is made of: its body, its fittings and its stones.</summary>
sealed record Material(SKColor Body, SKColor Trim, SKColor Gem, SKColor Grip)
{
    public static Material Of(uint body, uint trim, uint gem, uint grip = 0x9A5F3C) =>
        new(Colors.Hex(body), Colors.Hex(trim), Colors.Hex(gem), Colors.Hex(grip));
}
