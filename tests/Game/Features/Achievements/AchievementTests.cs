using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Achievements;

public sealed class AchievementTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static AchievementBook Book => AchievementBook.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, 3, "0 / 10", ClaimState.Counting)]
    [InlineData(0, 4, "0 / 14", ClaimState.Counting)]
    [InlineData(5, 90, "0 / 9,099", ClaimState.Counting)]
    [InlineData(5, 91, "9,100 / 9,100", ClaimState.Taken)]
    [InlineData(6, 0, "- / F", ClaimState.Counting)]
    [InlineData(6, 8, "SSS / SSS", ClaimState.Taken)]
    [InlineData(13, 30, "30 / 30", ClaimState.Taken)]
    [InlineData(16, 6, "20B / 20B", ClaimState.Taken)]
    [InlineData(25, 0, "0 / 100", ClaimState.Counting)]
    [InlineData(35, 116, "11,600 / 11,600", ClaimState.Taken)]
    public void Tells_how_far_the_player_is(int number, int claimed, string standing, ClaimState state)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var achievement = Of(number);
        achievement.Claimed.Value = claimed;
        // copies that came as its own reward don't count
        if (number == 0) Player.weaponCount[24].Value = claimed;
        Assert.Equal((standing, state), (achievement.Standing, achievement.State));
    }

    [Fact]
    public void Kills_count_up_to_the_last_goal()
    {
        Of(39).Claimed.Value = 5;
        Player.killCount.Value = 12_345_678;
        Assert.Equal((10_000_000, ClaimState.Ready), (Of(39).Now, Of(39).State));
    }

    [Fact]
    public void Records_end_below_the_last_tenfold_goal()
    {
        Of(16).Claimed.Value = 5;
        Assert.Equal(2_000_000_000, Of(16).Goal);
    }

    [Fact]
    public void Each_click_pays_a_step_and_claim_all_the_rest_of_all()
    {
        Player.playerLevel.Value = 350;
        Player.questGuideNumber.Value = 250;
        Player.accountAllSpendDiamond.Value = 20_000;
        Book.Claim(Of(22));
        Assert.Equal((10, 1), (Player.diamond.Value, Of(22).Claimed.Value));

        GoodsAmount[] due = [.. Book.Due];
        Book.ClaimAll();
        Book.ClaimAll();
        Book.Claim(Of(22));
        Assert.Equal((1030, 1030, 10, 3), (Player.diamond.Value, Player.accountAllGetDiamond.Value, Player.characterSummonTicket.Value, Of(22).Claimed.Value));
        Assert.Equal([new(GoodsType.Diamond, 1020), new(GoodsType.CharacterTicket, 10)], due);
    }

    [Fact]
    public void An_EX_thing_is_chosen_and_asked_for_in_its_window()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        Player.weaponBreakthrough[0].Value = 1;
        Player.weaponCount[24].Value = 1;
        Player.playerLevel.Value = 900;
        (Player.petGrade.Value, Player.petEquip.Value) = (4, 0);
        for (int kind = 13; kind < 45; kind++) Player.achievementRwdCnt[kind].Value = kind / 4;
        _game.Open(GameScenePopupIndex.AchievementPopup);
        Check("list", GameScenePopupIndex.AchievementPopup);
        _game.Find<AchievementPopup>().Find<ScrollView>().Reveal(_game.Find<AchievementRow>("Achievements/Quests"));
        Check("finished", GameScenePopupIndex.AchievementPopup);
        _game.Find<AchievementPopup>().Find<ScrollView>().Reveal(Row());
        _game.Click(Row().Find<Button>("claim"));
        _game.Run(.5);
        _game.Click(_game.Find<Button>("item26"));
        Check("choice", GameScenePopupIndex.AchievementSelectPopup);
        _game.Close(GameScenePopupIndex.AchievementSelectPopup);
        Assert.Equal((0, 0), (Player.weaponCount[26].Value, Of(0).Claimed.Value));

        _game.Click(Row().Find<Button>("claim"));
        _game.Run(.5);
        Assert.False(_game.Find<AchievementSelectPopup>().Find<Button>("main").IsLive);
        _game.Click(_game.Find<Button>("item26"));
        _game.Click(_game.Find<AchievementSelectPopup>().Find<Button>("main"));
        Assert.Equal((1, 1, 1, ClaimState.Counting), (Player.weaponCount[26].Value, Player.weaponLevel[26].Value, Of(0).Claimed.Value, Of(0).State));
        Assert.False(AchievementBook.Choose(Of(0), 26));
    }

    AchievementRow Row() => _game.Find<AchievementRow>("Achievements/ExWeapons");

    void Check(string name, GameScenePopupIndex window)
    {
        foreach (string language in new[] { "ko", "en" })
        {
            _game.Scene.Terms.Language = language;
            Screens.Check(_game, PopupManager.instance.Find(window), $"achievements-{name}-{language}", 1920, 1080);
        }
    }

    static Achievement Of(int number) => Book.All.First(achievement => achievement.Number == number);
}
