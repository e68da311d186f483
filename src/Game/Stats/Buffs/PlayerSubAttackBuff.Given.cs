namespace Tarnwick.Game.Stats;

// Kept without a caller: older notes know its name.
/// <summary>Grants one buff for a time whenever it appears; appearing again starts the time anew.</summary>
public sealed class PlayerSubAttackBuff : Node
{
    BuffTypes _kind;
    float _value, _duration;
    (BuffTypes Kind, int Id)? _buff;
    TimedTask? _end;

    /// <summary>Counts from the next time that it appears.</summary>
    public void Setting(BuffTypes type, float value, float duration) => (_kind, _value, _duration) = (type, value, duration);

    protected override void OnShown()
    {
        _end?.Stop();
        End();
        _buff = (_kind, PlayerStatBuffManager.instance.AddBuff(_kind, _value));
        // not a task of this node: the buff must end although the node may be hidden by then
        _end = Scene.Tasks.Run(EndAfter(_duration));
    }

    IEnumerator<Wait> EndAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        End();
    }

    void End()
    {
        if (_buff is var (kind, id)) PlayerStatBuffManager.instance.RemoveBuff(kind, id);
        _buff = null;
    }
}
