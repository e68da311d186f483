using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <param name="Percent">How full the heart must be.</param>
public sealed record HeartGift(int Percent, string Icon, string EmptyIcon);

/// <summary>
/// How fond somebody is, and the gifts on the way. They stand at equal steps, so that none covers another; between them
/// the gauge keeps to the percentages.
/// </summary>
public sealed class HeartGauge : Panel
{
    const float Left = 44, Right = 56, Line = 126, Thick = 24;

    readonly Gauge _gauge = Looks.Gauge(Style.Coral, Thick, groove: Style.Groove);
    readonly IconView _heart = new(Icon.Heart, 62);
    readonly Stop[] _stops;

    /// <param name="press">Gets the number of the gift, counted from 0, as does <paramref name="look"/>, or null when the pointer leaves it.</param>
    public HeartGauge(IReadOnlyList<HeartGift> gifts, Action<int> press, Action<int?> look) : base(Style.Card)
    {
        Height = 190;
        _stops = [.. gifts.Select((gift, i) => new Stop(gift, () => press(i), on => look(on ? i : null)))];
        Content = [_gauge, _heart, .. _stops.Select(static stop => stop.Percent), .. _stops];
    }

    /// <param name="taken">How many gifts are.</param>
    public void Show(float percent, int taken)
    {
        _gauge.Fill = Along(percent);
        for (int i = 0; i < _stops.Length; i++) _stops[i].Show(percent, i < taken, i == taken);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        float left = room.Left + Left, width = room.Width - Left - Right, line = room.Top + Line;
        _gauge.Arrange(left, line - Thick / 2, width, Thick);
        _heart.Arrange(left - 30, line - 32, 62, 62);
        for (int i = 0; i < _stops.Length; i++)
        {
            float x = left + width * (i + 1) / _stops.Length, size = _stops[i].Across;
            _stops[i].Arrange(x - size / 2, line - Thick / 2 - size, size, size);
            _stops[i].Percent.Arrange(x - 40, line + 18, 80, 24);
        }
    }

    float Along(float percent)
    {
        int from = 0;
        for (int i = 0; i < _stops.Length; i++)
        {
            int to = _stops[i].Needs;
            if (percent < to) return (i + (percent - from) / (to - from)) / _stops.Length;
            from = to;
        }
        return 1;
    }

    sealed class Stop : Button
    {
        const float Usual = 60, Great = 86, Glow = 74;

        readonly HeartGift _gift;
        readonly Action<bool> _look;
        readonly IconView _icon = new("", 0) { Fills = true };
        readonly IconView _tick = new(Icon.Taken, 30) { Pin = new(1, 1, 6, 2) };
        readonly Badge _badge = new() { Pin = new(1, 0, 8, -8) };
        readonly Painting _glow = new(PaintGlow, Glow) { Fills = true };

        public Stop(HeartGift gift, Action press, Action<bool> look) : base(Surface.None, press)
        {
            (_gift, _look) = (gift, look);
            Name = $"gift{gift.Percent}";
            Percent = Words.Plain($"{gift.Percent}%", Style.NoteText, Align.Center);
            Content = [_glow, _icon, _tick, _badge];
        }

        public Label Percent { get; }
        public int Needs => _gift.Percent;
        public float Across { get; private set; } = Usual;

        public void Show(float percent, bool isTaken, bool isNext)
        {
            bool isReady = isNext && percent >= Needs;
            Across = isReady || Needs == 100 ? Great : Usual;
            _icon.Picture = isTaken ? _gift.EmptyIcon : _gift.Icon;
            _icon.Alpha = isTaken ? .6f : 1;
            _tick.Active = isTaken;
            _badge.Active = _glow.Active = isReady;
            Percent.Style = percent >= Needs ? Style.NoteText with { Color = Style.Text } : Style.NoteText;
        }

        protected override void OnHovered(bool on)
        {
            base.OnHovered(on);
            _look(on);
        }

        static void PaintGlow(Ink ink, SKSize size) => ink.Glow(size.Width / 2, size.Height / 2, Glow, Style.StarLit.WithAlpha(230));
    }
}
