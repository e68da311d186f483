namespace Tarnwick.Game.UI;

/// <summary>A party on the road of a land. Each figure is a place: a click on it calls somebody there.</summary>
public sealed class PartyStage : Node
{
    readonly StageView _view;
    readonly float _road;

    /// <param name="road">Units down to the leader's feet.</param>
    public PartyStage(PartyForming forming, float road)
    {
        _road = road;
        _view = Add(new StageView(0, zoom: .72f, rim: Style.White) { Fills = true });
        Add(new PartyLine(forming).Placed(0, road));
    }

    /// <summary>Which of the lands.</summary>
    public int Land { set => _view.Land.Index = value; }

    protected override void LayOut(SKRect room)
    {
        _view.Land.Road = _road / room.Height;
        base.LayOut(room);
    }
}
