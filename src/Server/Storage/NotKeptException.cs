namespace Tarnwick.Server.Storage;

/// <summary>The disk takes no data, so what was asked for hasn't happened.</summary>
public sealed class NotKeptException(string reason) : Exception(reason);
