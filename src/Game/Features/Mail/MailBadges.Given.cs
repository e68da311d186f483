using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Mail;

// Kept without a caller: older notes know this name.
static partial class MailBadges
{
    public static RedDotCondition PassRedDot => new("PassRedDot", static () => Lit(Saved.mailCount > 0), OnMailChanged);
}
