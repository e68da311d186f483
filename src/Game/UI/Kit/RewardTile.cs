namespace Tarnwick.Game.UI;

/// <summary>A reward on a card of its own: its picture, how much of it, and the place where it is claimed.</summary>
public sealed class RewardTile : Panel
{
    const float Paled = .55f;

    readonly bool _isLow, _isGolden;
    readonly Panel _ground = new(Surface.None) { Grow = 1 };
    readonly IconView _picture = new("", 0);
    readonly Label _count;
    ItemEarnDataContainer? _reward;

    /// <param name="isLow">Where there is little height: picture and number stand side by side.</param>
    /// <param name="isGolden">For what isn't free, and for the last and best.</param>
    public RewardTile(Action claim, bool isLow = false, bool isGolden = false) : base(Style.Card)
    {
        (_isLow, _isGolden) = (isLow, isGolden);
        (Width, Height) = (140, isLow ? 108 : 178);
        _picture.Width = _picture.Height = isLow ? 46 : 84;
        _count = new Label(isLow ? Style.BodyText : Style.HeadingLight, Align.End) { Name = "count", Plain = true };
        Place = new ClaimPlace(claim) { Width = float.NaN, Height = isLow ? 38 : 42 };
        if (isLow) _ground.Add(new Row { Pin = new(.5f, .5f), Gap = Style.Tight, Content = [_picture, _count] });
        else
        {
            _ground.Add(_picture.Pinned(.5f, .42f));
            _ground.Add(_count.Pinned(1, 1, -7, 0));
        }
        Place.Landed += () => GoodsPill.Collect(_picture, _reward!);
        Add(new Column { Fills = true, Pad = new(6), Gap = Style.Tight, Content = [_ground, Place] });
    }

    public ClaimPlace Place { get; }

    /// <summary>For tiles that are larger than usual.</summary>
    public float PictureSize { init => _picture.Width = _picture.Height = value; }

    /// <param name="words">How far the player is while it counts; what opens it while it is closed.</param>
    /// <param name="isEarned">Its goal is reached, though it is still closed.</param>
    public void Show(ItemEarnDataContainer reward, ClaimState state, string words = "", bool isEarned = false)
    {
        _reward = reward;
        Tip = () => GoodsTip.Of(reward);
        var look = RewardLook.Of(reward);
        bool isNear = isEarned || state is ClaimState.Ready or ClaimState.Again;
        _picture.Picture = look.Icon;
        _count.Text = look.Count;
        _ground.Alpha = state == ClaimState.Taken ? Paled : 1;
        _ground.Surface = _isLow ? Surface.None : Style.Patch(isNear || state == ClaimState.Taken ? look.Ground : Style.PaperLine);
        _picture.Alpha = isNear || _isLow ? 1 : Paled;
        Surface = _isGolden && state != ClaimState.Taken ? Style.ChosenCard : ClaimPlace.CardOf(state);
        Place.Show(state, words);
    }
}
