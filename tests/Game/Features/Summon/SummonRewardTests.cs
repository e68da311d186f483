/*
 * Checks what summons give besides their draws: gifts for pick-up draws, rewards for summon
 * levels, draws for watched ads, heroines bought with points and the one a friend gives. Each test
 * writes balances and counters straight into Player, calls the game's code and compares what it
 * left there. Claims are often run through Select inside an assert, so they happen in the order of
 * the array and each one meets what the claims before it changed.
 */
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

public sealed class SummonRewardTests : SummonTest
{
    [Fact]
    public void A_veteran_draws_for_the_heroine_she_chose_until_she_gets_her_as_a_gift()
    {
        Veteran(31_800);
        Settings.i_pickup_idx[2] = 1007;
        (Player.diamond.Value, Player.vipAcc.Value, Player.heroSoul.Value) = (150_000, 3000, 150);
        var pickUp = SummonKind.ChosenPickUp;
        // The diamonds would pay for 300 draws, yet nothing is drawn before a heroine is chosen;
        // 50 cannot be chosen here, 88 can.
        Assert.False(Summons.Summon(pickUp, 300));
        Assert.False(pickUp.Choose(50));
        Assert.True(pickUp.Choose(88));
        // Five rounds of 300 draws at 100 diamonds each use up exactly 150,000. Row 0 is looked at
        // before each round, so it still counts at 1200 draws. OpenAll has to come before the next
        // round, because a summon is refused while cards lie unopened.
        for (int i = 0; i < 5; i++)
        {
            Assert.Equal(ClaimState.Counting, pickUp.Rewards.StateOf(0));
            Assert.True(Summons.Summon(pickUp, 300));
            Summons.OpenAll();
        }
        Assert.Equal((0, 1500), (Player.diamond.Value, pickUp.Draws.Value));
        // At 1500 draws row 0 pays once, its second claim fails, and row 1 is still out of reach.
        Assert.Equal([true, false, false], new[] { 0, 0, 1 }.Select(pickUp.Rewards.Claim));
        Assert.Equal(100, Player.characterPickUpTicket.Value);

        pickUp.Draws.Value = 6000;
        // The draws above may already have brought copies of 88, so the gift is measured as a
        // difference.
        int before = Player.characterCount[88].Value;
        // the second gift was claimed for somebody else
        (Player.pickupRwdCnt[3].Value, Player.characterUnlockArr[88].Value, Player.characterLevelArr[88].Value) = (2, 0, 0);
        Assert.True(pickUp.Rewards.Claim(3));
        // The gift of two copies also unlocks her and lifts her from level 0 to 1, as a first draw
        // would.
        Assert.Equal((before + 2, 1, 1), (Player.characterCount[88].Value, Player.characterUnlockArr[88].Value, Player.characterLevelArr[88].Value));

        int[] wizards = [.. Player.characterCount.Select(static copies => copies.Value)];
        // One guaranteed summon takes 100 of the 150 souls; the 50 left do not pay for a second.
        Assert.Equal([true, false], new[] { CharacterClass.Wizard, CharacterClass.Wizard }.Select(GuaranteedSummon.Summon));
        Assert.Equal(50, Player.heroSoul.Value);
        // Single throws unless exactly one count rose, so this also proves that the refused summon
        // gave nobody.
        int came = Enumerable.Range(0, wizards.Length).Single(index => Player.characterCount[index].Value > wizards[index]);
        var heroine = CharacterInfoManager.instance.characters[came];
        Assert.Equal((CharacterClass.Wizard, true), (heroine.characterClass, heroine.characterRank >= CharacterRank.SR));
    }

    [Fact]
    public void Levels_of_heroines_pay_in_their_order()
    {
        var rewards = SummonKind.Heroines.Rewards!;
        Veteran(300);
        Assert.Equal([ClaimState.Ready, ClaimState.Counting], new[] { 0, 1 }.Select(rewards.StateOf));
        Veteran(56_800);
        // Row 5 is refused at first although enough was summoned, because the rows before it are
        // unclaimed. After rows 0 to 4 it pays, and then not a second time.
        Assert.Equal([false, true, true, true, true, true, true, false], new[] { 5, 0, 1, 2, 3, 4, 5, 5 }.Select(rewards.Claim));
        Assert.Equal((460, 100, 4, 6), (Player.characterSummonTicket.Value, Player.heroSoul.Value,
            Player.characterCount.Skip(24).Sum(static copies => copies.Value), Player.summonCharacterRewardStep.Value));
    }

