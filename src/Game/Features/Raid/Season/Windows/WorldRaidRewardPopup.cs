using Tarnwick.Game.Features.Rankings;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Two ladders: what her grade pays today, and what her place in the last season pays once.</summary>
public sealed class WorldRaidRewardPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const float MedalSize = 46;

    static readonly IReadOnlyList<SeasonPrize> Prizes = SeasonReward.Prizes;

    LadderPanel _grades = null!, _places = null!;
    LoadNote _note = null!;

    protected override void OnShown() => SeasonReward.Board?.Open();

    protected override Node Build()
    {
        _grades = new LadderPanel(SeasonColor.Of(RaidBoss.OfSeason), [.. RaidGrade.All.Select(StepOf)], static _ => GradeReward.Claim());
        // the first place is the highest rung
        var rungs = Prizes.Reverse().Select(static (prize, rung) => Step(rung + 1, Places(prize), prize.Goods));
        _places = new LadderPanel(SeasonColor.Of(SeasonReward.Boss), [.. rungs], static _ => SeasonReward.Claim());
        _note = _places.Add(new LoadNote(static () => SeasonReward.Board?.Open()) { Pin = new(.5f, .5f) });
        var (player, boards) = (DB_PlayerGameData.Ins, RaidBoss.Round.Select(static boss => (Watched)RankingBoards.Ins[boss.Board]));
        this.Follows([.. boards, player.worldraidRewardAvail, player.worldraidWeekRwdAvail, DataChanged.OnAttendance, DataChanged.OnLanguageChanged], Write);
        var ladders = new Row { Gap = 14, Items = Align.Stretch, Content = [_grades, _places] };
        return new WindowFrame("Season/Rewards", ladders, Leave, new TimeLeft(static () => Today.Ins.SecondsLeft(ResetPeriod.Day), inTitle: true));
    }

    static LadderStep StepOf(RaidGrade grade) =>
        Step(grade.Number, grade.Letter, GradeReward.Of(grade)) with { Mark = new GradeMedal(MedalSize) { Grade = grade } };

    static LadderStep Step(int rung, string written, IEnumerable<GoodsAmount> goods) => new(rung, written, [.. goods.Select(static amount => amount.AsReward)]);

    /// <summary>"2–3", or "31+" for all that follow.</summary>
    static string Places(SeasonPrize prize)
    {
        int next = Prizes.ToList().IndexOf(prize) + 1;
        if (next == Prizes.Count) return $"{prize.From}+";
        int last = Prizes[next].From - 1;
        return last == prize.From ? $"{last}" : $"{prize.From}–{last}";
    }

    void Write()
    {
        WriteGrades();
        _places.Active = SeasonReward.IsOn && SeasonReward.Boss != null;
        if (_places.Active) WritePlaces(SeasonReward.Boss!, SeasonReward.Board!);
    }

    void WriteGrades()
    {
        int reached = RaidBoss.OfSeason?.Grade?.Number ?? 0, paying = GradeReward.Today?.Number ?? 0;
        _grades.Say("Season/PaysEveryDay", [], GradeReward.Promise, []);
        _grades.Show(reached, paying - 1, GradeReward.IsWaiting ? ClaimState.Ready : ClaimState.Taken);
    }

    void WritePlaces(RaidBoss boss, RankingBoard board)
    {
        // a season has ended while the window was open
        if (board.State == StandingsState.Missing) board.Open();
        bool isTold = SeasonReward.Place != null;
        int place = SeasonReward.Place ?? 0, rung = Prizes.Count - Prizes.ToList().IndexOf(SeasonReward.PrizeOf(place));
        string line = !SeasonReward.WasThere ? "Season/WasNotThere" : place > 0 ? "Season/PlaceWas" : "Season/NoPlace";
        _places.Say("Season/LastSeason", [Scene.Terms[boss.Name]], line, [Words.Whole(place)]);
        bool counts = SeasonReward.WasThere && isTold;
        _places.Show(counts ? rung : 0, counts ? rung - 1 : -1, SeasonReward.IsWaiting ? ClaimState.Ready : ClaimState.Taken);
        _note.Show(board.State, isEmpty: SeasonReward.IsWaiting && !isTold);
    }
}
