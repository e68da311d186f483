namespace Tarnwick.Engine;

public enum Key
{
    None, Escape, Enter, Space, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, F1, F11,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
}

/// <summary>A key going down. Command is Ctrl, or Cmd on a Mac.</summary>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Command = false, bool Repeated = false);
