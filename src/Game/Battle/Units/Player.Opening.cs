namespace Tarnwick.Game.Battle;

// A new player's first fight: she leaps onto the field.
public sealed partial class Player
{
    const float LeapSeconds = .5f;

    float _leapTime;
    TimedTask? _opening;

    /// <summary>She is in the air.</summary>
    public bool isFirst { get; private set; }

    /// <summary>The opening runs; her afterimages trail behind.</summary>
    public bool isAfterImage { get; private set; }

    public void FirstInit()
    {
        (x, y, _leapTime) = (-13, 3, 0);
        isAfterImage = true;
        _show.CutIns.Add(new(_data.equippedCharacter.Value));
        _show.Sounds.Add(new("Sounds/SFX/Skill_Supporter"));
        _opening = Run(FirstAction());
    }

    /// <summary>Another fight begins, maybe while she is still in the air.</summary>
    internal void EndOpening()
    {
        _opening?.Stop();
        isFirst = isAfterImage = false;
    }

    IEnumerator<Wait> FirstAction()
    {
        yield return Wait.Seconds(ZtGameSetting.Ins.f_first_delay);
        isFirst = true;
        yield return Wait.Seconds(.45);
        _show.Shakes.Add(new(1, .3f));
        _show.Effects.Add(new("Prefabs/Select_character", x, y));
        yield return Wait.Seconds(.55);
        isFirst = isFirstAttack = canAttack = isAfterImage = false;
        // she already stands beyond this point, and so arrives at once
        _targetX = -9;
        isMoving = true;
    }

    void Leap()
    {
        _leapTime += (float)GameClock.FixedStepSeconds;
        float t = Math.Min(_leapTime / LeapSeconds, 1);
        x = 6.5f * t - 13;
        y = 2 * MathF.Sin(MathF.PI * t) + 3 - 4.65f * t;
    }
}
