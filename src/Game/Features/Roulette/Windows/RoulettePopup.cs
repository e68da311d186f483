/*
 * Plays out a spin whose field and rewards are already settled. While shown, the popup sits in
 * Wheel.Shows, so a press that Wheel has counted and drawn comes back here and starts Chase.
 * _isSpinning holds off Leave and the idle light during the run, and _untold keeps the spin until
 * Tell has shown its rewards.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>The wheel at the fair. It shows a spin that has been paid already, so that nothing is lost however it closes.</summary>
public sealed class RoulettePopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const float IdleSeconds = .8f, LastSeconds = .2f, ShorterSeconds = .16f, GladSeconds = .5f;

    /// <summary>From so many fields before its end the light slows down.</summary>
    const int Near = 5;

    /// <summary>How the light runs before it looks for its end.</summary>
    static readonly (int Steps, double Seconds)[] Fast = [(16, 0), (8, .06), (3, .1), (4, .12)];

    readonly LampWheel _wheel = new() { X = -40, Y = -8 };
    SpinPanel _panel = null!;
    float _calm;
    bool _isSpinning;
    Spin? _untold;

    public override string TakesBy => "main";
    public override bool IsPlayed => _isSpinning;

    public override void Leave()
    {
        if (!_isSpinning) base.Leave();
    }

    /// <summary>Whatever closes it in mid-spin, she reads what that brought.</summary>
    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        // Still set only if Chase was cut short before its own Tell, so the rewards aren't shown
        // twice.
        if (_untold != null) Scene.Post(Tell);
    }

    protected override Node Build()
    {
        _panel = new SpinPanel { Pin = new(1, .5f, -20, 0) };
        return new WindowFrame("Hud/Roulette", new Node { Content = [new RoundedView(20) { Fills = true, Content = [new FairGround { Fills = true }] }, _wheel, _panel] }, Leave);
    }

    protected override void OnShown()
    {
        var fields = Wheel.Fields;
        _wheel.Show(fields);
        _panel.Show(fields);
        Wheel.Ins.Shows = spin => Run(Chase(spin));
    }

    protected override void OnHidden()
    {
        Wheel.Ins.Shows = null;
        if (_isSpinning) Rest();
    }

    protected override void OnFrame()
    {
        // Time is added only while no spin runs; at rest the light moves on one field each .8 real
        // seconds.
        if (_isSpinning || (_calm += Scene.Clock.RealDelta) < IdleSeconds) return;
        _calm = 0;
        _wheel.Step();
    }

    IEnumerator<Wait> Chase(Spin spin)
    {
        PopupManager.instance.keyBlock = false;
        _panel.Rests = _isSpinning = true;
        _untold = spin;
        SoundManager.instance.Play("Sounds/SFX/Gun_hit", useRewind: true);
        // The start is mere show and has no bearing on the prize, since the run ends on spin.Field
        // from anywhere.
        _wheel.Lit = Random.Shared.Next(_wheel.Count);
        foreach (var (steps, seconds) in Fast)
            for (int i = 0; i < steps; i++)
            {
                Step();
                yield return seconds > 0 ? Wait.RealSeconds(seconds) : Wait.Frame;
            }
        // Goes on until the light meets the drawn field, which must therefore be below Count, or
        // it would never stop. With the end at 8, the wait is .16 s on field 2 and .2 s on field
        // 4.
        for (Step(); _wheel.Lit != spin.Field; Step()) yield return Wait.RealSeconds(spin.Field - _wheel.Lit >= Near ? ShorterSeconds : LastSeconds);
        _wheel.Rejoice();
        yield return Wait.RealSeconds(GladSeconds);
        Rest();
        Tell();
    }

    void Tell()
    {
        // The pattern asks for at least one reward, so an empty spin opens no popup.
        if (_untold is { Rewards: [_, ..] rewards }) ItemEarnPopup.ShowPopup(rewards);
        _untold = null;
    }

    void Step()
    {
        SoundManager.instance.Play("Sounds/SFX/buff2", useRewind: true);
        _wheel.Step();
    }

    /// <summary>
    /// Ends the run both for Chase and for OnHidden, which may come in the middle of it.
    /// </summary>
    void Rest()
    {
        PopupManager.instance.keyBlock = true;
        _panel.Rests = _isSpinning = false;
        _calm = 0;
    }
}
