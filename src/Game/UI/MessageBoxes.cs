namespace Tarnwick.Game.UI;

/// <summary>The message boxes that wait for the player, the topmost last. They wait here whether or not a window shows them.</summary>
public sealed class MessageBoxes
{
    readonly List<MessageBox> _open = [];

    public IReadOnlyList<MessageBox> Open => _open;

    /// <summary>Raised when a box was opened or closed.</summary>
    public event Action? Changed;

    /// <summary>Whether the last plain box came from the server; the back key then leaves it alone.</summary>
    public bool IsServerPopup { get; set; }

    /// <summary>The same news twice, such as a server that stays away overnight, needs one box.</summary>
    public void Show(MessageBox box)
    {
        if (box.OnlyTells && _open.Exists(other => other.OnlyTells && other.Title == box.Title && other.Message == box.Message)) return;
        int topmost = _open.FindIndex(static other => other.OnTop);
        _open.Insert(box.OnTop || topmost < 0 ? _open.Count : topmost, box);
        Changed?.Invoke();
    }

    public void Press(MessageBox box, MessageButton button)
    {
        if (!_open.Contains(box)) return;
        button.Pressed?.Invoke();
        if (button.Closes) _open.Remove(box);
        Changed?.Invoke();
    }
}

/// <param name="OnTop">Above all others.</param>
public sealed record MessageBox(string Title, string Message, bool OnTop, params MessageButton[] Buttons)
{
    /// <summary>Nothing happens when it is closed.</summary>
    public bool OnlyTells => Array.TrueForAll(Buttons, static button => button.Pressed is null);
}

public sealed record MessageButton(string Caption, Action? Pressed = null, bool Closes = true);
