using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>Where a cast is: nothing in the water, the line out, the catch shown, and told of.</summary>
public enum CastStep { Ready, Out, Shown, Landed }

/// <summary>
/// A stay at the water: cast after cast, and all that they brought. A cast takes its time whoever watches, and the next one
/// waits for it.
/// </summary>
public sealed class FishingTrip
{
    const float ToShow = .1f, ToLand = .5f, ToNext = 2.1f;

    readonly List<Caught> _caught = [];
    bool _beginsAnew;

    public static FishingTrip Ins => RunningGame.Current.Get<FishingTrip>();

    /// <summary>Raised with each step of a cast.</summary>
    public event Action? Stepped;

    /// <summary>Raised when a series can't go on: energy or bait has run out.</summary>
    public event Action? RanOut;

    public Bait Bait { get; private set; } = Bait.Plain;

    /// <summary>The one under way, or the last one.</summary>
    public Cast? Cast { get; private set; }

    public CastStep Step { get; private set; }

    /// <summary>Seconds since it was thrown.</summary>
    public float Time { get; private set; }

    public bool IsLineOut => Step != CastStep.Ready;

    /// <summary>In the order in which each kind came first.</summary>
    public IReadOnlyList<Caught> Log => _caught;

    /// <summary>Throws again by itself, and again. Each such series has a log of its own.</summary>
    public bool IsAutomatic
    {
        get;
        set => (field, _beginsAnew) = (value, true);
    }

    /// <summary>Takes the best bait there is once the chosen one has run out.</summary>
    public bool ChangesBait { get; set; }

    /// <summary>One kind of fish of this stay.</summary>
    public sealed class Caught(Fish fish)
    {
        public Fish Fish => fish;
        public int Count { get; internal set; }
    }

    public bool Choose(Bait bait)
    {
        if (IsLineOut) return false;
        Bait = bait;
        if (bait.IsEndless) ChangesBait = false;
        return true;
    }

    public bool Throw()
    {
        if (IsLineOut || Fishing.Cast.Throw(Water.Present, Bait) is not { } cast) return false;
        if (_beginsAnew) _caught.Clear();
        (_beginsAnew, Cast, Time) = (false, cast, 0);
        GoTo(CastStep.Out);
        return true;
    }

    /// <summary>To be called while she is at the water.</summary>
    public void Pass(float seconds)
    {
        if (Cast is not { } cast || !IsLineOut) return;
        Time += seconds;
        if (Step == CastStep.Out && Time >= cast.Seconds + ToShow) GoTo(CastStep.Shown);
        if (Step == CastStep.Shown && Time >= cast.Seconds + ToLand) Land(cast);
        if (Step == CastStep.Landed && (!IsAutomatic || Time >= cast.Seconds + ToNext)) End();
    }

    /// <summary>She has gone. Whatever was on the hook is hers already.</summary>
    public void Leave()
    {
        IsAutomatic = false;
        _caught.Clear();
        Cast = null;
        GoTo(CastStep.Ready);
    }

    void Land(Cast cast)
    {
        if (cast.Fish is { } fish) Note(fish);
        GoTo(CastStep.Landed);
    }

    void Note(Fish fish)
    {
        var caught = _caught.Find(caught => caught.Fish == fish);
        if (caught is null) _caught.Add(caught = new(fish));
        caught.Count++;
    }

    void End()
    {
        GoTo(CastStep.Ready);
        if (!IsAutomatic) return;
        if (!Bait.IsThere && ChangesBait) Choose(Bait.Best);
        if (Throw()) return;
        // the log of a series that is over stays until the next one
        _beginsAnew = true;
        RanOut?.Invoke();
    }

    void GoTo(CastStep step)
    {
        Step = step;
        // what was caught may grow in the book
        if (step == CastStep.Shown) GlobalEventModule.EmitEvent(DataChanged.OnFishingChanged);
        Stepped?.Invoke();
    }
}
