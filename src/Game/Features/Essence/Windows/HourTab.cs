using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Worlds;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

/// <summary>One of the seven hours at which the lands come back, with its sky.</summary>
sealed class HourTab : Control
{
    const float Radius = 15;

    public static readonly ChoiceLook Looks = new(Surface.None, Surface.None, Surface.None, Style.Well with { Radius = Radius, Border = Style.PaperLine, BorderWidth = 2 });

    /// <summary>The longest name just fits between the edges.</summary>
    static readonly TextStyle Open = Style.NoteLight with { Color = Style.White, Size = Style.Note - 1.5f, OutlineWidth = 2.5f };

    readonly Label _name;
    readonly IconView _lock = new IconView(Icon.Lock, 26).Pinned(.5f, 0, 0, 5);
    readonly Badge _calls = new() { Pin = new(1, 0, 8, -9) };
    bool _isOpen, _isChosen;

    public HourTab(int hour)
    {
        Hour = hour;
        Fills = true;
        _name = Add(new Label(Style.NoteText, Align.Center) { Term = $"Essence/Hour{hour}", Pin = new(.5f, 1, 0, -4) });
        Add(_lock);
        Add(_calls);
    }

    public int Hour { get; }

    public void Show(bool isChosen)
    {
        bool isOpen = WorldMap.IsRegionOpen(Hour);
        _lock.Active = !isOpen;
        _name.Style = isOpen ? Open : Style.NoteText;
        var lands = WorldEssence.All.Skip(Hour * WorldMap.WorldsInRegion).Take(WorldMap.WorldsInRegion);
        _calls.Active = isOpen && lands.Any(static essence => essence.CanRise || essence.CanClaim);
        Show(ref _isOpen, isOpen);
        Show(ref _isChosen, isChosen);
    }

    protected override void Paint(SKCanvas canvas)
    {
        if (!_isOpen) return;
        float middle = Size.Width / 2, sun = 21;
        var hour = Art.Backdrops.Hour.All[Hour];
        var (top, low) = hour.IsPlain ? (Style.DaySky.Top, Style.DaySky.Bottom) : (Colors.Hex(hour.SkyTop), Colors.Hex(hour.SkyMiddle));
        using var round = new SKRoundRect(Bounds, Radius);
        canvas.Save();
        canvas.ClipRoundRect(round, antialias: true);
        canvas.DrawRect(Bounds, Pens.Ramp(top, low, 0, Size.Height));
        canvas.DrawCircle(middle, sun, 40, Pens.Glow(Colors.Hex(hour.Light, 200), middle, sun, 40));
        if (hour.Heaven != Heaven.None) canvas.DrawCircle(middle, sun, 13, Pens.Fill(Colors.Hex(hour.Light).Lit(.5f)));
        canvas.DrawOval(14, 30, 18, 6, Pens.Fill(Style.White.WithAlpha(170)));
        canvas.DrawOval(Size.Width - 12, 24, 16, 6, Pens.Fill(Style.White.WithAlpha(140)));
        canvas.Restore();
        canvas.DrawRoundRect(SKRect.Inflate(Bounds, -2, -2), Radius - 2, Radius - 2, Pens.Stroke(_isChosen ? Style.Honey : Style.White, _isChosen ? 6 : 4));
    }
}
