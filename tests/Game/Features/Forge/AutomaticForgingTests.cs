/*
 * Checks the automatic run of the forge: when it starts, what it keeps, what makes it wait, and
 * how it goes on or ends. The constructor gives material, an anvil level and a worn item in the
 * slots, which a run demands. Tests set Forge.Wishes, call StartCreateEquip and let the game run,
 * then read Forge.State, the waiting items and the material left. Items that wait hold the run up
 * until the player wears them or breaks them down.
 */
namespace Tarnwick.Game.Features.Forge;

public sealed class AutomaticForgingTests : ForgeTest
{
    const int Material = 3000;

    public AutomaticForgingTests()
    {
        Player.equipMaterial.Value = Material;
        Player.anvilLevel.Value = 20;
        WearPlainItems();
    }

    /// <summary>
    /// The last message to the player, which tells why the forge refused or ended something.
    /// </summary>
    static string? Toast => UI_Controller.Ins.LastToast;

    [Fact]
    public void It_strikes_until_an_item_has_all_that_is_wished_for_and_keeps_only_that()
    {
        Forge.Wishes.TakeAtOnce(7);
        Forge.Wishes.Grade = 5;
        Forge.Wishes.Wish(1, 13);
        Forge.StartCreateEquip();
        int strikes = 0;
        // Added after the start, so the first strike is not counted. That is why the sum below
        // takes strikes + 1, at seven material each: three counted strikes leave 3,000 - 28 =
        // 2,972.
        Forge.Happened += moment => strikes += moment == ForgeMoment.Struck ? 1 : 0;
        // The limit keeps the test from running for ever if the wished item doesn't come.
        for (int i = 0; i < 3000 && Forge.State == ForgeState.Running; i++) Game.Run(1);
        Assert.True(strikes > 2);
        Assert.All(Waiting, static item => Assert.True(item.Grade.Number >= 5 && item.SubStats.Any(static sub => sub.Kind == 13)));
        Assert.Equal((ForgeState.Waiting, Material - 7 * (strikes + 1)), (Forge.State, Player.equipMaterial.Value));
    }

    [Theory]
    [InlineData(0, "", "", true)]
    [InlineData(9, "4", "4 7 2", true)]
    [InlineData(10, "4", "4 7 2", false)]
    [InlineData(3, "5 5", "5 5 1", true)]
    [InlineData(3, "5 5", "5 3 1", false)]
    [InlineData(3, "1 5 3", "5 3 1", true)]
    [InlineData(3, "1 5 3", "5 3", false)]
    public void Each_wish_takes_a_stat_of_its_own(int grade, string wished, string has, bool isKept)
    {
        var item = Player.createForgeList[0];
        (item.Rare.Value, item.Part.Value) = (9, 0);
        DB_PrefInt[] stats = [item.Sub1Stat, item.Sub2Stat, item.Sub3Stat];
        foreach (var (at, stat) in Read(has).Index()) stats[at].Value = stat;
        Forge.Wishes.Grade = grade;
        foreach (var (at, stat) in Read(wished).Index()) Forge.Wishes.Wish(at, stat);
        Assert.Equal(isKept, Forge.Wishes.AreMetBy(new(item)));
    }

    [Fact]
    public void Of_three_kept_items_one_is_worn_elsewhere_one_becomes_dust_and_the_third_waits_on()
    {
        Player.hammerLevel.Value = 20;
        Forge.Wishes.TakeAtOnce(3);
        Forge.StartCreateEquip();
        Game.Run(3);
        Assert.Equal((ForgeState.Waiting, 3), (Forge.State, Waiting.Length));

        // The other preset is empty, so wearing an item there puts none back among the waiting
        // ones.
        ForgePresets.ChangePreset(1);
        Forge.Chosen = Waiting[1];
        Forge.ReplaceEquip();
        Assert.Single(Worn, static item => item.IsThere);
        // The list has closed up after the first item left, so the same index now means another
        // one.
        Forge.Chosen = Waiting[1];
        Forge.DisassembleEquip();
        AnswerYes();

        var last = Assert.Single(Waiting);
        string name = last.Name;
        // Neither way of forging may strike while an item waits. The material stays at three less
        // than the start and the item is the same.
        for (int i = 0; i < 5; i++)
        {
            Forge.CreateEquip();
            Forge.StartCreateEquip();
            Game.Run(3);
        }
        Assert.Equal((name, Material - 3, ForgeState.Waiting), (Assert.Single(Waiting).Name, Player.equipMaterial.Value, Forge.State));
    }

