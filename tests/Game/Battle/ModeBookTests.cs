using Tarnwick.Game.Data;

namespace Tarnwick.Game.Battle;

public class ModeBookTests
{
    [Fact]
    public void Each_mode_has_its_row_and_its_class()
    {
        var modes = Enum.GetValues<DungeonType>();
        var rows = GameTable.Open("battle-modes.csv").Read(static row => row.Enum<DungeonType>("mode"));
        Faults.None(modes.Except(rows).Select(static mode => $"{mode}"), "Each mode has a row in battle-modes.csv");
        foreach (var mode in modes) Assert.Equal(mode, BattleMode.Of(mode).Type);
    }
}
