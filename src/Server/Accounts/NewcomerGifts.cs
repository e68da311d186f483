using Tarnwick.Protocol;
using Tarnwick.Server.Mail;
using Tarnwick.Server.Periods;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Saves;

namespace Tarnwick.Server.Accounts;

/// <summary>What a new account begins with.</summary>
sealed class NewcomerGifts(Mailbox mailbox, SaveBook saves, PeriodClock clock)
{
    static readonly int[] WelcomeMails = [1201, 1202, 1203];

    public void Give(Account account, Call call)
    {
        foreach (int type in WelcomeMails) mailbox.Send(account.No, type, 1);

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
