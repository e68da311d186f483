namespace Tarnwick.Engine;

/// <summary>What a press on a button means now. One that says something else, or acts on something else, is another one.</summary>
/// <param name="Term">Of the first words on it.</param>
public readonly record struct ButtonMeaning(Button Button, object? Subject, string? Term);
