using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>The road of one pass: signposts with the rewards over their goals, and the leader where the progress is.</summary>
sealed class PassPage : RoundedView
{
    const float Edge = 16;

    readonly LandView _land = new() { Zoom = 1 };
    readonly PassRoad _road = new() { Fills = true };
    readonly PassHead _head = new();
    readonly PassFoot _foot = new();
    readonly Node[] _lanes = [Lane(Icon.Pass, "Passes/Paid"), Lane(Icon.Gift, "Passes/Free")];
    Pass? _pass;

    public PassPage() : base(18)
    {
        Rim = Style.White;
        Add(_land);
        Add(_road);
        foreach (var lane in _lanes) Add(lane);
        Add(_head);
        Add(_foot);
        _road.Scrolled += FollowRoad;
    }

    /// <summary>Another pass is looked at, from its next reward on.</summary>
    public void Enter(Pass pass)
    {
        _pass = pass;
        _land.Index = PassLook.Of(pass).Land;
        _road.Enter(pass);
        Show();
    }

    /// <summary>Some posts on, or back.</summary>
    public void Walk(int way) => _road.Walk(way);

    public void Show()
    {
        _head.Show(_pass!);
        _road.Show();
        _foot.Show(_pass!);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        // widths of their own keep each kill from laying out the whole window again
        _head.Width = _foot.Width = room.Width - 2 * Edge;
        _head.Arrange(Edge, Edge, _head.Width, _head.Height);
        _foot.Arrange(Edge, room.Height - Edge - _foot.Height, _foot.Width, _foot.Height);
        for (int i = 0; i < _lanes.Length; i++) _lanes[i].Arrange(Edge - 4, Signpost.TopOf(i), Signpost.Lane, Signpost.Board);
        _land.Road = (_road.RoadY + Signpost.Feet) / room.Height;
        FollowRoad();
    }

    void FollowRoad() => _land.Walked = _road.Position;

    static Panel Lane(Icon icon, string term) => new(Style.Header)
    {
        Content =
        [
            new Column
            {
                Fills = true,
                Pad = new(6),
                Along = Align.Center,
                Items = Align.Center,
                Gap = 4,
                Content = [new IconView(icon, 52), new Label(Style.BodyLight, Align.Center) { Term = term, Wraps = true }],
            },
        ],
    };
}
