/*
 * Checks how a summon is paid, saved, announced and repeated. Summon takes the price and books the
 * copies at once, while the cards of Batch wait for Open or OpenAll, which the tests call
 * themselves because the base class puts empty windows in place of the reveals. News of who came
 * is held back until the last card is open or the windows are closed. Once Repeat is on, the next
 * summon follows after a pause in game time, so those tests take turns between OpenAll and
 * Game.Run.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

public sealed class SummonsTests : SummonTest
{
    /// <summary>
    /// Reads the current batch anew at each use, in the order of its cards; there must have been a
    /// summon before.
    /// </summary>
    static int[] Drawn => [.. Summons.Batch!.Cards.Select(static card => card.Index)];

    /// <summary>
    /// The two currencies are never mixed. With 9 tickets and 1000 diamonds, ten draws cost all the
    /// diamonds and leave the tickets alone; with 999 nothing is taken. Where the tickets suffice
    /// they go first and the 5000 diamonds stay.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 10, true, 0, 0)]
    [InlineData(9, 1000, 10, true, 9, 0)]
    [InlineData(9, 999, 10, false, 9, 999)]
    [InlineData(10, 5000, 10, true, 0, 5000)]
    public void Tickets_or_diamonds_pay_for_all_draws(int tickets, int diamonds, int count, bool isPaid, int ticketsLeft, int diamondsLeft)
    {
        (Player.characterSummonTicket.Value, Player.diamond.Value) = (tickets, diamonds);
        Assert.Equal(isPaid, Summons.Summon(SummonKind.Heroines, count));
        Assert.Equal((ticketsLeft, diamondsLeft), (Player.characterSummonTicket.Value, Player.diamond.Value));
        Assert.Equal(diamonds - diamondsLeft, Player.accountAllSpendDiamond.Value);
        // No card has been opened here: copies and the number of summons are booked when the price
        // is paid.
        Assert.Equal(isPaid ? count : 0, Player.characterCount.Sum(static copies => copies.Value));
        Assert.Equal(isPaid ? count : 0, SummonLevel.SummonsOfHeroines);
    }

    [Fact]
    public void A_game_killed_while_cards_lie_there_has_lost_nothing()
    {
        // The first folder is played in; the second receives the save as it was while the cards
        // still lay there, as if the game had been killed then.
        string[] folders = [.. Enumerable.Range(0, 2).Select(static _ => Directory.CreateTempSubdirectory("tarnwick-summons-").FullName)];
        Start(new() { DataFolder = folders[0], PlaysByItself = true });
        Player.characterSummonTicket.Value = 60;
        Summons.Summon(SummonKind.Heroines, 30);
        int[] first = Drawn;
        Game.Step();
        // Without the flush the copy might miss what the store has not written yet.
        DB_Pref.Store.Flush();
        // no card was opened, nothing was closed
        KeptSaves.Copy(folders[0], folders[1]);
        Summons.OpenAll();
        Summons.Summon(SummonKind.Heroines, 30);
        // Drawn by the game that was not killed, to be compared with what the copy draws next.
        int[] second = Drawn;

        Start(new() { DataFolder = folders[1], PlaysByItself = true });
        Assert.Equal((30, 30), (Player.characterCount.Sum(static copies => copies.Value), Player.characterSummonTicket.Value));
        // Heroines whose cards were never turned are nevertheless unlocked and at level 1 after
        // loading.
        Assert.All(first, static index => Assert.Equal((1, 1), (Player.characterUnlockArr[index].Value, Player.characterLevelArr[index].Value)));
        Summons.Summon(SummonKind.Heroines, 30);
        // The same thirty in the same order: the save also settles what comes next, so killing the
        // game cannot change a draw.
        Assert.Equal(second, Drawn);
        // The game must let go of its files before the folders are deleted. The test's own Dispose
        // calls it once more afterwards, so a second call has to do no harm.
        Game.Dispose();
        foreach (string folder in folders) Directory.Delete(folder, true);
    }

    [Fact]
    public void Nobody_hears_what_came_before_the_last_card_is_open()
    {
        List<object> heard = [];
        // Listens to every name of both enums, so that an announcement nobody expected shows up as
        // well.
        foreach (var name in Enum.GetValues<DataChanged>()) GlobalEventModule.AddEvent(name, _ => heard.Add(name));
        foreach (var name in Enum.GetValues<PlayerStat>()) GlobalEventModule.AddEvent(name, _ => heard.Add(name));
        Player.characterSummonTicket.Value = 30;

        Summons.Summon(SummonKind.Heroines, 10);
        // Only the payment is announced; the drawn heroines would be given away by anything more.
        Assert.Equal([DataChanged.OnDiamondChanged, DataChanged.OnGoodsChanged], heard);
        Assert.True(PopupManager.instance.IsHeld);
        // There are tickets for it, but the cards of the first summon are still closed.
        Assert.False(Summons.Summon(SummonKind.Heroines, 10));
        Summons.Laid();
        Assert.False(PopupManager.instance.IsHeld);
        for (int i = 0; i < 9; i++) Summons.Open(i);
        // Opening a card twice must not count as the tenth, so the list still has its two entries
        // on the next line.
        Summons.Open(3);
        Assert.Equal(2, heard.Count);
        Summons.Open(9);
        Assert.Contains(DataChanged.OnCharacterChanged, heard);
        Assert.Single(heard, PlayerStat.OnStatChanged);

        heard.Clear();
        Summons.Summon(SummonKind.Heroines, 10);
        // Closing the windows ends the summon as the last card does: the heroines are announced
        // once and the hold is released, though Laid was never called.
        PopupManager.instance.HidePopupAll();
        Assert.Single(heard, DataChanged.OnCharacterChanged);
        Assert.False(PopupManager.instance.IsHeld);
    }

    [Fact]
    public void A_repeated_summon_goes_on_while_its_tickets_last()
    {
        (Player.characterSummonTicket.Value, Player.diamond.Value) = (35, 100_000);
        Summons.Summon(SummonKind.Heroines, 10);
        Summons.Repeat(true);
        // More rounds than the tickets pay for, so the later ones show that nothing follows once
        // the repeat has ended.
        for (int i = 0; i < 5; i++)
        {
            Summons.OpenAll();
            Game.Run(1.1);
        }
        // 35 tickets pay for three draws of ten. The 5 left cannot pay a fourth, and a repeat does
        // not turn to the diamonds although there are plenty; it switches itself off.
        Assert.Equal((30, 5, 100_000, false), (SummonLevel.SummonsOfHeroines, Player.characterSummonTicket.Value, Player.diamond.Value, Summons.Repeats));
    }

    [Fact]
    public void Once_all_cards_are_seen_the_switch_begins_the_next_draw_if_it_can_be_paid()
    {
        Player.characterSummonTicket.Value = 20;
        Summons.Summon(SummonKind.Heroines, 10);
        Summons.OpenAll();
        Game.Run(3);
        // On, off and on again within the pause must start one draw and not two.
        foreach (bool isOn in new[] { true, false, true }) Summons.Repeat(isOn);
        Game.Run(3);
        // The last tickets are spent, but the switch stays on while the cards of that draw are
        // unopened.
        Assert.Equal((0, true), (Player.characterSummonTicket.Value, Summons.Repeats));
        Summons.OpenAll();
        // All cards are open and no tickets are left, so the switch refuses to stay on.
        Summons.Repeat(true);
        Assert.False(Summons.Repeats);
    }

    [Fact]
    public void Things_follow_each_other_sooner_than_heroines()
    {
        (Player.questGuideNumber.Value, Player.characterSummonTicket.Value, Player.weaponSummonTicket.Value) = (300, 30, 30);
        // After half a second the second weapon draw is paid and 10 of 30 tickets remain, while
        // the heroines, still in their longer pause, have 20 left.
        foreach (var (kind, left) in new[] { (SummonKind.Heroines, 20), (SummonKind.Weapons, 10) })
        {
            Summons.Summon(kind, 10);
            Summons.Repeat(true);
            Summons.OpenAll();
            Game.Run(.5);
            Assert.Equal(left, GoodsKind.Of(kind.Ticket).Amount);
            // Ends the repeat and the open batch, so that the next kind starts afresh.
            PopupManager.instance.HidePopupAll();
        }
    }

    /// <summary>
    /// Three ways to end a repeat during its pause: the switch, closing the windows, and another
    /// heroine taking the pick-up's place. Only the first ten tickets may be gone after each.
    /// </summary>
    [Theory]
    [InlineData("switch")]
    [InlineData("close")]
    [InlineData("heroine")]
    public void Nothing_is_paid_after_a_repeated_summon_was_ended(string how)
    {
        Veteran(31_800);
        Player.characterPickUpTicket.Value = 100;
        Settings.i_pickup_idx[1] = 30;
        Assert.True(Summons.Summon(SummonKind.PickUp1, 10));
        Summons.Repeat(true);
        Summons.OpenAll();
        if (how == "switch") Summons.Repeat(false);
        if (how == "close") PopupManager.instance.HidePopupAll();
        if (how == "heroine") Settings.i_pickup_idx[1] = 31;
        Game.Run(3);
        Assert.Equal(90, Player.characterPickUpTicket.Value);
    }

    [Fact]
    public void What_is_closed_takes_nothing()
    {
        Player.diamond.Value = 1_000_000;
        Settings.i_pickup_idx[1] = 30;
        // A heroine is set for this pick-up, but too few summons were made before; a veteran gets
        // past this.
        Assert.False(Summons.Summon(SummonKind.PickUp1, 10));
        Assert.False(Summons.Summon(SummonKind.Skills, 10));
        Veteran(31_800);
        Assert.False(Summons.Summon(SummonKind.PickUp2, 10));
        Settings.i_pickup_idx[2] = 1000;
        // The chosen pick-up still lacks its choice. Choosing 30 below is what lets the same call
        // succeed.
        Assert.False(Summons.Summon(SummonKind.ChosenPickUp, 10));
        Settings.i_popup_idx[92] = 1;
        Assert.False(Summons.Summon(SummonKind.PickUp1, 10));
        // The purse would have paid for each summon above, so an untouched balance shows that
        // every refusal comes before the payment.
        Assert.Equal(1_000_000, Player.diamond.Value);
        Settings.i_popup_idx[92] = 0;
        Assert.True(SummonKind.ChosenPickUp.Choose(50 - 20));
        Assert.True(Summons.Summon(SummonKind.ChosenPickUp, 10));
    }

    [Fact]
    public void Many_draws_show_one_card_for_each_thing()
    {
        Player.characterSummonTicket.Value = 600;
        Summons.Summon(SummonKind.Heroines, 300);
        // Being equal to its own distinct, descending list proves two things at once: no index
        // appears twice, and the highest comes first.
        Assert.Equal(Drawn.Distinct().OrderDescending(), Drawn);
        // Cards are merged but draws are not lost: the counts still add up to 300.
        Assert.Equal(300, Summons.Batch!.Cards.Sum(static card => card.Count));
        Assert.All(Summons.Batch.Cards, static card => Assert.True(card.IsNew));
        Summons.OpenAll();
        Summons.Summon(SummonKind.Heroines, 300);
        // Some cards must now show a heroine owned since the first summon; the draws may still
        // bring new ones, so not all are asked for.
        Assert.Contains(Summons.Batch.Cards, static card => !card.IsNew);
    }
}
