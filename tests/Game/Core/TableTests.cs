using System.Runtime.CompilerServices;
using Tarnwick.Game.Features.Achievements;
using Tarnwick.Game.Features.Pets;

namespace Tarnwick.Game.Core;

public class TableTests : CoreTest
{
    /// <summary>Most tables are read by the class that needs them, some with each game.</summary>
    [Fact]
    public void Every_table_reads()
    {
        var classes = typeof(DB_PlayerGameData).Assembly.GetTypes().Where(type => type.TypeInitializer != null && !type.ContainsGenericParameters);
        Action[] reads =
        [
            () => _ = new QuestBook(), () => _ = new Openings(), () => _ = new AchievementBook(), () => _ = new PetMissions(),
            .. classes.Select(type => (Action)(() => RuntimeHelpers.RunClassConstructor(type.TypeHandle))),
        ];
        string problems = string.Join('\n', reads.Select(Problem).OfType<string>().Distinct());
        Assert.True(problems == "", problems);
    }

    [Theory]
    [InlineData("diamnod")]
    [InlineData("nickname")]
    [InlineData("essenceLevel")]
    [InlineData("essenceLevel.92")]
    [InlineData("characterLevelArr.116")]
    public void A_word_that_names_no_number_of_the_player_is_told_with_its_place(string word)
    {
        var row = CsvTable.Parse("goods.csv", $"name,field\nDust,dust\nDiamond,{word}\n").Rows[1];
        Assert.StartsWith($"goods.csv, row 2, field: '{word}'", Problem(() => _ = new NamedAmount(row, "field")));
    }

    static string? Problem(Action read)
    {
        var problem = Record.Exception(read);
        while (problem is TypeInitializationException) problem = problem.InnerException;
        return problem?.Message;
    }
}
