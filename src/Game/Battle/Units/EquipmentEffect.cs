namespace Tarnwick.Game.Battle;

/// <summary>What a weapon or ring does by itself: it works for a while, rests, and is ready again.</summary>
sealed class EquipmentEffect(float works, float rests, Action begin, Action? end = null)
{
    const float Tolerance = 1e-5f;

    float _left;
    bool _isWorking;

    public bool IsReady { get; private set; } = true;

    public void Begin()
    {
        Stop();
        (IsReady, _isWorking, _left) = (false, true, works + rests);
        begin();
    }

    public void Step(float seconds)
    {
        if (_left <= 0) return;
        _left -= seconds;
        if (_left <= rests + Tolerance) EndWork();
        if (_left > Tolerance) return;
        _left = 0;
        IsReady = true;
    }

    public void MakeReady() => IsReady = true;

    public void Stop()
    {
        EndWork();
        _left = 0;
    }

    void EndWork()
    {
        if (!_isWorking) return;
        _isWorking = false;
        end?.Invoke();
    }
}
