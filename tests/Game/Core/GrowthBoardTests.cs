/*
 * Checks the growth boards and the daily sweeps of the worlds they belong to. A board rises by
 * LevelUp, paid in its material, and LightStar, paid from its purse, and levels stop until the
 * star that is due has been lit. Lit stars hold values that Reroll draws anew unless their places
 * are locked. The constructor opens the worlds and fills materials and purses, so a test that
 * needs a shortage has to take the wealth away again.
 */
namespace Tarnwick.Game.Core;

public sealed class GrowthBoardTests : CoreTest
{
    const int Fortune = 1_000_000;
    const decimal Purse = 900_000_000_000;

    public GrowthBoardTests()
    {
        // Far enough for each board used here; at 1199 the Slate is still shut.
        Data.stageClearIndex.Value = 1400;
        foreach (var growth in WorldGrowth.All) GoodsKind.Of(growth.Material).Add(Fortune);
        // These are the two purses that boards spend from. The amount is a decimal to compare with
        // GoodsKind amounts, and fits a long.
        Data.heroCoin.Value = Data.enchantStone.Value = (long)Purse;
    }

    [Theory]
    [InlineData("Tree", 160_970, 46_000_000)]
    [InlineData("Purification", 344_411, 46_000_000_000)]
    [InlineData("FightingSoul", 431_153, 55_000_000_000)]
    [InlineData("Slate", 431_153, 55_000_000_000)]
    public void A_climb_to_the_last_star_costs_what_the_table_says(string name, int material, decimal stars)
    {
        var board = Board(name);
        // Stops when neither a star nor a level can be had; the limit of 2000 only keeps a board
        // that never fills up from hanging the test.
        for (int step = 0; step < 2000 && (board.LightStar() || board.LevelUp()); step++) { }
        Assert.Equal((1000, board.Places.Count(), true), (board.Level, board.Lit, board.IsFull));
        // The Tree, for example, must leave 1,000,000 - 160,970 = 839,030 of its material.
        Assert.Equal((Fortune - material, Purse - stars), (GoodsKind.Of(board.Material).Amount, GoodsKind.Of(board.Purse).Amount));
        Assert.False(board.LevelUp() || board.LightStar());
    }

    [Fact]
    public void Levels_wait_for_a_star_that_is_lit_and_paid_once()
    {
        var board = WorldGrowth.Tree;
        while (board.LevelUp()) { }
        Assert.Equal((100, 0), (board.Level, board.Lit));
        // One short of two million: the star costs 1,000,000 and leaves 999,999, and the second
        // call must take nothing more.
        Data.enchantStone.Value = 1_999_999;
        Assert.True(board.LightStar());
        Assert.False(board.LightStar());
        Assert.Equal((999_999, 10f, true), (Data.enchantStone.Value, board[0].Value, board.LevelUp()));
    }

    [Fact]
    public void A_star_that_was_passed_can_still_be_lit()
    {
        // Puts the level beyond 100 with no star lit, a state that climbing can't reach. The star
        // missed at 100 has to be lit before the level moves on.
        Data.treeGrowthLev.Value = 150;
        Assert.False(WorldGrowth.Tree.LevelUp());
        Assert.True(WorldGrowth.Tree.LightStar() && WorldGrowth.Tree.LevelUp());
    }

    [Fact]
    public void The_first_level_of_the_fighting_soul_is_free()
    {
        // Takes away what the constructor gave, so the first level can only succeed by being free,
        // and the second fails for want of material.
        Data.fightMoney.Value = 0;
        Assert.True(WorldGrowth.FightingSoul.LevelUp());
        Assert.Equal((1, 0), (Data.fightLevel.Value, Data.fightMoney.Value));
        Assert.False(WorldGrowth.FightingSoul.LevelUp());
    }

    [Fact]
    public void What_its_world_hasnt_opened_stays_as_it_is()
    {
        Data.stageClearIndex.Value = 1199;
        Assert.False(WorldGrowth.Slate.LevelUp());
        Assert.True(WorldGrowth.FightingSoul.LevelUp());
    }

