using Tarnwick.Game.Features.Mail;

namespace Tarnwick.Game.Features.Tracks;

/// <summary>What has to be reached, and what that pays.</summary>
public sealed record TrackRow(long Goal, IReadOnlyList<MailGift> Gifts)
{
    /// <param name="gifts">As tables write them: "diamond:500 heroine.15:1".</param>
    public TrackRow(long goal, string gifts) : this(goal, MailGift.ParseAll(gifts)) { }

    /// <summary>What the player is promised. Who will be drawn is still open, so that the rank alone shows.</summary>
    public IReadOnlyList<ItemEarnDataContainer> Rewards => [.. Gifts.Select(static gift => gift.Promised)];
}
