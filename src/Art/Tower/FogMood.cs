namespace Tarnwick.Art.Tower;

/// <summary>The fog is someone: it grins while it gains, squints when a hit drives it back, and gapes when she is near.</summary>
public enum FogMood { Grins, Squints, Gapes }
