using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>One place of a party on its stage: who stands there, or that it is free. Her feet are where it is put.</summary>
public sealed class PartyPlace : Node
{
    const float Plate = 156, Wide = 190, Tall = 300, Below = 54, Hop = 60, HopSeconds = .25f, GladSeconds = 1.2f;
    const int Unknown = -2;

    readonly PartyForming _forming;
    readonly int _place;
    readonly float _size;
    readonly Painting _ring;
    readonly Node _stand = new() { Width = 0, Height = 0, Pin = new(.5f, 1, 0, -Below) };
    readonly Panel _free = new(Style.Strike with { Radius = 42, Lip = 5 }) { Width = 78, Height = 78, Pin = new(.5f, 1, 0, -Below - 40) };
    readonly IconView _lock = new(Icon.Lock, 56) { Pin = new(.5f, 1, 0, -Below - 30) };
    readonly Label _name = new(Style.BodyLight, Align.Center) { Name = "name" };
    readonly Panel _plate;
    readonly Button _out;
    LivingFigure? _she;
    int _who = Unknown;
    float? _hopsAfter;

    /// <param name="room">The share of the usual width that is there.</param>
    public PartyPlace(PartyForming forming, int place, float size, float room = 1)
    {
        (_forming, _place, _size) = (forming, place, size);
        Width = Height = 0;
        _ring = new Painting(PaintRing, 20) { Width = 184 * size, Height = 42 * size, Pin = new(.5f, 1, 0, -Below + 18 * size) };
        _free.Add(new PlusMark { Width = 44, Height = 44, Scale = 1.6f });
        _out = Buttons.Make("Party/TakeOut", Style.Coral, () => forming.TakeOut(place)).Named("take out").Sized(130, 48).Pinned(.5f, 1, 0, -Below - 50);
        bool leads = place == ModeParty.LeaderPlace;
        _plate = new Panel(leads ? Style.Ribbon with { Radius = 17, BorderWidth = 2.5f } : Style.Pill with { Radius = 17 })
        {
            Width = Plate * Math.Min(1, room * 1.2f),
            Height = 36,
            Pin = new(.5f, 1),
            Pad = new(8, 0),
            Content = [_name],
        };
        Add(new Button(Surface.None, () => forming.ClickPlace(place))
        {
            Name = $"place{place}",
            X = -Wide * room / 2,
            Y = Below - Tall,
            Width = Wide * room,
            Height = Tall,
            Content = [_ring, _free, _lock, _stand, _plate, _out],
        });
    }

    /// <summary>Whoever is there stands without a ring and a name; a free place isn't seen.</summary>
    public bool IsAtEase { get; set; }

    /// <summary>Somebody else stands there, and hops in after some seconds.</summary>
    public bool Show(float after)
    {
        int who = _forming.Party.Places[_place].Value;
        bool isFree = who == ModeParty.Nobody, isOpen = _forming.Party.IsOpen(_place), isNew = !isFree && who != _who;
        Active = !isFree || !IsAtEase;
        _ring.Active = _plate.Active = !IsAtEase;
        _free.Active = isFree && isOpen;
        _lock.Active = isFree && !isOpen;
        _out.Active = !isFree && _forming.Place == _place && _place != ModeParty.LeaderPlace;
        _stand.Active = !isFree;
        _name.Term = isFree ? "Party/Empty" : $"New/ChrName{who}";
        _ring.PaintAnew();
        if (isNew) Call(who, _who == Unknown ? null : after);
        _who = who;
        return isNew;
    }

    protected override void OnFrame()
    {
        if (_hopsAfter is not { } after || _she is not { Shown: not null } she) return;
        _hopsAfter = null;
        she.ShiftTo(0, 0, HopSeconds, Ease.OutBack).After(after).WhenStarted(() => she.Alpha = 1)
            .Then(() => she.ShiftTo(0, 0, GladSeconds).Then(() => she.Deed = "idle"));
    }

    /// <summary>Who comes before the player's eyes waits for her images, or whoever stood there would hop.</summary>
    void Call(int who, float? hopsAfter)
    {
        _she?.Destroy();
        _she = _stand.Add(new LivingFigure($"{who}_idle", _size) { CastsShadow = true });
        _hopsAfter = hopsAfter;
        if (hopsAfter != null) (_she.ShiftY, _she.Alpha, _she.Deed) = (-Hop, 0, "cheer");
    }

    bool IsCalled => _forming.Heroine != ModeParty.Nobody && _forming.Party.IsOpen(_place) || _forming.Place == _place;

    void PaintRing(Ink ink, SKSize size)
    {
        var box = SKRect.Create(size);
        bool isFree = _who < 0;
        ink.Canvas.DrawOval(box, Pens.Fill((IsCalled ? Style.Honey : Style.StarLit).WithAlpha(IsCalled ? (byte)190 : (byte)90)));
        var pen = Pens.Stroke(isFree && !IsCalled ? Style.White : Style.StarLit, IsCalled ? 7 : 4);
        using var dashes = isFree ? SKPathEffect.CreateDash([15, 11], 0) : null;
        pen.PathEffect = dashes;
        ink.Canvas.DrawOval(box, pen);
        pen.PathEffect = null;
    }
}
