using Tarnwick.Art.Packs;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Mail;

/// <summary>Packs are written by colour and size, as in "coral/Crate", and show what is in them.</summary>
static class PackLook
{
    const int GoodsInSight = 4;

    public static bool IsPack(string written) => written.Contains('/');

    /// <param name="written">A pack, or a picture that stays as it is.</param>
    public static string Picture(string written, IEnumerable<MailGift> gifts) =>
        written.Split('/') is [var color, var size] ? PackPictures.Name(Enum.Parse<PackSize>(size), Grounds.Of(color), InSight(gifts)) : written;

    /// <summary>The diamonds that all of them hold come last.</summary>
    static IEnumerable<string> InSight(IEnumerable<MailGift> gifts) => gifts
        .Select(static gift => GoodsKind.OfReward(gift.What)?.Kind).OfType<GoodsKind>()
        .OrderBy(static good => good.Type == GoodsType.Diamond).Select(static good => good.Icon)
        .DefaultIfEmpty("diamond").Take(GoodsInSight);
}
