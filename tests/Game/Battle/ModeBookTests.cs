namespace Tarnwick.Game.Battle;

public class ModeBookTests
{
    [Fact]
    public void Each_mode_has_its_row_and_its_class() =>
        Assert.All(Enum.GetValues<DungeonType>(), static mode => Assert.Equal(mode, BattleMode.Of(mode).Type));
}
