namespace Tarnwick.Game.UI;

/// <summary>A place in one of the lands, with those who stand on its road. What else is put on it lies before them.</summary>
public sealed class StageView : Node
{
    readonly View _view;

    /// <param name="road">How far down the road lies, as a share of the height.</param>
    /// <param name="zoom">The size of the land; 1 is that of the fight.</param>
    public StageView(int land, float road = .8f, float zoom = .85f, float corners = 18)
    {
        _view = Add(new View(road, corners) { Fills = true });
        Land = _view.Add(new LandView { Index = land, Zoom = zoom });
    }

    public LandView Land { get; }

    /// <summary>Somebody comes to stand there.</summary>
    /// <param name="across">Where, as a share of the width.</param>
    /// <param name="nearer">Units below the middle of the road.</param>
    public LivingFigure Stand(string who, float across, float zoom = .7f, float nearer = 0, string deed = "idle", bool mirrored = false) =>
        _view.Put(new LivingFigure(who, zoom) { Deed = deed, Mirrored = mirrored, CastsShadow = true }, across, nearer);

    sealed class View(float road, float corners) : Node
    {
        readonly List<(LivingFigure Who, float Across, float Nearer)> _standing = [];

        public LivingFigure Put(LivingFigure who, float across, float nearer)
        {
            _standing.Add((who, across, nearer));
            return Add(who);
        }

        protected override void LayOut(SKRect room)
        {
            base.LayOut(room);
            float middle = room.Height * road;
            ((LandView)Kids[0]).Road = middle;
            foreach (var (who, across, nearer) in _standing) (who.X, who.Y) = (room.Width * across, middle + nearer);
        }

        protected override void DrawKids(SKCanvas canvas)
        {
            canvas.Save();
            using var shape = new SKRoundRect(Bounds, corners);
            canvas.ClipRoundRect(shape, antialias: true);
            base.DrawKids(canvas);
            canvas.Restore();
        }
    }
}
