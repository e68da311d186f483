namespace Tarnwick.Game.App;

/// <summary>A part of the world with a server of its own.</summary>
public sealed record GameRegion(int Value, string Name);
