using Tarnwick.Protocol;
using Tarnwick.Server.Mail;
using Tarnwick.Server.Periods;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Saves;

namespace Tarnwick.Server.Accounts;

/// <summary>What a new account begins with.</summary>
sealed class NewcomerGifts(Mailbox mailbox, SaveBook saves, PeriodClock clock)
{
    /// <summary>Diamonds, and heroine tickets twice.</summary>
    static readonly (int Type, long Amount)[] WelcomeMails = [(1201, 1000), (1202, 10), (1203, 30)];

    public void Give(Account account, Call call)
    {
        foreach (var (type, amount) in WelcomeMails) mailbox.Send(account.No, type, amount);

        // the first day is under way already: without these it would turn at the first heartbeat
        var periods = clock.At(call.Now);
        var fields = new JsonFields();
        fields.Set("reDay", periods.Day);
        fields.Set("reWeek1", periods.Week);
        fields.Set("reWeek2", periods.TwoWeeks);
        fields.Set("reMonth", periods.Month);
        saves.Merge(account, 0, fields.All, call.Seconds);
    }
}
