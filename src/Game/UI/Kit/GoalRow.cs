namespace Tarnwick.Game.UI;

/// <summary>A goal: what it is, how far the player has come, what it pays, and the one thing to do with it.</summary>
public sealed class GoalRow : Panel
{
    const float RewardWidth = 104, Paled = .55f;

    readonly Node _picture, _reward;
    readonly Label _name;
    readonly Label _finished = new(Style.NoteText) { Name = "finished", Plain = true, Active = false };
    readonly Gauge _progress = Looks.Gauge(Style.Sky, 14, groove: Style.Groove);

    /// <param name="picture">50 wide: a <see cref="PatchedIcon"/>, a medal.</param>
    /// <param name="name">Its style is the row's matter.</param>
    public GoalRow(Node picture, Label name, GoodsAmount reward, Action claim) : this(picture, name, Written(reward), claim) { }

    public GoalRow(Node picture, Label name, Node reward, Action claim) : base(Style.Card)
    {
        Height = 62;
        (_picture, _name, _reward) = (picture, name, reward);
        Place = new ClaimPlace(claim);
        Add(new Row
        {
            Fills = true,
            Pad = new(8, 5),
            Gap = Style.Gap,
            Content = [picture, new Column { Grow = 1, Gap = 4, Along = Align.Center, Content = [name, _progress, _finished] }, reward, Place],
        });
    }

    public ClaimPlace Place { get; }

    /// <param name="words">How far the player is, where the two numbers don't tell it. They stay when all is taken.</param>
    public void Show(double now, double goal, ClaimState state, string words = "")
    {
        bool isOver = state == ClaimState.Taken;
        Surface = ClaimPlace.CardOf(state);
        Place.Show(state, state != ClaimState.Counting ? "" : words != "" ? words : $"{Words.Amount(now)} / {Words.Amount(goal)}");
        _finished.Text = isOver ? words : "";
        _finished.Active = isOver && words != "";
        _name.Style = isOver ? Style.SoftText : Style.BodyText;
        _picture.Alpha = _reward.Alpha = isOver ? Paled : 1;
        _progress.Active = !isOver;
        _progress.Fill = goal > 0 ? (float)Math.Clamp(now / goal, 0, 1) : 1;
        _progress.Filled = Looks.Bar(state == ClaimState.Counting ? Style.Sky : Style.Honey);
    }

    public static Row Written(GoodsAmount reward, float width = RewardWidth) => new()
    {
        Width = width,
        Gap = Style.Tight,
        Along = Align.End,
        Content = [Words.Plain(Words.Amount(reward.Count), Style.BodyText, Align.End), new IconView(GoodsKind.Of(reward.Kind).Icon, 38)],
    };
}
