/*
 * Offers three toys behind tabs, with the chosen one on the stage at the left and its keys in a
 * card at the right. A tab change runs Show, which builds the toy anew and swaps both parts
 * through Put, so a toy's state is lost when one leaves it. Key presses reach the page only while
 * it's shown, and they matter only to the rockets; the lamp reads held keys by itself.
 */
using System.Numerics;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Three things to play with, by mouse and keys.</summary>
sealed class PlaygroundPage : Row
{
    readonly RoundedView _stage = new(18) { Grow = 1 };
    readonly Panel _keys = new(Style.Card) { Pad = new(18, 16) };
    readonly UserInput _input = RunningGame.Current.Get<Scene>().Input;
    ShootManager? _rockets;

    public PlaygroundPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Stretch;
        var toys = new Tabs(Looks.Tabs, "Gallery/Rockets", "Gallery/Lamp", "Gallery/Camera");
        toys.Changed += Show;
        Add(_stage);
        Add(new Column { Width = 430, Gap = Style.Gap, Content = [toys, _keys, new Node { Grow = 1 }, new ItemCard()] });
        // The tabs' handler only hears of changes, so the first toy is put up here.
        Show(0);
    }

    /// <summary>
    /// Paired with OnHidden: without the removal, a hidden page would still react and showing it
    /// again would choose twice per press.
    /// </summary>
    protected override void OnShown() => _input.KeyPressed += Take;

    protected override void OnHidden() => _input.KeyPressed -= Take;

    void Take(KeyPress key)
    {
        if (key.Key == Key.D) _rockets?.Choose(1);
        if (key.Key == Key.A) _rockets?.Choose(-1);
    }

    void Show(int toy)
    {
        // Cleared first, so that A and D, which also turn the lamp, no longer reach a shooter that
        // has left the stage.
        _rockets = null;
        if (toy == 0) ShowRockets();
        else if (toy == 1) ShowLamp();
        else ShowCamera();
    }

    void ShowRockets()
    {
        _rockets = new ShootManager();
        Put(
            _rockets,
            new RocketRack(_rockets),
            new Row { Gap = 8, Content = [new KeyCap(Key.A), new KeyCap(Key.D), Words.Term("Gallery/OtherRocket", Style.BodyText)] },
            Words.Term("Gallery/Launch", Style.BodyText));
    }

    void ShowLamp()
    {
        var lamp = new RadialFillCursor { Fills = true };
        // Each row names the lowering key first. The lambdas are called every frame, so the
        // numbers follow the lamp.
        Put(
            new NightStage(lamp),
            new KeyRow(Key.S, Key.W, "Gallery/Reach", () => $"{lamp.Radius:0.0}"),
            new KeyRow(Key.A, Key.D, "Gallery/Turn", () => $"{lamp.RotationAngle:0}°"),
            new KeyRow(Key.E, Key.Q, "Gallery/Opening", () => $"{lamp.Angle:0}°"),
            new KeyRow(Key.Z, Key.X, "Gallery/Brightness", () => $"{lamp.Strength:0.0}"));
    }

    void ShowCamera()
    {
        var theatre = new PaperStage();
        // Starts on to match PaperStage, whose camera already has Vector3.Zero as its target.
        var looksAtHer = new Toggle(Looks.Toggle, isOn: true, isOn => theatre.Camera.Target = isOn ? Vector3.Zero : null);
        Put(theatre, new Row { Content = [Words.Term("Gallery/LookAtHer", Style.BodyText).Growing(), looksAtHer] });
    }

    void Put(Node stage, params Node[] keys)
    {
        _stage.Refill(stage);
        _keys.Refill(new Column { Gap = Style.Gap, Content = keys });
    }
}
