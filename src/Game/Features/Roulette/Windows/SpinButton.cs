/*
 * Passes a press on to Wheel and writes its own face from Wheel's state: a countdown, the word for
 * tomorrow, or the call to spin. Write runs when the count or the time changes, when Rests is set,
 * and from OnFrame.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>Spins the wheel, or tells when that can be done again.</summary>
sealed class SpinButton : Button
{
    readonly IconView _ad = new(Icon.Ad, 70);
    readonly Label _words = new(Style.DisplayLight, Align.Center) { Name = "spin" };
    int _second = -1;

    public SpinButton() : base(Style.GreatButton(Style.Honey), static () => Wheel.Ins.Press())
    {
        IdleSurface = Style.GreatButton(Style.Idle);
        Add(new Row { Pin = new(.5f, .5f), Gap = Style.Gap, Content = [_ad, _words] });
        this.Follows(Wheel.Changes, Write);
    }

    public bool Rests
    {
        get;
        set
        {
            field = value;
            Write();
        }
    }

    protected override void OnFrame()
    {
        // Comparing with the second last written keeps Write from running at every frame.
        if (!Rests && Wheel.SecondsLeft != _second) Write();
    }

    void Write()
    {
        _second = Wheel.SecondsLeft;
        // While the light runs, neither the countdown nor tomorrow's word appears; the button
        // reads as for a spin but can't be pressed.
        bool waits = !Rests && !Wheel.IsOver && _second > 0;
        Interactable = !Rests && Wheel.IsReady;
        _ad.Active = Interactable && Wheel.NeedsAd;
        _words.Style = !Rests && Wheel.IsOver ? Style.TitleLight : Style.DisplayLight;
        if (waits) _words.Text = CountdownLabel.Write(_second);
        else _words.Term = !Rests && Wheel.IsOver ? "Roulette/Tomorrow" : "Roulette/Spin";
    }
}
