using Tarnwick.Game.Net;

namespace Tarnwick.Game.App;

public sealed class GuestEntryTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick-guest-").FullName;
    readonly ServerInMemory _server = new();

    [Fact]
    public void The_same_guest_comes_back_until_her_account_is_deleted()
    {
        int first = Play();
        Assert.Equal(first, Play());
        Play(static () =>
        {
            ZtMobileNotification.Ins.NotificationsAllSet();
            ZtServerAction.Ins.account_delete_doing();
        });
        Assert.Equal("[]", File.ReadAllText(Path.Combine(_folder, "reminders.json")));
        Assert.NotEqual(first, Play());
    }

    [Fact]
    public void A_failed_sign_in_can_be_tried_again()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new GuestEntry());
        _server.Instead = static request => request["action"] == "game_start_check" ? new(HttpState.TimedOut) : null;
        _server.Serve(game);
        game.Run(.8);

        _server.Instead = null;
        // the trouble, then the offer
        for (int i = 0; i < 2; i++)
        {
            var box = RunningGame.Current.Get<MessageBoxes>().Open.Single();
            RunningGame.Current.Get<MessageBoxes>().Press(box, box.Buttons[0]);
            game.Run(.1);
        }
        Assert.IsType<MainScene>(game.Game.Showing);
    }

    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Starts the game, and tells the number of the player who was signed in.</summary>
    int Play(Action? act = null)
    {
        using var game = new HeadlessGame(new() { DataFolder = _folder });
        game.Game.Load(new GuestEntry());
        _server.Serve(game);
        game.Run(.1);
        Assert.IsType<MainScene>(game.Game.Showing);
        int player = SignedIn.Ins.UN;
        act?.Invoke();
        game.Run(.1);
        return player;
    }
}