    [Fact]
    public void Kept_values_make_rolls_dearer_and_change_no_luck()
    {
        var board = Grown("FightingSoul", stars: 10);
        long before = Data.heroCoin.Value;
        Assert.True(board.Reroll());
        float[] free = [.. board.Places.Select(static place => place.Value)];
        // Without a lock a roll costs 10,000,000.
        Assert.Equal((10_000_000, 1), (before - Data.heroCoin.Value, Data.fightReCnt.Value));

        // Takes the seed back to where the first roll began, so the second one draws the same row
        // and can be compared value by value.
        Data.fightSeedCount.Value = 0;
        board.TurnLock(3);
        Data.fightSlotStats[3].Value = 5;
        before = Data.heroCoin.Value;
        Assert.True(board.Reroll());
        // One locked place doubles the price, and the 5 written into it survives.
        Assert.Equal((20_000_000, 5f), (before - Data.heroCoin.Value, board[3].Value));
        // Only the locked place may differ. The others match the first roll because a locked place
        // still uses up its draw; skipping it would shift the values behind it.
        free[3] = 5;
        Assert.Equal(free, board.Places.Select(static place => place.Value));
    }

    [Fact]
    public void Without_a_value_to_roll_nothing_is_paid()
    {
        var board = Grown("Slate", stars: 2);
        foreach (var place in board.Places) board.TurnLock(place.Number);
        long before = Data.enchantStone.Value;
        // The tuple is built from left to right, so the stones are read after the roll was
        // refused.
        Assert.Equal((false, before), (board.Reroll(), Data.enchantStone.Value));
        board.TurnLock(0);
        Assert.True(board.Reroll());
        // With two stars lit, a roll must not open places further on.
        Assert.False(board[5].IsOpen);
    }

    [Theory]
    [InlineData(8, false)]
    [InlineData(9, true)]
    public void The_tree_rolls_once_it_is_whole(int stars, bool rolls) => Assert.Equal(rolls, Grown("Tree", stars).Reroll());

    [Fact]
    public void Purification_holds_its_first_values_until_it_is_whole()
    {
        // With eight stars a foreign value of 200 is put back to the first value, 10, by
        // KeepFresh; from the ninth star on it stays.
        var board = Grown("Purification", stars: 8);
        Data.puriSlotStats[2].Value = 200;
        board.KeepFresh();
        Assert.Equal(10, board[2].Value);
        // Goes on from the eight stars already lit, so only the ninth is added, and board sees it
        // too.
        Grown("Purification", stars: 9);
        Data.puriSlotStats[2].Value = 200;
        board.KeepFresh();
        Assert.Equal(200, board[2].Value);
    }

    [Fact]
    public void Rolls_follow_their_odds()
    {
        var board = Grown("Purification", stars: 9);
        int[] grades = new int[6];
        for (int i = 0; i < 3000; i++)
        {
            Assert.True(board.Reroll());
            foreach (var place in board.Places) grades[place.Grade]++;
        }
        float[] percent = [40.6f, 28.5f, 18.6f, 9.9f, 2.3f, .1f];
        // 3000 rolls of 9 places give 27,000 grades, so a count divided by 270 is a percentage. It
        // may be off by a tenth of its share plus 0.1: 40.6 allows 36.44 to 44.76, while the
        // rarest grade may also be missing.
        for (int grade = 0; grade < grades.Length; grade++) Assert.InRange(grades[grade] / 270f, percent[grade] * .9f - .1f, percent[grade] * 1.1f + .1f);
    }

    /// <summary>
    /// The 2.5 in place 3 is a treasure at SR but not at UR, and the 2 and 3 before it are passed
    /// over. No place means that nothing is at risk.
    /// </summary>
    [Theory]
    [InlineData("1.9 2 3 2.5", GrowthBoard.SR, 3)]
    [InlineData("1.9 2 3 5", GrowthBoard.SR, 3)]
    [InlineData("5 2 3 2.5", GrowthBoard.UR, 0)]
    [InlineData("0.5 2 3 2.5", GrowthBoard.UR, null)]
    [InlineData("0.5 1.9 1.5 1", GrowthBoard.SR, null)]
    public void She_hears_which_treasure_the_next_roll_would_take(string values, int grade, int? place)
    {
        var board = Grown("FightingSoul", stars: 4);
        float[] held = [.. values.Split(' ').Select(static value => float.Parse(value, System.Globalization.CultureInfo.InvariantCulture))];
        for (int i = 0; i < held.Length; i++) Data.fightSlotStats[i].Value = held[i];
        Assert.Equal(place, board.AtRisk(grade)?.Number);
        if (place is { } lost) board.TurnLock(lost);
        // A locked place must not be named again. Where none was at risk, -1 is compared with
        // null, which always differs.
        Assert.NotEqual(place ?? -1, board.AtRisk(grade)?.Number);
    }