    [Fact]
    public void Levels_of_rings_pay_rings_and_the_top_pays_again_and_again()
    {
        var rewards = SummonKind.Rings.Rewards!;
        Player.ringSummonLevel.Value = 2;
        Assert.Equal([true, true, false], new[] { 0, 1, 2 }.Select(rewards.Claim));
        Assert.Equal((4, 1), (Player.ringCount[8].Value, Player.ringLevel[8].Value));
        (Player.ringSummonLevel.Value, Player.ringSummonExp.Value) = (11, 12_000);
        // Level 11 is reached, but rows 2 to 10 have not been claimed yet, so the top row must
        // wait.
        Assert.False(rewards.Claim(11));
        for (int row = 2; row < 11; row++) Assert.True(rewards.Claim(row));
        int best = Best();
        // Each claim of the top row takes 5000 experience: 12,000 falls to 7000, then to 2000,
        // which is too little for a third.
        Assert.Equal([true, true, false], new[] { 11, 11, 11 }.Select(rewards.Claim));
        Assert.Equal((best + 2, 2000, 10), (Best(), Player.ringSummonExp.Value, Player.summonAccessoryRewardStep.Value));

        static int Best() => Player.ringCount.Skip(20).Sum(static copies => copies.Value);
    }

    [Fact]
    public void An_ad_pays_ten_draws_which_show_after_those_that_are_shown()
    {
        ZtAds.Ins.Source = new Watched();
        Player.questGuideNumber.Value = 100;
        Player.characterSummonTicket.Value = 10;
        var ads = SummonKind.Weapons.AdDraws!;
        Summons.Summon(SummonKind.Heroines, 10);
        var heroines = Summons.Batch;
        ads.Watch();
        Game.Run(.1);
        // The ten weapons are already in the save while the heroines' cards still lie there; only
        // showing them waits until those cards are open.
        Assert.Equal((10, 5, false), (Player.weaponCount.Sum(static copies => copies.Value), ads.Left, ads.IsReady));
        Assert.Same(heroines, Summons.Batch);
        Summons.OpenAll();
        Game.Run(1.1);
        Assert.Equal((SummonKind.Weapons, 10), (Summons.Batch!.Kind, Summons.Batch.Count));

        Assert.InRange(ads.SecondsToWait, 290, 300);
        // A clock set back by a day must not stretch the wait: the next ad is ready at once.
        Game.Clock.Pass(TimeSpan.FromDays(-1));
        Assert.True(ads.IsReady);
        // With the wait out of the way, the count alone closes the ads: one watched left 5, six
        // leave none.
        Player.weaponAdsWatchCount.Value = 6;
        Assert.False(ads.IsReady);
    }

    [Fact]
    public void Points_buy_the_heroine_that_is_named()
    {
        // One point short of two purchases at 15,000 each. Heroine 46 is refused although the
        // points suffice, 87 is sold once, and 14,999 cannot buy her again.
        Player.vip.Value = 15_000 + 14_999;
        Assert.Equal([false, true, false], new[] { 46, 87, 87 }.Select(HeroineForPoints.OfMileage.Buy));
        Assert.Equal((14_999, 1, 1), (Player.vip.Value, Player.characterCount[87].Value, Player.mileageBuyCntAcc[0].Value));
    }

    /// <summary>
    /// She comes only with affinity 100 and a gift count of 2. Heroine 15 then takes the lead from
    /// 5 but not from 30; when she does not come, the leader stays.
    /// </summary>
    [Theory]
    [InlineData(5, 100, 2, true, 15)]
    [InlineData(30, 100, 2, true, 30)]
    [InlineData(5, 100, 1, false, 5)]
    [InlineData(5, 98, 2, false, 5)]
    public void A_friend_gives_one_heroine_who_leads_if_nobody_better_does(int leader, int affinity, int gifts, bool comes, int leads)
    {
        Player.npcDialogueCnt.Value = affinity == 100 ? 56 : 54;
        Player.equippedCharacter.Value = leader;
        Player.npcDialogueRewardCnt.Value = gifts;
        Assert.Equal(affinity, Affinity.Now);
        Assert.False(FriendsChoice.Choose(24));
        // 24 was refused above whatever the affinity. Once 15 has come, 16 is refused too, so the
        // choice can be made only once.
        Assert.Equal([comes, false], new[] { 15, 16 }.Select(FriendsChoice.Choose));
        Assert.Equal((comes, leads), (CharacterInfo.IsOwned(15), Player.equippedCharacter.Value));
        if (comes) Assert.Equal((101, 57), (Affinity.Now, Player.npcDialogueCnt.Value));
    }

    /// <summary>
    /// Reports a fully watched ad before Show returns, so no test has to wait for one.
    /// </summary>
    sealed class Watched : AdSource
    {
        public override void Show(Action<bool> closed) => closed(true);
    }
}
