using Tarnwick.Art.Hand;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;
using static Tarnwick.Engine.Colors;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Passes;

/// <summary>One goal: both rewards on a pole, what has to be reached below them, and what waits on the road before it.</summary>
sealed class Signpost : Node
{
    public const float Wide = 142, Board = 178, Lane = 92, Feet = 10;
    const float FirstTop = 116, BetweenBoards = 10, PlateWidth = 112, PlateHeight = 42, Pole = 20, AheadSize = 88, ToAhead = 79;

    static readonly Surface
        Reached = new(Style.Honey.Lit(.35f), Style.Honey, 20, Style.White, 3, Shadow: 4),
        Open = new(Style.Plum, Style.PlumDeep, 20, Style.White.WithAlpha(120), 2, Shadow: 4);

    readonly Painting _pole = new(PaintPole) { Width = Pole };
    readonly RewardTile _paid, _free;
    readonly Label _goal = new(Style.BodyLight, Align.Center) { Name = "goal", Plain = true };
    readonly Panel _plate;
    readonly Sprite _ahead = new() { Width = AheadSize, Height = AheadSize };
    Pass? _pass;
    int _row = -1;
    (ClaimState Paid, ClaimState Free, bool IsReached, bool IsAhead)? _shown;

    public Signpost()
    {
        Add(_pole);
        _paid = Add(new RewardTile(() => _pass!.Paid.Claim(_row), isGolden: true) { Name = "paid" });
        _free = Add(new RewardTile(() => _pass!.Free.Claim(_row)) { Name = "free" });
        _plate = Add(new Panel(Open) { Pad = new(6, 0), Content = [_goal] });
        Add(_ahead);
        this.Follows([DataChanged.OnLanguageChanged], Write);
    }

    /// <summary>0 is the board of those who have the pass.</summary>
    public static float TopOf(int board) => FirstTop + board * (Board + BetweenBoards);

    /// <summary>Between the boards and the foot of the page, with room for the goals below it.</summary>
    public static float RoadIn(float height) => (TopOf(2) + height - PassFoot.High) / 2 + 14;

    public void Enter(Pass pass, int row)
    {
        if (_pass == pass && _row == row) return;
        (_pass, _row) = (pass, row);
        Name = $"row{row}";
        _ahead.Picture = PassLook.Of(pass).Ahead(row);
        Write();
    }

    public void Show()
    {
        if (_pass is null) return;
        bool isReached = _pass.Free.Progress(_row) >= _pass.Free.Rows[_row].Goal;
        var now = (_pass.Paid.StateOf(_row), _pass.Free.StateOf(_row), isReached, _row > _pass.Reached);
        if (_shown == now) return;
        if (_shown is { IsReached: false } && isReached) Nod();
        _shown = now;
        Show(_paid, _pass.Paid, isReached);
        Show(_free, _pass.Free, isReached);
        _plate.Surface = isReached ? Reached : Open;
        _ahead.Active = now.Item4;
    }

    protected override void LayOut(SKRect room)
    {
        float road = RoadIn(room.Height);
        _pole.Arrange((room.Width - Pole) / 2, FirstTop - 30, Pole, road - FirstTop + 60);
        _paid.Arrange(0, TopOf(0), room.Width, Board);
        _free.Arrange(0, TopOf(1), room.Width, Board);
        _plate.Arrange((room.Width - PlateWidth) / 2, road + Feet, PlateWidth, PlateHeight);
        _ahead.Arrange(room.Width / 2 - ToAhead - AheadSize / 2, road + Feet - AheadSize, AheadSize, AheadSize);
    }

    void Write()
    {
        if (_pass is null) return;
        _shown = null;
        _goal.Text = _pass.GoalOf(_row);
        Show();
    }

    void Nod() => this.ScaleTo(1.05f, .12f).Then(() => this.ScaleTo(1, .2f));

    void Show(RewardTile tile, RewardTrack track, bool isReached)
    {
        var state = track.StateOf(_row);
        var reward = track.Rows[_row].Rewards[0];
        // an open goal stands on the plate, so that a lock says enough
        bool isEarned = isReached && state == ClaimState.Closed;
        tile.Show(reward, state == ClaimState.Counting ? ClaimState.Closed : state, isEarned ? TD.Text("Passes/Reached") : "", isEarned);
    }

    static void PaintPole(Ink ink, SKSize size) => ink.Shape(FormattableString.Invariant($"M1,0 L{size.Width - 1},0 L{size.Width},{size.Height} L0,{size.Height}Z"), Hex(0xB5713F));
}
