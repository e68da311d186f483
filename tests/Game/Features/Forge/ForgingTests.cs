/*
 * Follows the forge through its states without any window: idle, revealing, waiting and idle
 * again. CreateEquip spends one material and starts the reveal; once that is over, ReplaceEquip or
 * DisassembleEquip decides about the item. Calls that come in the wrong state are ignored, and the
 * tests tell this from the material, the records and the state. Strike from the base class makes
 * an item and waits out its reveal.
 */
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Forge;

public sealed class ForgingTests : ForgeTest
{
    [Fact]
    public void Ten_strikes_of_a_newcomer_fill_ten_places_and_each_makes_her_stronger()
    {
        Player.equipMaterial.Value = 10;
        PlayerStatManager.instance.InitStat();
        double before = 0;
        for (int i = 1; i <= Places; i++)
        {
            Strike();
            Forge.ReplaceEquip();
            Assert.Equal((ForgeState.Idle, i), (Forge.State, Worn.Count(static item => item.IsThere)));
            double damage = PlayerStatManager.statData[Stat.multiplyDamage];
            Assert.True(damage > before);
            before = damage;
        }
        // The first hammer level takes three items, so ten make level 2 with seven towards the
        // next.
        Assert.Equal((0, 2, 7), (Player.equipMaterial.Value, Hammer.Level, Hammer.Items));

        // No material is left, so this strike must neither start nor count.
        Forge.CreateEquip();
        Assert.Equal((ForgeState.Idle, 10), (Forge.State, Player.allCreateCount.Value));
    }

    [Fact]
    public void The_best_comes_first_then_the_first_place_then_the_latest()
    {
        // Each entry is index, grade and place. Index 2 leads by grade, 4 by its lower place; 6
        // and 0 tie on both, and the higher index goes first.
        foreach (var (at, grade, place) in ((int, int, int)[])[(0, 5, 3), (2, 9, 7), (4, 5, 1), (6, 5, 3)])
            (Player.createForgeList[at].Rare.Value, Player.createForgeList[at].Part.Value) = (grade, place);
        Assert.Equal([2, 4, 6, 0], Waiting.Select(static item => Array.IndexOf(Player.createForgeList, item.Record)));
    }

    [Fact]
    public void Nothing_can_be_decided_before_the_item_is_seen_and_nothing_made_before_it_is_decided()
    {
        Player.equipMaterial.Value = 5;
        Forge.CreateEquip();
        // All three calls fall into the reveal. Material at 4 and not 3 shows that the second
        // strike was refused too.
        Forge.ReplaceEquip();
        Forge.DisassembleEquip();
        Forge.CreateEquip();
        Assert.Equal((ForgeState.Revealing, 4), (Forge.State, Player.equipMaterial.Value));
        // The reveal ends between 2.1 and 2.3 seconds.
        Game.Run(2.1);
        Assert.Equal(ForgeState.Revealing, Forge.State);
        Game.Run(.2);
        Forge.CreateEquip();
        Assert.Equal((ForgeState.Waiting, 4, 1), (Forge.State, Player.equipMaterial.Value, Waiting.Length));

        // the game ends here and begins anew
        Forge.Begin();
        // The stored record alone is enough to bring the forge back to waiting.
        Assert.Equal(ForgeState.Waiting, Forge.State);
    }

    [Fact]
    public void The_quick_look_and_a_paused_fight_leave_the_forge_its_own_time()
    {
        Player.equipMaterial.Value = 5;
        Player.equipAccelNum.Value = 1;
        Game.Scene.Clock.TimeScale = GameClock.Paused;
        Forge.CreateEquip();
        // Enough for the quick look but not for a full reveal, and it passes although the fight's
        // clock stands still.
        Game.Run(1.15);
        Assert.Equal(ForgeState.Waiting, Forge.State);
    }

    [Fact]
    public void Put_on_twice_both_items_are_where_they_were()
    {
        Player.equipMaterial.Value = 5;
        WearPlainItems();
        var item = Strike();
        var worn = RandomEquipManager.WornAt(item.Place);
        // Kept as text because putting on swaps the contents of the two records, which both
        // variables go on reading.
        string made = Describe(item), old = Describe(worn);
        Forge.ReplaceEquip();
        Assert.Equal((old, made, ForgeState.Waiting), (Describe(item), Describe(worn), Forge.State));
        Forge.ReplaceEquip();
        Assert.Equal((made, old), (Describe(item), Describe(worn)));

        static string Describe(ForgeItem item) => $"{item.Name} {item.Level} {string.Join(' ', item.Lines)}";
    }

    [Fact]
    public void Only_what_is_better_than_the_worn_one_is_broken_down_with_a_question()
    {
        Player.equipMaterial.Value = 5;
        // Nothing is worn yet, so any item is better and the dust must wait for the answer.
        int dust = Strike().Grade.Dust;
        Forge.DisassembleEquip();
        var question = Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open);
        Assert.Equal((0, ForgeState.Waiting), (Player.equipDust.Value, Forge.State));
        RunningGame.Current.Get<MessageBoxes>().Press(question, question.Buttons[0]);
        Assert.Equal((dust, dust, ForgeState.Idle), (Player.equipDust.Value, Player.allEquipDustCount.Value, Forge.State));

        WearPlainItems();
        // Now the worn items are stronger, and the dust comes at once.
        foreach (var worn in Worn) worn.Record.MainN.Value = 1000;
        dust += Strike().Grade.Dust;
        Forge.DisassembleEquip();
        Assert.Equal((dust, ForgeState.Idle), (Player.equipDust.Value, Forge.State));
    }
}
