namespace Tarnwick.Game.UI;

/// <summary>
/// Shows the player where to click next. Buttons are targets of named groups; the pointer rests on the first one of the
/// current group that can be seen.
/// </summary>
public sealed class TutorialManager
{
    readonly List<CursorEndpoint> _targets = [];
    Action? _onComplete;

    public static TutorialManager instance => RunningGame.Current.Get<TutorialManager>();

    /// <summary>Nothing while there is nowhere to point at.</summary>
    public string targetGroupId { get; private set; } = "";

    public CursorEndpoint? bestOrderEndpoint => targetGroupId == "" ? null : _targets
        .Where(target => target.Button.IsLive && target.GroupIds.Contains(targetGroupId)).MinBy(static target => target.Order);

    /// <summary>A button that goes away for good takes its target along.</summary>
    public void Register(CursorEndpoint target)
    {
        _targets.RemoveAll(static old => old.Button.IsDestroyed);
        _targets.Add(target);
        target.Button.Clicked += () => Follow(target);
    }

    public void PlayTutorial(string tutorialGroupId, Action? onComplete = null) => (targetGroupId, _onComplete) = (tutorialGroupId, onComplete);

    public void StopTutorial()
    {
        var done = _onComplete;
        PlayTutorial("");
        done?.Invoke();
    }

    void Follow(CursorEndpoint target)
    {
        if (target != bestOrderEndpoint) return;
        if (target.NextTutorialId != "") PlayTutorial(target.NextTutorialId);
        else if (target.IsEndClickPoint) StopTutorial();
    }
}

/// <summary>A button that the pointer may rest on.</summary>
/// <param name="Order">The lowest of a group comes first.</param>
/// <param name="NextTutorialId">The group that a click leads to.</param>
/// <param name="IsEndClickPoint">A click has reached the goal.</param>
public sealed record CursorEndpoint(Button Button, int Order, string NextTutorialId, bool IsEndClickPoint, params string[] GroupIds);
