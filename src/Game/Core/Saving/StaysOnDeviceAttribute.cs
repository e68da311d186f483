namespace Tarnwick.Game.Core;

/// <summary>A saved value that doesn't follow the player to another device. All others stand in cloud-save-keys.csv.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
sealed class StaysOnDeviceAttribute : Attribute;
