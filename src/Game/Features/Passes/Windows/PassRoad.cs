using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>The goals as signposts along a road that can be dragged. Only as many stand there as are in view.</summary>
sealed class PassRoad : Scroller
{
    const float First = 190, Pitch = 158, BehindLast = 120;
    const float Gone = 50, Whole = 150, HeroineHeight = 386, LargestZoom = .5f, PetSize = .8f, PetBehind = 108;
    const float SecondsOfWalk = .6f, Wide = 20, Trodden = 12;

    readonly Node _sheet = new() { Fills = true };
    readonly List<Signpost> _posts = [];
    readonly LivingFigure _pet = new(zoom: 0) { CastsShadow = true, Order = 1 }, _she = new(zoom: 0) { CastsShadow = true, Order = 1 };
    Pass? _pass;
    bool _isOpened;

    public PassRoad() : base(across: true)
    {
        Notch = Pitch;
        Add(_sheet);
        _sheet.Add(_pet);
        _sheet.Add(_she);
    }

    /// <summary>How far down the road lies.</summary>
    public float RoadY { get; private set; }

    protected override float ContentLength => First + Pitch * (_pass?.Free.Rows.Count - 1 ?? 0) + BehindLast;

    public void Enter(Pass pass)
    {
        _pass = pass;
        _isOpened = false;
        Relayout();
    }

    public void Walk(int way) => ScrollTo(Position + way * Pitch, ride: true);

    public void Show()
    {
        foreach (var post in _posts) post.Show();
        if (_isOpened) WalkTo(Here);
    }

    protected override void OnShown()
    {
        var player = DB_PlayerGameData.Ins;
        _she.Who = $"{player.equippedCharacter.Value}_idle";
        _pet.Who = WindowPet.PictureOf(player.petGrade.Value, player.petEquip.Value);
    }

    protected override void LayOut(SKRect room)
    {
        _sheet.Arrange(0, 0, room.Width, room.Height);
        RoadY = Signpost.RoadIn(room.Height);
        _she.Zoom = Math.Min(LargestZoom, (RoadY + Signpost.Feet - Signpost.TopOf(2)) / HeroineHeight);
        _pet.Zoom = _she.Zoom * PetSize;
        int needed = (int)MathF.Ceiling(room.Width / Pitch) + 1;
        while (_posts.Count < needed) _posts.Add(_sheet.Add(new Signpost()));
        if (!_isOpened && _pass != null) Open();
        base.LayOut(room);
    }

    protected override void Place()
    {
        _sheet.X = -Position;
        if (_pass is null) return;
        int first = Math.Max(0, (int)((Position - First) / Pitch));
        for (int row = first; row < first + _posts.Count; row++)
        {
            var post = _posts[row % _posts.Count];
            post.Active = row < _pass.Free.Rows.Count;
            if (!post.Active) continue;
            post.Enter(_pass, row);
            // a size of its own keeps what changes in a post from laying out the whole window again
            (post.Width, post.Height) = (Signpost.Wide, Size.Height);
            post.Arrange(XOf(row) - Signpost.Wide / 2, 0, Signpost.Wide, Size.Height);
            // it vanishes under the labels of the two lanes
            post.Alpha = Math.Clamp((XOf(row) - Position - Gone) / (Whole - Gone), 0, 1);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawRect(0, RoadY - Wide / 2, Size.Width, Wide, Pens.Fill(Style.PlumDeep.WithAlpha(170)));
        canvas.DrawRect(0, RoadY - Trodden / 2, Math.Clamp(_she.X - Position, 0, Size.Width), Trodden, Pens.Fill(Style.Honey));
    }

    static float XOf(int row) => First + Pitch * row;

    /// <summary>She stands between two posts, as far as the player has come from one goal to the next; behind the last one in the end.</summary>
    float Here
    {
        get
        {
            int reached = _pass!.Reached;
            return reached == _pass.Free.Rows.Count ? XOf(reached) - Pitch / 2 : XOf(reached - 1) + Pitch * (.2f + .6f * _pass.ShareOf(reached));
        }
    }

    /// <summary>The next reward stands in the middle, and no post half under a label.</summary>
    void Open()
    {
        _isOpened = true;
        ScrollTo(MathF.Round((XOf(_pass!.Next) - Size.Width / 2) / Pitch) * Pitch);
        _she.KillTweens();
        Stand(Here);
    }

    void WalkTo(float x)
    {
        if (Math.Abs(x - _she.X) < 1) return;
        float from = _she.X;
        _she.KillTweens();
        _she.Deed = "walk";
        _she.Change(SecondsOfWalk, Ease.Linear, () => t => Stand(from + (x - from) * t)).Then(Rest);
    }

    void Stand(float x)
    {
        (_she.X, _she.Y) = (x, RoadY + Signpost.Feet);
        (_pet.X, _pet.Y) = (x - PetBehind, RoadY + Signpost.Feet);
        Rest();
    }

    void Rest() => _she.Deed = _pass!.Reached == _pass.Free.Rows.Count ? "cheer" : "idle";
}
