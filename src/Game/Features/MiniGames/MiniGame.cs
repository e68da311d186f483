using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>One of the four games that take turns every two weeks, and what the player has reached in it.</summary>
public sealed class MiniGame
{
    /// <summary>For the first game of a day that is played to its end.</summary>
    public const int CoinsOfDay = 500;

    static readonly MiniGame[] Games = GameTable.Open("mini-games.csv").Read(static row => new MiniGame(row));

    readonly NamedAmount _best, _total, _day;

    MiniGame(CsvRow row)
    {
        Name = row.Text("game");
        Coins = row.Enum<GoodsType>("coins");
        (_best, _total, _day) = (new(row, "best"), new(row, "total"), new(row, "day"));
        Window = row.Enum<GameScenePopupIndex>("window");
        MissionWindow = row.Enum<GameScenePopupIndex>("missions");
        (Host, Land) = (row.Int("host"), row.Int("land"));
        Missions = row.Read("claims", claims => MiniGameMission.Of(this, claims));
    }

    /// <summary>In the order of the numbers that the server and the player's values know them by.</summary>
    public static IReadOnlyList<MiniGame> All => Games;

    public static MiniGame Running => Games[Today.Ins.miniTwoWeek is > 0 and < 4 and var number ? number : 0];

    /// <summary>Tells that the next one has taken its turn.</summary>
    public static Watched Turned => DB_PlayerGameData.Ins.miniCurrentEventRotationNum;

    /// <summary>The one that runs, and those that follow it.</summary>
    public static IEnumerable<MiniGame> InTurn
    {
        get
        {
            int[] turns = ZtServerAction.MiniGames;
            int now = Array.IndexOf(turns, Array.IndexOf(Games, Running));
            return Enumerable.Range(now, turns.Length).Select(turn => Games[turns[turn % turns.Length]]);
        }
    }

    /// <summary>How long it is until the next one takes its turn.</summary>
    public static long SecondsLeft => ZtGameSetting.Ins is { i_mini_event_no: not 0 } set
        ? Math.Max(0, (long)ZtTime.Ins.RestUntil(EndOf(set)).TotalSeconds)
        : Today.Ins.SecondsLeft(ResetPeriod.TwoWeeks);

    public string Name { get; }

    /// <summary>Its name as the player reads it, a term.</summary>
    public string Title => $"MiniGame/{Name}";

    public GoodsType Coins { get; }
    /// <summary>The heroine who plays there.</summary>
    public int Host { get; }

    /// <summary>Where she does.</summary>
    public int Land { get; }

    public GameScenePopupIndex Window { get; }
    public GameScenePopupIndex MissionWindow { get; }
    public IReadOnlyList<MiniGameMission> Missions { get; }

    public int Best => (int)_best.Value!.Amount;
    public int Total => (int)_total.Value!.Amount;

    /// <summary>Today's coins have been won.</summary>
    public bool IsPaid => _day.Value!.Amount > 0;

    public Watched[] Changes => [_best.Value!.Changes, _total.Value!.Changes, _day.Value!.Changes];

    public static MiniGame Of(string name) => Array.Find(Games, game => game.Name == name)!;

    /// <summary>Writes down a game that was played to its end, and pays the day's coins.</summary>
    public MiniGameScore Finish(int score)
    {
        var reached = new MiniGameScore(score, Best, IsPaid ? 0 : CoinsOfDay);
        DB_Pref.SaveTogether(() =>
        {
            if (score > Best) _best.Value!.Amount = score;
            _total.Value!.Amount += score;
            if (reached.Coins == 0) return;
            _day.Value!.Amount++;
            new GoodsAmount(Coins, reached.Coins).Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnHalfMiniEventMissionChanged);
        if (reached.Coins == 0) return reached;
        ItemEarnPopup.ShowPopup([new GoodsAmount(Coins, reached.Coins).AsReward]);
        GlobalEventModule.EmitEvent(DataChanged.OnHalfMiniEventChanged);
        return reached;
    }

    static string EndOf(ZtGameSetting set) => Array.IndexOf(Games, Running) switch
    {
        0 => set.s_mini_event_endtime,
        1 => set.s_mini2_event_endtime,
        2 => set.s_mini3_event_endtime,
        _ => set.s_mini4_event_endtime,
    };
}
