namespace Tarnwick.Game.UI;

/// <summary>The column of goods that have just come in: the newest on top, older ones smaller and paler.</summary>
public sealed class EarnedGoods : Node
{
    const float LineHeight = 34, ShareOfTheNewer = .9f;

    readonly EarningItemsLayoutGroup _earned = EarningItemsLayoutGroup.instance;
    readonly Line[] _lines;
    readonly Func<bool>? _isCovered;
    int _shown;

    /// <param name="isCovered">Something else stands there now.</param>
    public EarnedGoods(Func<bool>? isCovered = null)
    {
        _isCovered = isCovered;
        Width = 240;
        Height = 140;
        _lines = [.. Enumerable.Range(0, EarningItemsLayoutGroup.Most).Select(_ => Add(new Line()))];
    }

    protected override void OnFrame()
    {
        if (_shown != _earned.Changes) Refill();
        Alpha = _isCovered?.Invoke() == true ? 0 : 1;
        float y = 0, scale = 1;
        foreach (var line in _lines)
        {
            float age = (float)((Scene.Clock.RealTime - line.At) / EarningItemsLayoutGroup.Seconds);
            line.Active = age < 1;
            if (!line.Active) continue;
            (line.Y, line.Alpha, line.Scale) = (y, 1 - Ease.InQuart(age), scale);
            y += LineHeight * scale;
            scale *= ShareOfTheNewer;
        }
    }

    void Refill()
    {
        _shown = _earned.Changes;
        for (int i = 0; i < _earned.Lines.Count; i++) _lines[i].Show(_earned.Lines[i]);
    }

    sealed class Line : Node
    {
        readonly Label _count = new(Style.HeadingLight, Align.End) { Plain = true, Grow = 1 };
        readonly IconView _icon = new("", 32);

        public Line()
        {
            Active = false;
            Width = 240;
            Height = LineHeight;
            Pivot = new(1, 0);
            Add(new Row { Fills = true, Gap = Style.Tight, Content = [_count, _icon] });
        }

        public double At { get; private set; } = double.MinValue;

        public void Show(EarningItemsLayoutGroup.Line earned)
        {
            At = earned.At;
            _icon.Picture = earned.Icon;
            _count.Text = "+" + ToStringWithUnit.GetValueWithUnit(earned.Count, 1);
        }
    }
}
