/*
 * Rolls items into the first record of the forge's list and checks their grade, level, place,
 * draws and wording. ForgeRoll.Fill reads the anvil, the hammer, the number of items made and the
 * seed from the player data, so each test sets those first and then reads the record through a
 * ForgeItem.
 */
namespace Tarnwick.Game.Features.Forge;

public sealed class ForgeRollTests : ForgeTest
{
    static ForgeRecord Item => Player.createForgeList[0];

    [Fact]
    public void Many_items_keep_to_their_grades_levels_and_ranges_and_use_as_many_draws_as_ever()
    {
        Player.anvilLevel.Value = Anvil.MaxLevel;
        Player.hammerLevel.Value = 60;
        // From the twentieth item on, the place is no longer steered towards empty ones.
        Player.allCreateCount.Value = 20;
        int[] made = new int[12];
        for (int i = 0; i < 20_000; i++)
        {
            Player.forgeSeedCount.Value = i % 900;
            Player.forgeSeedValue.Value = i;
            ForgeRoll.Fill(Item);
            var item = new ForgeItem(Item);
            int grade = item.Grade.Number;
            made[grade]++;
            Assert.InRange(item.Level, 60, 63);
            Assert.Equal(grade switch { < 3 => 0, < 6 => 1, < 9 => 2, _ => 3 }, item.SubStats.Count());
            Assert.Equal(grade >= 10, item.Set != null);
            // Each item takes three draws, two more per sub stat and one for a set: grade 11 with
            // three sub stats uses 3 + 6 + 1 = 10.
            Assert.Equal(i % 900 + 3 + 2 * item.SubStats.Count() + (grade >= 10 ? 1 : 0), Player.forgeSeedCount.Value);
        }
        // Dividing by 200 turns a count out of 20,000 into percent. The extra .1 leaves room for
        // grades too rare to keep within a tenth of their chance.
        for (int grade = 0; grade < made.Length; grade++) Assert.InRange(made[grade] / 200.0, Anvil.ChancesAt(30)[grade] * .9 - .1, Anvil.ChancesAt(30)[grade] * 1.1 + .1);
    }

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(1, 79999, 0)]
    [InlineData(1, 80000, 1)]
    [InlineData(1, 99999, 2)]
    [InlineData(1, 100000, 2)]
    [InlineData(4, 99990, 5)]
    [InlineData(30, 0, 3)]
    [InlineData(30, 99959, 10)]
    [InlineData(30, 99960, 11)]
    [InlineData(30, 100000, 11)]
    public void A_draw_means_a_grade_that_the_anvil_can_make(int anvil, int draw, int grade)
    {
        Player.anvilLevel.Value = anvil;
        Assert.Equal(grade, Anvil.GradeOf(draw));
    }

    [Fact]
    public void The_first_twenty_items_are_for_places_still_empty_in_the_first_preset()
    {
        WearPlainItems();
        // Places 3 and 7 are empty and 7 is filled first. Preset 1 is the current one, which shows
        // that only the first preset counts.
        Player.presetForgeList[0][3].Rare.Value = Player.presetForgeList[0][7].Rare.Value = -1;
        Player.nowForgePresetNum.Value = 1;
        var places = new HashSet<int>();
        for (int count = 0; count < 60; count++)
        {
            Player.allCreateCount.Value = count;
            ForgeRoll.Fill(Item);
            if (count < 20) Assert.Equal(7, Item.Part.Value);
            else places.Add(Item.Part.Value);
        }
        Assert.True(places.Count > 7);
    }

    [Fact]
    public void An_item_reads_as_a_player_sees_it()
    {
        (Item.Rare.Value, Item.Part.Value, Item.Set.Value, Item.Lev.Value) = (11, 1, 0, 100);
        (Item.MainN.Value, Item.PartN.Value) = (1000.5f, 25.1234f);
        (Item.Sub1Stat.Value, Item.Sub1StatN.Value) = (4, .1999f);
        (Item.Sub2Stat.Value, Item.Sub2StatN.Value) = (0, 1999);
        // The main and place values carry a percent sign; sub stats 4 and 0 do not.
        var item = new ForgeItem(Item);
        Assert.Equal("Starwing helm of Precision", item.Name);
        Assert.Equal(["1,000.5%", "25.1234%", "0.1999", "1,999"], item.Lines.Select(static line => line.Text));
        Assert.NotNull(Game.Scene.Pictures.Find(item.Picture));
    }
}
