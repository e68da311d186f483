namespace Tarnwick.Game.Features.Platform;

/// <summary>Where rewarded ads come from: the game's own short breaks, of which there is always one.</summary>
public class AdSource
{
    /// <param name="done">Whether there is an ad now.</param>
    public virtual void Load(Action<bool> done) => done(true);

    /// <param name="closed">Whether it was watched to its end.</param>
    public virtual void Show(Action<bool> closed) => RunningGame.Current.Get<Scene>().Root.Add(new AdBreak(closed));
}
