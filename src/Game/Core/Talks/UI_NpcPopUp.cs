namespace Tarnwick.Game.Core;

/// <summary>A talk with somebody. It goes on line by line until an answer ends it.</summary>
public sealed class UI_NpcPopUp
{
    UI_NpcPopUp(NpcLine line) => Line = line;

    /// <summary>Raised when she says something else.</summary>
    public event Action? Changed;

    /// <summary>The talk that the player is having now.</summary>
    public static UI_NpcPopUp? Current => Talks.Current;

    public NpcLine Line { get; private set; }

    /// <summary>An answer was given and what follows hasn't begun: further clicks don't count.</summary>
    public bool IsAnswered { get; private set; }

    /// <summary>The player has seen enough of what an answer brings.</summary>
    public bool IsHurried { get; private set; }

    /// <summary>Affinity that the gauge has yet to show, below 0.</summary>
    public float Gain { get; private set; }

    static NpcTalks Talks => RunningGame.Current.Get<NpcTalks>();

    /// <summary>Begins a talk, or lets it wait until the present one has ended.</summary>
    public static UI_NpcPopUp MakePopUp(NpcLine line)
    {
        var talk = new UI_NpcPopUp(line);
        Talks.Begin(talk);
        return talk;
    }

    public void ChangeNpcPopup(NpcLine line)
    {
        Line = line;
        IsAnswered = IsHurried = false;
        Changed?.Invoke();
    }

    public void CLICK_OK() => Answer(Line.Ok);
    public void CLICK_MID() => Answer(Line.Mid);
    public void CLICK_CANCEL() => Answer(Line.Cancel);

    /// <summary>Moves the gauge while affinity is gained; called each frame.</summary>
    public void ReflashGage(float tiemgage) => Gain = tiemgage;

    public void Hurry() => IsHurried = IsAnswered;

    public void Close() => Talks.End(this);

    void Answer(NpcAnswer? answer)
    {
        if (answer is null || IsAnswered || Current != this) return;
        if (answer.Chosen is not { } chosen)
        {
            Close();
            return;
        }
        IsAnswered = true;
        Changed?.Invoke();
        chosen();
    }
}
