using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

public class PowerToastTests
{
    [Fact]
    public void It_tells_gains_and_losses_and_goes_away()
    {
        using var game = new HeadlessGame();
        var toast = game.Scene.Root.Add(new PowerToastPopup());
        Reach(level: 1000);
        Assert.Equal("5,414|489", Reach(level: 1100));
        Assert.Equal("4,925|-489", Reach(level: 1000));

        game.Run(2);
        Reach(level: 1000);
        Assert.Equal(0, toast.Alpha);

        string Reach(int level)
        {
            DB_PlayerGameData.Ins.goldDmg.Value = level;
            GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
            GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
            game.Run(.4);
            return string.Join("|", toast.Everything().OfType<Label>().Select(static label => label.Text));
        }
    }
}
