namespace Tarnwick.Engine;

/// <summary>What keeps something by name takes of the memory for it.</summary>
public readonly record struct Held(string Name, long Bytes);
