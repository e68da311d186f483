/*
 * Checks the rules of a single team dungeon, the South's: what a sweep pays, what a try costs, who
 * may fight and who may stand in the party. Settle returns the goods it paid, or null if it
 * refused, and Paid makes text of either. For a fight the order is to own heroines, open the
 * stage, form the party and then call Fight, which does nothing if a condition is missing.
 */
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.TeamDungeon;

public sealed class TeamRuleTests : StageTest
{
    /// <summary>
    /// Relies on All being in the order of CharacterTeam.
    /// </summary>
    static DungeonOfTeam South => DungeonOfTeam.All[(int)CharacterTeam.South];

    /// <summary>
    /// Keeps a refusal apart from an empty payment: null gives "nothing", an empty list an empty
    /// text.
    /// </summary>
    static string Paid(List<ItemEarnDataContainer>? goods) => goods is null ? "nothing" : string.Join(' ', goods.Select(static one => $"{one.item}:{one.itemCount}"));

    /// <summary>
    /// Floor 12 pays 110 a run, so three runs pay 330. Three runs with one try already used are
    /// refused as a whole rather than cut to two. Floor 0 has nothing to sweep, and day 3 is closed
    /// to the South while days 2 and 6 are open.
    /// </summary>
    [Theory]
    [InlineData(2, 4, 0, 1, "southGoods:10", 1)]
    [InlineData(2, 5, 0, 1, "southGoods:60", 1)]
    [InlineData(2, 12, 0, 3, "southGoods:330", 3)]
    [InlineData(6, 12, 2, 1, "southGoods:110", 3)]
    [InlineData(2, 12, 1, 3, "nothing", 1)]
    [InlineData(2, 12, 3, 1, "nothing", 3)]
    [InlineData(2, 0, 0, 1, "nothing", 0)]
    [InlineData(3, 12, 0, 1, "nothing", 0)]
    public void A_sweep_pays_the_last_floor_and_only_on_its_day(int day, int floor, int used, int runs, string paid, int usedAfter)
    {
        (Today.Ins.whatDay, Data.southFloor.Value, Data.dailyDungeonClearCount[2].Value) = (day, floor, used);
        Assert.Equal(paid, Paid(South.Settle(runs)));
        Assert.Equal((usedAfter, floor), (Data.dailyDungeonClearCount[2].Value, Data.southFloor.Value));
        int swept = usedAfter - used;
        // Three sweeps count three times for the day and the week, but only once in sevenDailyCnt.
        Assert.Equal((swept, swept, Math.Min(1, swept)), (Data.dailyEnterDailyDungeon.Value, Data.weeklyEnterDailyDungeon.Value, Data.sevenDailyCnt.Value));
        // Three sweeps of floor 12 leave a sum of 15; a refused sweep leaves it at 0.
        Assert.Equal(swept == 0 ? 0 : floor + swept, Data.dailyDungeonClearSumCount[2].Value);
    }

    [Fact]
    public void A_run_under_way_keeps_its_try()
    {
        (Today.Ins.whatDay, Data.southFloor.Value, Data.dailyDungeonClearCount[2].Value) = (2, 7, 1);
        Own(CharacterTeam.South, 5);
        Open();
        South.Party.Form();
        South.Fight();
        Assert.Equal(DungeonType.DAILY_DUNGEON, Enemies.dungeonType);
        Assert.Equal("diamond:500 southGoods:60", Paid(South.Settle(1, 500)));
        // One try of three was used before and the sweep above took the second. The last one is
        // kept for the fight under way, so a further sweep gets null.
        Assert.Null(South.Settle(1));
        Enemies.CompleteStage();
        // Only winning uses the kept try, and it lifts the floor from 7 to 8.
        Assert.Equal((3, 8), (Data.dailyDungeonClearCount[2].Value, Data.southFloor.Value));
    }

    [Fact]
    public void A_lost_run_costs_nothing_and_her_own_party_comes_back()
    {
        (Today.Ins.whatDay, Data.southFloor.Value) = (2, 400);
        Own(CharacterTeam.South, 5);
        Open();
        int leader = Data.equippedCharacter.Value;
        South.Party.Form();
        South.Fight();
        // During the fight the dungeon's party stands in the save in place of her own, which is
        // why it has to come back below.
        Assert.NotEqual(leader, Data.equippedCharacter.Value);
        // Long enough for five heroines to lose on floor 400.
        Run(35);
        Assert.Equal((DungeonType.NORMAL, leader, 3, 400, 0), (Enemies.dungeonType, Data.equippedCharacter.Value, South.RunsLeft, South.Floor, Data.diamond.Value));
    }

    /// <summary>
    /// The second case fights with the last try on day 6. The others fail for one reason each: no
    /// party formed, three tries used, or a day on which the South is closed.
    /// </summary>
    [Theory]
    [InlineData(2, 0, true, true)]
    [InlineData(6, 2, true, true)]
    [InlineData(2, 0, false, false)]
    [InlineData(2, 3, true, false)]
    [InlineData(1, 0, true, false)]
    public void Nobody_fights_without_a_leader_a_try_or_an_open_door(int day, int used, bool hasLeader, bool fights)
    {
        (Today.Ins.whatDay, Data.dailyDungeonClearCount[2].Value) = (day, used);
        Own(CharacterTeam.South, 1);
        Open();
        if (hasLeader) South.Party.Form();
        South.Fight();
        Assert.Equal(fights, Enemies.dungeonType == DungeonType.DAILY_DUNGEON);
    }

    [Fact]
    public void The_newest_five_of_the_team_are_chosen_whatever_their_rank()
    {
        // Newest means the highest index here. The heroines of the East are owned too, so they
        // would show up if the team were not checked.
        int[] team = Own(CharacterTeam.South, 7);
        Own(CharacterTeam.East, 3);
        South.Party.Form();
        Assert.Equal(team.OrderDescending().Take(5), South.Party.Members);
    }

    [Fact]
    public void No_supporter_is_put_above_her_leader_and_nobody_stands_twice()
    {
        var party = South.Party;
        var team = CharacterInfoManager.instance.characters.Where(static she => she.characterTeam == CharacterTeam.South).OrderBy(static she => she.characterRank).ToArray();
        int low = team[0].index, high = team[^1].index, other = team[^2].index;
        // The refusals below depend on this: the lowest of the team must rank below both of the
        // others.
        Assert.True(team[0].characterRank < team[^2].characterRank);
        // Put returns null when it worked and otherwise the key of the message. Place 0 is the
        // leader's.
        Assert.Null(party.Put(low, 0));
        Assert.Equal("New/Party_Popup_Grade2", party.Put(high, 1));
        Assert.Equal("New/Party_Popup_Grade3", party.Put(low, 1));
        Assert.Null(party.Put(high, 0));
        Assert.Null(party.Put(other, 1));
        // She already stands in place 1, so she moves: place 1 is empty again in the final list.
        Assert.Null(party.Put(other, 3));
        // The lowest cannot take the lead while a higher supporter stands in place 3.
        Assert.Equal("New/Party_Popup_Grade", party.Put(low, 0));
        Assert.Null(party.Put(low, 2));
        Assert.Equal([high, -1, low, other, -1], party.Members);
    }

    static int[] Own(CharacterTeam team, int count)
    {
        // Takes the first of the team in the order of the table, and fewer than asked if the team
        // is smaller.
        int[] some = [.. CharacterInfoManager.instance.characters.Where(she => she.characterTeam == team).Take(count).Select(static she => she.index)];
        foreach (int heroine in some) Data.characterUnlockArr[heroine].Value = 1;
        return some;
    }
}
