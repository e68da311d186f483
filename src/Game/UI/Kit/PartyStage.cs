namespace Tarnwick.Game.UI;

/// <summary>A party on the road of a land. Each figure is a place: a click on it calls somebody there.</summary>
public sealed class PartyStage : Node
{
    const float SecondsBetween = .08f;

    /// <summary>Where the leader and her supporters stand, from the left, how far below the leader, and how large.</summary>
    static readonly (float X, float Nearer, float Size)[] Spots = [(562, 0, .86f), (334, -8, .66f), (788, -8, .66f), (140, -18, .66f), (974, -18, .66f)];

    readonly PartyForming _forming;
    readonly StageView _view;
    readonly PartyPlace[] _places;
    readonly LivingFigure _foe = new() { CastsShadow = true, Active = false };
    readonly float _road;

    /// <param name="road">Units down to the leader's feet.</param>
    /// <param name="share">How much of their usual room and size the five take.</param>
    public PartyStage(PartyForming forming, float road, float share = 1)
    {
        (_forming, _road) = (forming, road);
        _view = Add(new StageView(0, zoom: .72f, rim: Style.White) { Fills = true });
        _view.Air.Add(_foe);
        _places = [.. Spots.Select((spot, place) => new PartyPlace(forming, place, spot.Size * share, share).Placed(spot.X * share, road + spot.Nearer))];
        // the leader stands before all others
        foreach (var place in _places.Reverse()) Add(place);
        this.RefreshedBy(Write);
    }

    /// <summary>Which of the lands.</summary>
    public int Land { set => _view.Land.Index = value; }

    /// <summary>Whom they face stands behind them on the road.</summary>
    public void Face(string who, float x, float size)
    {
        (_foe.Active, _foe.Who, _foe.Zoom) = (true, who, size);
        _foe.Placed(x, _road);
    }

    protected override void LayOut(SKRect room)
    {
        _view.Land.Road = _road / room.Height;
        base.LayOut(room);
    }

    protected override void OnShown() => _forming.Changed += Write;

    protected override void OnHidden() => _forming.Changed -= Write;

    /// <summary>New ones come one after another.</summary>
    void Write()
    {
        float after = 0;
        foreach (var place in _places)
            if (place.Show(after)) after += SecondsBetween;
    }
}
