using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>
/// Holds a living figure at a place of the fight. A new figure or size takes over when its images are there, so that
/// nobody is ever missing.
/// </summary>
sealed class FigureStand : Node
{
    FigureView? _shown, _coming;
    float _imagesFor = 1, _size = 1;

    /// <summary>Who stands here: the figure's name.</summary>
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

    public FigureView? Figure => _shown;

    public override float Density => base.Density * _imagesFor;

    /// <summary>Also for who isn't seen yet: her images are painted ahead of need.</summary>
    /// <param name="size">Canvas units a unit of the figure.</param>
    /// <param name="zoom">What its images are made for, if that isn't what the view settles at now.</param>
    public void Put(SKPoint at, Lens lens, float size = 1, float? zoom = null)
    {
        (X, Y, Scale, _size) = (at.X, at.Y, size * lens.Zoom, size * (zoom ?? lens.SettledZoom));
        if (_coming != null && _coming.IsReadyFor(base.Density * _size)) Change();
        if (_imagesFor != _size && (_shown is null || _shown.IsReadyFor(base.Density * _size))) _imagesFor = _size;
    }

    void Change()
    {
        _shown?.Destroy();
        (_shown, _coming) = (_coming, null);
        _shown!.Active = true;
    }
}
