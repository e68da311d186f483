namespace Tarnwick.Game.UI;

/// <summary>
/// What fills the screen for a moment when a card opens. It is put there unseen ahead of time, so that all its images are
/// painted when its turn comes.
/// </summary>
public abstract class LargePicture : Node
{
    Moment? _moment;

    protected LargePicture()
    {
        Fills = true;
        Alpha = 0;
    }

    /// <summary>Raised when it has closed.</summary>
    public event Action? Over;

    /// <summary>Asks for its images, and tells whether they are there.</summary>
    public abstract bool IsPainted { get; }

    /// <summary>Its scene, which rests until it is seen.</summary>
    protected abstract Moment Build();

    public virtual void Begin()
    {
        Alpha = 1;
        _moment!.Rests = false;
    }

    public void Close()
    {
        Destroy();
        Over?.Invoke();
    }

    protected override void OnWake()
    {
        _moment = Add(Build());
        _moment.Rests = true;
    }
}
