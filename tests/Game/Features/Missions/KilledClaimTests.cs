using Tarnwick.Game.Features.Achievements;
using Tarnwick.Game.Features.Friend;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Game.Features.Missions;

public sealed class KilledClaimTests : IDisposable
{
    const int Score = 12_500, Talks = 6;

    readonly KeptSaves _saves = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _saves.Dispose();

    [Fact]
    public void Whatever_save_is_the_last_one_claims_and_goods_agree()
    {
        using (var game = new HeadlessGame(new() { DataFolder = _saves.Played }))
        {
            Earn();
            _saves.Begin();
            foreach (var mission in MissionBoard.All.SelectMany(static board => board.Missions)) MissionBoard.Claim(mission);
            foreach (var achievement in AchievementBook.Ins.All) AchievementBook.Ins.Claim(achievement);
            AchievementBook.Choose(AchievementBook.Ins.All[0], HandGear.FirstEx + 2);
            MissionBoard.Repeat.ClaimAll();
            AchievementBook.Ins.ClaimAll();
            for (int talk = 0; talk < Talks; talk++) TalkPay.Give(TalkBook.After(talk)!, AnswerTo(talk));
            foreach (var played in MiniGame.All) played.Finish(Score);
            foreach (var mission in MiniGame.Of("Gallery").Missions) mission.Claim();
            KeptSaves.End();
        }
        Assert.InRange(_saves.Count, 10, 200);
        int[] paid = [.. Enumerable.Range(0, _saves.Count).Select(PaidAt)];
        Assert.Equal(paid.Order(), paid);
        Assert.True(paid.Distinct().Count() > 5);
    }

    static FriendAnswer AnswerTo(int talk) => TalkBook.After(talk)!.Answers[0];

    static void Earn()
    {
        Player.adFree.Value = 2;
        Player.dailyMonsterKill.Value = Player.weeklyMonsterKill.Value = 5000;
        Player.repeatMergeWeapon.Value = 23;
        Player.warriorSealLev.Value = 35;
        Player.playerLevel.Value = 900;
        Player.weaponCount[HandGear.FirstEx].Value = 2;
    }

    /// <summary>The diamonds that this save has, once they agree with all that was claimed by then.</summary>
    int PaidAt(int save)
    {
        using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
        int missions = (Player.dailyMonsterKill.Value == -1 ? 300 : 0) + 300 * Player.dailyAdsMonsterKill.Value
            + (Player.weeklyMonsterKill.Value == -1 ? 3000 : 0) + 3000 * Player.weeklyAdsMonsterKill.Value
            + 10 * ((23 - Player.repeatMergeWeapon.Value) / 5) + 10 * (Player.repeatSealGoal.Value - 10);
        int steps = 10 * Player.achievementRwdCnt[22].Value + 100 * Player.achievementRwdCnt[19].Value;
        int ofGames = 1000 * Player.halfGameQuest[0].Value;
        int ofTalks = Enumerable.Range(0, Player.npcDialogueCnt.Value).Select(AnswerTo).Sum(static answer => answer.Pays.Kind == GoodsType.Diamond ? (int)answer.Pays.Count : 0);
        foreach (var played in MiniGame.All)
        {
            int times = played.IsPaid ? 1 : 0;
            Assert.Equal((500 * times, Score * times, Score * times), ((int)GoodsKind.Of(played.Coins).Amount, played.Best, played.Total));
        }
        Assert.Equal(500 * Player.halfGameQuest[10].Value, Player.characterPickUpTicket.Value);
        int paid = missions + steps + ofGames + ofTalks;
        Assert.Equal((paid, paid), (Player.diamond.Value, Player.accountAllGetDiamond.Value));
        Assert.Equal(Player.achievementRwdCnt[0].Value, Player.weaponCount[HandGear.FirstEx + 2].Value);
        Assert.Equal(Player.dailyMonsterKill.Value == -1 ? 1 : 0, Player.dailyClearCount.Value);
        return Player.diamond.Value;
    }
}
