using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>How fond the friend is of the player, and the gifts along the way.</summary>
/// <param name="affinity">What she feels now.</param>
/// <param name="gain">What is being added while she looks on.</param>
public sealed class AffinityBar : Panel
{
    public const float BarHeight = 84;
    const float GaugeWidth = 560;

    readonly Func<int> _affinity;
    readonly Func<float> _gain;
    readonly Gauge _gauge = Looks.Gauge(Style.Coral, 24);
    readonly Label _percent = new(Style.HeadingText, Align.End) { Plain = true, Width = 84 };
    readonly Gift[] _gifts;
    int _shown = -1;

    public AffinityBar(Func<int> affinity, Func<float> gain) : base(Style.Bubble)
    {
        (_affinity, _gain) = (affinity, gain);
        Height = BarHeight;
        _gifts = [.. AffinityGift.OfGauge.Select(gift => new Gift(gift, () => gift.EarnReward(affinity())))];
        _gauge.Width = GaugeWidth;
        _gauge.Pin = new(0, .5f);
        Add(new Row
        {
            Pad = new(18, 6),
            Gap = Style.Gap,
            Content = [new IconView(Icon.Heart, 46), new Node { Width = GaugeWidth + Gift.Across / 2, Height = Gift.Across, Content = [_gauge, .. _gifts] }, _percent],
        });
    }

    protected override void OnFrame()
    {
        float fill = AffinityGift.FillAt(_affinity() + _gain());
        _gauge.Fill = fill;
        foreach (var gift in _gifts) gift.Follow(_affinity());
        int percent = (int)MathF.Round(fill * 100);
        if (percent == _shown) return;
        _shown = percent;
        _percent.Text = $"{percent}%";
    }

    sealed class Gift : Button
    {
        public const float Across = 60;

        readonly AffinityGift _gift;
        readonly IconView _icon = new("", 46);
        readonly IconView _check = new(Icon.Check, 30);
        readonly Badge _ready = new();

        public Gift(AffinityGift gift, Action take) : base(Surface.None, take)
        {
            _gift = gift;
            Name = $"gift{gift.Number}";
            Width = Height = Across;
            X = GaugeWidth * AffinityGift.FillAt(gift.After + 1) - Across / 2;
            Add(_icon);
            Add(_check.Pinned(1, 1));
            Add(_ready.Pinned(1, 0));
        }

        public void Follow(int affinity)
        {
            _icon.Picture = _gift.IsTaken ? _gift.EmptyIcon : _gift.Icon;
            _check.Active = _gift.IsTaken;
            _ready.Active = _gift.IsReady(affinity);
        }
    }
}
