namespace Tarnwick.Game.UI;

/// <summary>A place in one of the lands, with those who stand on its road. What else is put on it lies before them.</summary>
public sealed class StageView : Node
{
    readonly RoundedView _view;
    readonly float _road;

    /// <param name="road">How far down the middle of the road lies, as a share of the height.</param>
    /// <param name="zoom">The size of the land; 1 is that of the fight.</param>
    /// <param name="rim">Of the whole view.</param>
    public StageView(int land, float road = .8f, float zoom = .85f, float corners = 18, SKColor? rim = null)
    {
        _road = road;
        _view = Add(new RoundedView(corners) { Fills = true, Rim = rim });
        Land = _view.Add(new LandView { Index = land, Zoom = zoom, Road = road, Keeps = true });
        Air = _view.Add(new Node { Fills = true });
    }

    /// <summary>For another land or hour.</summary>
    public LandView Land { get; }

    /// <summary>For what moves behind those who stand here.</summary>
    public Node Air { get; }

    /// <summary>Somebody comes to stand there, before those who came earlier.</summary>
    /// <param name="across">Where, as a share of the width.</param>
    /// <param name="nearer">Units below the middle of the road.</param>
    public LivingFigure Stand(string who, float across, float zoom = .7f, float nearer = 0, string deed = "idle", bool mirrored = false) =>
        _view.Add(new LivingFigure(who, zoom) { Deed = deed, Mirrored = mirrored, CastsShadow = true, Pin = new(across, _road, 0, nearer) });
}
