using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Mail;

/// <summary>How a letter shows in the list, in the language of the moment.</summary>
/// <param name="Ground">The colour of its stamp.</param>
/// <param name="Count">Nothing on a plain letter, which doesn't tell what is in it.</param>
public sealed record LetterLook(string Title, string Picture, SKColor Ground, string Count)
{
    const double WrittenOut = 10_000_000;

    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    public static LetterLook Of(Letter letter)
    {
        var kind = MailKind.Of(letter.Type);
        var reward = kind is null ? null : FirstOf(kind.Gifts[0], letter.Count);
        var look = reward is null ? null : RewardLook.Of(reward);
        string title = TitleOf(letter, kind, look);
        if (kind is null or { Picture: "letter" }) return new(title, IconPictures.Name(Icon.Mail), Style.Sky, "");
        if (PackLook.IsPack(kind.Picture)) return new(title, PackLook.Picture(kind.Picture, kind.Gifts), Style.Honey, Write(letter.Count));
        return new(title, kind.Picture == "" ? look!.Icon : kind.Picture, look?.Ground ?? Style.Violet, Write(CountOf(letter, reward)));
    }

    static ItemEarnDataContainer? FirstOf(MailGift gift, long count) =>
        gift.What == "growingDiamonds" ? new("diamond", GrowingDiamonds.Waiting) : gift.AsReward(count);

    static string TitleOf(Letter letter, MailKind? kind, RewardLook? look) => kind?.Title switch
    {
        null or "message" when letter.Message != "" => letter.Message,
        null or "message" or "" => Terms[look?.Name ?? "Hud/Mail"],
        _ => kind.Name,
    };

    static double CountOf(Letter letter, ItemEarnDataContainer? reward) =>
        reward is null ? letter.Count : GoodsAmount.Of(reward)?.Count ?? reward.itemCount;

    static string Write(double count) => count < WrittenOut ? Words.Amount(count) : ToStringWithUnit.GetValueWithUnit(count, 0);
}
