using Tarnwick.Game.Features.Upgrades;

namespace Tarnwick.Game.Battle;

public class HourOfPlayTests() : StageTest(isNewcomer: true)
{
    [Fact]
    public void A_newcomer_is_paid_grows_and_beats_bosses()
    {
        Open();
        Assert.Equal((1, 1, 1), (Data.fSelCha.Value, Data.equippedCharacter.Value, Data.characterUnlockArr[3].Value));
        for (int minute = 0; minute < 60; minute++)
        {
            long kills = Data.killCount.Value;
            foreach (var upgrade in GoldUpgrade.All) upgrade.Buy(10);
            BossButton.ChallengeBoss();
            Run(60);
            Assert.True(Data.killCount.Value > kills, $"Nothing died in minute {minute}.");
        }
        Assert.InRange(Data.stageClearIndex.Value, 20, 60);
        Assert.InRange(Data.playerLevel.Value, 10, 200);
        Assert.Equal(Data.stageClearIndex.Value, Data.currentStageIndex.Value);
    }

    [Fact]
    public void Who_has_chosen_once_is_never_asked_again()
    {
        Data.fSelCha.Value = 2;
        Data.equippedCharacter.Value = 2;
        Open();
        Assert.Equal((2, 0), (Data.equippedCharacter.Value, Data.characterUnlockArr[1].Value));
        Assert.NotEmpty(Enemies.currentWave);
    }
}
