using System.Globalization;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Chat;

/// <summary>Tells the server of rude lines, a few a day and not one after another.</summary>
public sealed class ChatReports
{
    const string CountKey = "CHAT_REPORT_BAD", DayKey = "CHAT_REPORT_Day";

    float _rest;
    bool _isUnderWay;

    static ZtGameSetting Setting => ZtGameSetting.Ins;

    public static ChatReports Ins => RunningGame.Current.Get<ChatReports>();

    public void Frame(float passed) => _rest = Math.Max(0, _rest - passed);

    /// <summary>Only a report that the server has taken counts.</summary>
    /// <param name="told">Takes the terms that tell how it goes.</param>
    public void Send(ChatLine line, Action<string> told)
    {
        if (Objection(line) is { } objection) told(objection);
        else if (!int.TryParse(line.Id, NumberStyles.None, CultureInfo.InvariantCulture, out int number)) told("Chat/NotReported");
        else
        {
            _isUnderWay = true;
            told("Chat/Reporting");
            ZtServerAction.Ins.chat_report_doing(number, line.Who, line.Words, isTaken => told(End(isTaken)));
        }
    }

    string? Objection(ChatLine line)
    {
        CountDay();
        if (DB_Pref.GetPrefInt(CountKey, 0) > Setting.i_chat_report_day_limit) return "New/Chat_Report_Day";
        if (_rest > 0 || _isUnderWay) return "New/Chat_Report_Time";
        return ChatLine.IsGameMaster(line.Who) ? "New/Chat_Report_GM" : null;
    }

    static void CountDay()
    {
        var date = RunningGame.Current.Get<WallClock>().UtcNow.LocalDateTime;
        int today = date.Year * 10000 + date.Month * 100 + date.Day;
        if (DB_Pref.GetPrefInt(DayKey, 0) >= today) return;
        DB_Pref.SetPrefInt(CountKey, 0);
        DB_Pref.SetPrefInt(DayKey, today);
    }

    string End(bool isTaken)
    {
        _isUnderWay = false;
        if (!isTaken) return "Chat/NotReported";
        DB_Pref.SetPrefInt(CountKey, DB_Pref.GetPrefInt(CountKey, 0) + 1);
        _rest = Setting.i_chat_report_cooltime;
        return "New/Chat_Report_Done";
    }
}
