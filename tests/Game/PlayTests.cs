/*
 * Plays the main scene without a window, from the first stage to the first boss, by setting the
 * player's data, running the game second by second and clicking the boss button. What she earned
 * and cleared is read from the same shared data.
 */
using Tarnwick.Game.App;

namespace Tarnwick.Game;

/// <summary>A scripted minute of play, as a newcomer would have it.</summary>
public class PlayTests
{
    [Fact]
    public void A_newcomer_fights_is_paid_grows_and_beats_her_first_boss()
    {
        using var game = new HeadlessGame();
        var player = DB_PlayerGameData.Ins;
        player.fSelCha.Value = player.equippedCharacter.Value = 1;
        player.questGuideNumber.Value = 21;
        game.Game.Load(new MainScene());
        Play(game, 40, "stage");
        Assert.True(player.money.Value > 200, $"She has {player.money.Value} gold.");

        // The value is written directly, so the event is sent by hand and a second passes before
        // the boss is called.
        player.goldDmg.Value = 300;
        GlobalEventModule.EmitEvent(GlobalEventModule_EventNames.PlayerStat.OnStatChanged);
        game.Run(1);
        game.Click(game.Find<Button>("boss"));
        Play(game, 8, "boss");
        Assert.Equal(1, player.stageClearIndex.Value);
    }

    /// <summary>With PICTURES set to a folder, a picture every second is kept there.</summary>
    static void Play(HeadlessGame game, int seconds, string name)
    {
        string? folder = Environment.GetEnvironmentVariable("PICTURES");
        for (int i = 0; i < seconds; i++)
        {
            // One second at a time leaves room for a picture after each, numbered with two digits
            // so that stage00 to stage39 sort in order.
            game.Run(1);
            if (folder != null) game.SavePicture(Path.Combine(folder, $"{name}{i:00}.png"), 1280, 720);
        }
    }
}