    /// <summary>
    /// At level 300 a day holds 11,520: after 11,000 the sweep brings 520, and after 11,520
    /// nothing. Level 299 is too low to sweep, and at 1000 other goods come instead.
    /// </summary>
    [Theory]
    [InlineData("Purification", 300, 11000, "PuriSoul", 520)]
    [InlineData("Purification", 299, 11000, null, 0)]
    [InlineData("Purification", 300, 11520, null, 0)]
    [InlineData("Purification", 1000, 0, "MineKey", 1)]
    [InlineData("FightingSoul", 1000, 0, "LandOfTrialsKey", 1)]
    [InlineData("Orbs", 1000, 5, "EquipDust", 300)]
    public void A_sweep_brings_the_rest_of_the_day(string name, int level, int today, string? goods, int count)
    {
        Prepare(name, level, today);
        var growth = WorldGrowth.All.First(growth => growth.Name == name);
        // Read before the sweep, because the constructor may already have filled this kind.
        decimal owned = goods is null ? 0 : GoodsKind.Of(Enum.Parse<GoodsType>(goods)).Amount;
        var brought = growth.Sweep();
        Assert.Equal((goods, count), (brought?.Kind.ToString(), (int)(brought?.Count ?? 0)));
        if (brought is { } got) Assert.Equal(owned + count, GoodsKind.Of(got.Kind).Amount);
        Assert.Null(growth.Sweep());
    }

    [Fact]
    public void All_are_swept_at_once_and_again_the_next_day()
    {
        Prepare("Tree", 1000, 0);
        Prepare("Slate", 400, 400);
        Prepare("Orbs", 200, 0);
        // The Slate brings 14,000 on top of the 400 gained today, and the Orbs at level 200 bring
        // nothing.
        Assert.Equal([new(GoodsType.MineKey, 1), new(GoodsType.SlateStone, 14000)], WorldGrowth.SweepAll());
        Assert.Empty(WorldGrowth.SweepAll());
        // Clearing what was gained today stands for the turn of the day.
        Data.treeStoneLimit.Value = Data.slateStoneLimit.Value = 0;
        Assert.Equal(2, WorldGrowth.SweepAll().Count);
    }

    [Fact]
    public void The_fighting_soul_is_switched_on_at_level_0_and_off_again()
    {
        FightingSoulSwitch.Turn();
        Assert.Equal((true, 0), (FightingSoulSwitch.IsOn, Data.fightLevel.Value));
        FightingSoulSwitch.Turn();
        Assert.False(FightingSoulSwitch.IsOn);
    }

    static GrowthBoard Board(string name) => WorldGrowth.Boards.First(board => board.Name == name);

    static GrowthBoard Grown(string name, int stars)
    {
        var board = Board(name);
        // Tries the star first and rises a level only when it is refused. The assertion ends the
        // loop when neither works, for example when the material runs out.
        while (board.Lit < stars)
            if (!board.LightStar()) Assert.True(board.LevelUp());
        return board;
    }

    static void Prepare(string name, int level, int today)
    {
        // Any name not listed is taken for the Orbs, so a misspelt one goes unnoticed here.
        var (reached, gained, sweep) = name switch
        {
            "Tree" => (Data.treeGrowthLev, Data.treeStoneLimit, Data.treeChapterSweep),
            "Purification" => (Data.puriGrowthLev, Data.puriSoulLimit, Data.puriChapterSweep),
            "FightingSoul" => (Data.fightLevel, Data.fightSoulLimit, Data.fightChapterSweep),
            "Slate" => (Data.slateGrowthLev, Data.slateStoneLimit, Data.slateChapterSweep),
            _ => (Data.orbGrowthLev, Data.orbSoulLimit, Data.orbChapterSweep),
        };
        (reached.Value, gained.Value, sweep.Value) = (level, today, 1);
    }
}
