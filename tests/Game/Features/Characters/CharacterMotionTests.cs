using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

public class CharacterMotionTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, .5)]
    [InlineData(101, .4)]
    [InlineData(1000, 0)]
    public void She_strikes_as_fast_as_the_server_says(int setting, double pace)
    {
        using var game = new HeadlessGame();
        ZtGameSetting.Ins.i_select_motion = setting;
        var motion = game.Scene.Root.Add(new UICharacterMotion(zoom: 1) { characterNum = 2, X = 500, Y = 500 });
        var strikes = new List<double>();
        string before = "";
        bool flashed = false;
        game.Stepped = () =>
        {
            string deed = motion.Find<LivingFigure>().Deed;
            if (deed != before && deed.StartsWith("attack")) strikes.Add(game.Scene.Clock.RealTime);
            before = deed;
            flashed |= motion.Everything().OfType<FilmBurst>().Any();
        };
        game.Run(3.8);
        Assert.Equal(setting == 0 ? 0 : 3, Math.Min(strikes.Count, 3));
        if (setting > 0) Assert.Equal(pace, strikes[2] - strikes[1], .02);
        Assert.Equal(setting > 0, flashed);
    }
}
