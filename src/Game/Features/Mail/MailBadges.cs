using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Mail;

/// <summary>Letters that nobody has taken.</summary>
static partial class MailBadges
{
    public static IEnumerable<RedDotCondition> All => [new("Mail", static () => Forced(Saved.mailCount > 0), OnMailChanged)];
}
