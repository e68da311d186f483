using System.Text.Json.Nodes;
using Tarnwick.Server.Chat;
using Tarnwick.Server.Mail;
using Tarnwick.Server.Periods;
using Tarnwick.Server.Rankings;
using Tarnwick.Server.Settings;

namespace Tarnwick.Server.Requests;

/// <summary>The server's regular word to a playing client.</summary>
sealed class Heartbeat(TimeAway away, Mailbox mailbox, ScoreBook scores, PeriodClock clock, ServedSettings settings, ChatRelay chat, Version? newestGame)
{
    public const string Name = "game_main_check_all";

    public JsonArray Answer(Call call)
    {
        int place = scores.StagePlace(call.Account);
        chat.Place(call.Account.No, place);
        var data = Reply.Data(
            ("msr", place),
            ("npt", away.Take(call.Account, call.Number("lastEpoTime"), call.Seconds)),
            ("epoTime", call.Seconds),
            ("nup", Version.TryParse(call.Text("cv"), out var version) && version < newestGame ? 1 : 0));
        settings.AddTo(data, call);
        clock.At(call.Now).AddTo(data);
        return [mailbox.List(call.Account), data];
    }
}
