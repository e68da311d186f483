using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>A layer of a large heroine, drawn in her own frame. When she moves, it turns about its joint.</summary>
sealed record Layer(string Name, string? Parent, SKPoint Joint, Action<Ink> Draw);