    [Theory]
    [InlineData(true, false, ForgeState.Running)]
    [InlineData(true, true, ForgeState.Idle)]
    [InlineData(false, false, ForgeState.Idle)]
    public void Only_breaking_the_last_item_down_goes_on_with_the_run(bool breaksDown, bool isStopped, ForgeState then)
    {
        Forge.StartCreateEquip();
        // Forging by hand during a run asks it to stop, though the strike under way still lands.
        if (isStopped) Forge.CreateEquip();
        Game.Run(3);
        var item = Assert.Single(Waiting);
        // A grade of -1 empties the slot, so that no worn item comes back in exchange and keeps
        // the forge waiting.
        if (!breaksDown) RandomEquipManager.WornAt(item.Place).Record.Rare.Value = -1;
        if (breaksDown)
        {
            Forge.DisassembleEquip();
            AnswerYes();
        }
        else Forge.ReplaceEquip();
        Assert.Equal(then, Forge.State);
    }

    [Fact]
    public void Stopped_it_leaves_the_last_strike_to_the_player()
    {
        Forge.Wishes.Grade = ForgeGrade.Myth;
        Forge.Wishes.TakeAtOnce(4);
        Forge.StartCreateEquip();
        Game.Run(4);
        Forge.StopAutomatic();
        // Stopping is only noted at first; the strike that has begun is finished.
        Assert.Equal((ForgeState.Running, true), (Forge.State, Forge.IsStopping));
        Game.Run(3);
        // Two strikes of four were paid. The four items of the last one are kept although they
        // needn't meet the wish, while the first strike left none.
        Assert.Equal((ForgeState.Waiting, 4, Material - 8), (Forge.State, Waiting.Length, Player.equipMaterial.Value));
        Forge.DisassembleAllEquip();
        AnswerYes();
        Assert.Equal((ForgeState.Idle, 0), (Forge.State, Waiting.Length));
    }

    [Fact]
    public void It_tells_why_it_does_not_start_and_ends_without_material()
    {
        Player.hammerLevel.Value = 9;
        Forge.StartCreateEquip();
        Assert.Equal("Unlocks at hammer level 10.", Toast);
        // Lifts the demand for a hammer level, so the next call gets as far as the empty slot.
        Player.forgeAutoCreateNum.Value = 1;
        Player.presetForgeList[0][4].Rare.Value = -1;
        Forge.StartCreateEquip();
        Assert.Equal("Equip all ten slots first.", Toast);
        Assert.False(Forge.Wishes.TakeAtOnce(8));
        Assert.Equal("Unlocks at anvil level 21.", Toast);

        Player.presetForgeList[0][4].Rare.Value = 0;
        Forge.Wishes.Grade = ForgeGrade.Myth;
        Forge.Wishes.TakeAtOnce(7);
        Player.equipMaterial.Value = 15;
        Forge.StartCreateEquip();
        Game.Run(10);
        // 15 pays for two strikes of seven. The 1 left is too little for a third, so the run ends
        // by itself.
        Assert.Equal((ForgeState.Idle, 1, "Not enough orichalcum."), (Forge.State, Player.equipMaterial.Value, Toast));
    }

    /// <summary>
    /// Presses the first button of the question, but only if exactly one box is open. With none or
    /// several it does nothing, and the assertions that follow show whether an answer was needed.
    /// </summary>
    static void AnswerYes()
    {
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        if (boxes.Open is [var question]) boxes.Press(question, question.Buttons[0]);
    }

    /// <summary>
    /// An empty text gives no numbers rather than a parsing error, which the case without wishes
    /// needs.
    /// </summary>
    static IEnumerable<int> Read(string numbers) => numbers.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
}
