namespace Tarnwick.Game.UI;

/// <summary>
/// A living figure of any size. Another one, or another size, takes over when its images are there, so that the place
/// is never empty.
/// </summary>
public sealed class LivingFigure : Node
{
    FigureView? _coming;
    float _imagesFor = 1;

    /// <summary>The figure's name.</summary>
    public string Who
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _coming?.Destroy();
            _coming = Add(new FigureView { Key = value, Figure = GamePictures.Figure(value), Active = false });
        }
    } = "";

    public FigureView? Shown { get; private set; }

    public override float Density => base.Density * _imagesFor;

    /// <summary>To be called as long as it shows: it looks whether images have come.</summary>
    /// <param name="size">Units of its parent for one of the figure.</param>
    public void Put(float x, float y, float size)
    {
        (X, Y) = (x, y);
        float density = base.Density * size;
        if (_coming != null && _coming.IsReadyFor(density))
        {
            Shown?.Destroy();
            (Shown, _coming) = (_coming, null);
            Shown.Active = true;
        }
        if (_imagesFor == size || Shown != null && !Shown.IsReadyFor(density)) return;
        Scale = _imagesFor = size;
    }
}
