namespace Tarnwick.Game.Core;

/// <summary>The message boxes that wait for the player, the topmost last. They wait here whether or not a window shows them.</summary>
public sealed class MessageBoxes
{
    readonly List<MessageBox> _open = [];

    public IReadOnlyList<MessageBox> Open => _open;

    /// <summary>Raised when a box was opened or closed.</summary>
    public event Action? Changed;

    /// <summary>A box about the player's account is open; the back key then leaves everything else alone.</summary>
    public bool IsServerPopup => _open.Exists(static box => box.IsServer);

    /// <summary>The same news twice, such as a server that stays away overnight, needs one box.</summary>
    public void Show(MessageBox box)
    {
        if (box.OnlyTells && _open.Exists(other => other.OnlyTells && other.Title == box.Title && other.Message == box.Message)) return;
        int topmost = _open.FindIndex(static other => other.OnTop);
        _open.Insert(box.OnTop || topmost < 0 ? _open.Count : topmost, box);
        Changed?.Invoke();
    }

    /// <summary>The box is gone before its answer acts, which may open the next one.</summary>
    public void Press(MessageBox box, MessageButton button)
    {
        if (!_open.Contains(box)) return;
        if (button.Closes) _open.Remove(box);
        Changed?.Invoke();
        button.Pressed?.Invoke();
    }
}

/// <param name="OnTop">Above all others.</param>
public sealed record MessageBox(string Title, string Message, bool OnTop, params MessageButton[] Buttons)
{
    /// <summary>It tells something about the player's account.</summary>
    public bool IsServer { get; init; }

    /// <summary>Its first answer ends something or throws it away.</summary>
    public bool WarnsOfLoss { get; init; }

    /// <summary>Enter gives it.</summary>
    public MessageButton MainAnswer => WarnsOfLoss ? WayOut : Buttons[0];

    /// <summary>The last answer that closes the box: Esc gives it.</summary>
    public MessageButton WayOut => Buttons.Last(static button => button.Closes);

    /// <summary>Nothing happens when it is closed.</summary>
    public bool OnlyTells => Array.TrueForAll(Buttons, static button => button.Pressed is null);
}

public sealed record MessageButton(string Caption, Action? Pressed = null, bool Closes = true);
