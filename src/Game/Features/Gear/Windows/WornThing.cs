/*
 * Shows what a class wears as its book or pendant, or a plus or lock when the place is empty, and
 * compares it with an offered item. The owner sets Offered and then calls Show, which redraws
 * picture, value, gain and frame; OnFrame reads the same comparison and pulses the frame. The worn
 * item is read from the gear on each use, so nothing here has to be kept in step with it.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>The place of a class for its book or pendant. Offered a better one, it shows by how much that is.</summary>
sealed class WornThing : Node
{
    const float Side = 112;

    readonly ClassPlace _place;
    readonly ClassGear _gear;
    readonly Button _frame;
    readonly IconView _picture = new IconView("", 92).Pinned(.5f, .46f), _sign = new IconView(Icon.Plus, 44).Pinned(.5f, .5f);
    readonly Label _value = new(Style.BodyLight) { Name = "value", Plain = true }, _gain = new(Style.BodyLight) { Plain = true };
    readonly Row _effect;
    readonly Panel _better, _chosen = Looks.ChosenRim(20);
    readonly Badge _calls = new() { Pin = new(1, 0, 8, -8) };

    public WornThing(ClassPlace place, ClassGear gear, Action pressed)
    {
        (_place, _gear) = (place, gear);
        Width = Side;
        _better = new Panel(new(Style.Mint.Lit(.2f), Style.Mint, 19, Style.White, 3))
        {
            Height = 38,
            Pin = new(.5f, 0, 0, -24),
            Pad = new(8, 0, 12, 0),
            Content = [new Row { Gap = 2, Content = [new IconView(Icon.Up, 26), _gain] }],
        };
        _frame = new Button(Surface.None, pressed)
        {
            Name = gear == ClassGear.Books ? "book" : "pendant",
            Width = Side,
            Height = Side,
            Pin = new(.5f, .36f),
            Content = [_picture, _sign, _chosen, _calls, _better],
        };
        _effect = new Row { Pin = new(.5f, 1), Gap = 3, Content = [new IconView(gear == ClassGear.Books ? Icon.Power : Icon.Heart, 26), _value] };
        Content = [_frame, _effect];
    }

    /// <summary>What the player would put here, if anything.</summary>
    public int Offered { get; set; } = ClassGear.Nothing;

    /// <summary>Something from the list is looked for to put here.</summary>
    public bool IsChosen { set => _chosen.Active = value; }

    /// <summary>
    /// Read afresh from the gear for this place; ClassGear.Nothing stands for an empty one.
    /// </summary>
    int Item => _gear.Worn[_place.Number].Value;

    /// <summary>
    /// A higher number counts as better. Equal ones don't, so Nothing offered to an empty place
    /// shows no gain.
    /// </summary>
    bool IsBetter => Offered > Item;

    public void Show()
    {
        bool isOpen = _gear.IsOpen, isEmpty = Item == ClassGear.Nothing;
        _picture.Active = !isEmpty;
        // Nothing has no picture to ask for, so the old one stays, hidden.
        if (!isEmpty) _picture.Picture = _gear.PictureOf(Item);
        _sign.Active = isEmpty;
        _sign.Picture = IconPictures.Name(isOpen ? Icon.Plus : Icon.Lock);
        // Calls for attention when the place is open and empty and some copy is at hand, but not
        // while a better item is offered, since the gain is shown then.
        _calls.Active = isEmpty && isOpen && !IsBetter && _gear.Copies.Any(static copies => copies.Value > 0);
        _effect.Active = !isEmpty;
        _value.Text = _gear.Write(PercentOf(Item));
        _better.Active = IsBetter;
        // The difference in percentage points at this place's level: 12.5 offered against 10 worn
        // gives 2.5.
        _gain.Text = Form(PercentOf(Offered) - PercentOf(Item));
        _frame.Surface = Frame(isEmpty);
    }

    /// <summary>
    /// One beat a second, up to 1.04 of the size. The 1 in the other case brings the frame back to
    /// rest once the offer is gone.
    /// </summary>
    protected override void OnFrame() => _frame.Scale = IsBetter ? 1 + .04f * MathF.Sin((float)Scene.Clock.RealTime * MathF.Tau) : 1;

    float PercentOf(int item) => _gear.PercentOf(item, _place.Level.Value);

    static string Form(float percent) => percent.ToString("#,0.##", Numbers.Marks) + "%";

    Surface Frame(bool isEmpty)
    {
        // An empty place has no rank to take a colour from. In both cases a better offer turns the
        // rim white and widens it to 6.
        if (isEmpty) return new(Style.Night, Style.Night, 18, IsBetter ? Style.White : Style.White.WithAlpha(120), IsBetter ? 6 : 3);
        var color = RankMarks.Color(GearKind.RankOf(Item));
        return new(color.Lit(.72f), color.Lit(.1f), 18, IsBetter ? Style.White : color, IsBetter ? 6 : 4, Lip: 4);
    }
}
