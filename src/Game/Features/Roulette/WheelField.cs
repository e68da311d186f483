using Tarnwick.Game.Features.Mail;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>A field of the wheel: what it pays, and its weight among all of them.</summary>
public sealed class WheelField
{
    const int Gold = 101;

    public WheelField(int mail, int count, float weight)
    {
        // a mail counts gold by the hundred million, the wheel one by one
        var gifts = mail == Gold ? [MailGift.Parse("money:n")] : MailKind.Of(mail)?.Gifts ?? [];
        Gifts = [.. gifts.Select(gift => gift with { Amount = gift.Amount ?? count })];
        Weight = weight;
    }

    /// <summary>Nothing where the server names what this game doesn't know.</summary>
    public IReadOnlyList<MailGift> Gifts { get; }

    public float Weight { get; }

    /// <summary>What the field shows.</summary>
    public ItemEarnDataContainer? Prize => Gifts is [var first, ..] ? first.Promised : null;
}
