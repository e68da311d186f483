namespace Tarnwick.Game.UI;

/// <summary>One thing that something brings, in a line: its picture and how many of it. Resting on it tells what it is.</summary>
public sealed class RewardLabel : Row
{
    /// <param name="size">Of the picture; the number follows.</param>
    public RewardLabel(ItemEarnDataContainer reward, float size = 36)
    {
        var look = RewardLook.Of(reward);
        Gap = size * .16f;
        Add(new IconView(look.Icon, size));
        if (look.Count != "") Add(Words.Plain(look.Count, size < 44 ? Style.BodyText : Style.HeadingText).Named("count"));
        Tip = () => GoodsTip.Of(reward);
    }
}
