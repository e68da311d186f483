/*
 * Runs the game client against a GameServer over loopback HTTP, either inside the test process
 * behind an HttpDoor or as a dotnet process of its own. Play and SaveThrough both build a headless
 * game with an HttpLine, sign in and then call actions on the shared ZtServerAction. The game
 * doesn't move by itself: Await steps the scene before each look at its condition, so waiting is
 * also what drives the client. SignIn has to be through before a test acts.
 */
using System.Diagnostics;
using System.Net;
using Tarnwick.Game.Features.Chat;
using Tarnwick.Protocol;
using Tarnwick.Server;
using Tarnwick.Server.Http;

namespace Tarnwick.Game.Net;

public sealed class RealHttpTests
{
    static ZtServerAction Client => ZtServerAction.Ins;

    [Fact]
    public void A_game_signs_in_and_saves_over_a_real_socket() => Play(static (game, _) =>
    {
        Client.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_QUEST_UNIQUE, true);
        Client.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        // Both calls return before their answers are in, so the wait covers the end of the save
        // and the mails that the check brings.
        Await(game, () => !Client.isCloudSavingNow && DB_PlayerGameData.Ins.mailCount == 3);
    });

    [Fact]
    public void A_game_talks_over_a_real_socket_and_finds_back_when_it_breaks() => Play(static (game, server) =>
    {
        DB_PlayerGameData.Ins.questGuideNumber.Value = ZtGameSetting.Ins.i_chat_need_lv;
        game.Scene.Root.Add(new ChatPulse());
        var chat = ChatManager.Ins;
        AwaitThere(() => chat.IsConnected);
        chat.Say("안녕하세요");
        AwaitThere(() => chat.Lines.Any(static line => line is { IsOwn: true, Words: "안녕하세요" }));
        // The server ends the connection from its side. The client must be seen offline first, or
        // the wait for the reconnection could be met by the old connection.
        server.EnterChat(SignedIn.Ins.LK)!.Leave();
        AwaitThere(() => !chat.IsConnected);
        AwaitThere(() => chat.IsConnected && chat.Lines.Any(static line => line.IsOwn));

        // minutes of the game pass before a slow line answers, and she would count as gone
        void AwaitThere(Func<bool> condition) => Await(game, () =>
        {
            chat.Stay();
            return condition();
        });
    });

    /// <summary>The server as people run it alone, ended in the middle of a save.</summary>
    [Fact]
    public void A_killed_server_still_holds_every_save_that_it_answered()
    {
        string folder = Directory.CreateTempSubdirectory("tarnwick-kill-").FullName;
        int answered = 0;
        for (int life = 0; life < 3; life++)
        {
            var server = StartServer(folder, out string address);
            try
            {
                answered = SaveThrough(new() { BaseAddress = address }, atLeast: answered);
            }
            finally
            {
                // Kill leaves the process no time to tidy up, and the wait makes sure that it is
                // gone before the next server opens the same folder.
                server.Kill();
                server.WaitForExit();
            }
        }
        // The last look happens inside the test process, and both are disposed before the folder
        // is deleted.
        using (var server = new GameServer(ServerOptions.In(folder, new())))
        using (var door = new HttpDoor(server, IPAddress.Loopback, 0, new()))
            SaveThrough(door.Connection, atLeast: answered);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>She is signed in, past a proxy that leads nowhere.</summary>
    static void Play(Action<HeadlessGame, GameServer> play)
    {
        var keys = ConnectionKeys.Fresh();
        using var server = new GameServer(new() { Keys = keys });
        using var door = new HttpDoor(server, IPAddress.Loopback, 0, keys);
        using var game = new HeadlessGame();
        using var line = new HttpLine(game.Scene, new WebProxy("http://127.0.0.1:9"));
        SignIn(game, door.Connection, line);
        play(game, server);
    }

    /// <summary>Signs in on a new device, saves a few times, and leaves while the last save is on its way.</summary>
    /// <param name="atLeast">What the server must still hold.</param>
    /// <returns>What it has confirmed.</returns>
    static int SaveThrough(ServerConnection server, int atLeast)
    {
        using var game = new HeadlessGame();
        using var line = new HttpLine(game.Scene);
        SignIn(game, server, line);
        var diamonds = DB_PlayerGameData.Ins.diamond;
        Assert.True(diamonds.Value >= atLeast);
        int confirmed = 0;
        // The toast counts as the server's confirmation. The value is raised only after the wait
        // for the save before, so at this moment it is still the number that was sent.
        UI_Controller.Ins.ToastShown += _ => confirmed = diamonds.Value;
        for (int i = 0; i < 5; i++)
        {
            // Waiting comes before a save and not after it, so the loop ends with the fifth one
            // unanswered. Starting at 0 it sends 1 to 5 and sees up to 4 confirmed; the next life
            // may then find 4 or 5, but not less.
            Await(game, () => !Client.isCloudSavingNow);
            diamonds.Value++;
            Client.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_AT_SETTING_POPUP, true);
        }
        Assert.True(confirmed > atLeast);
        return confirmed;
    }

    /// <summary>
    /// Port 0 lets the system choose a free port, so the address has to come from the server's
    /// first line of output, as the first word that starts with http. Reading blocks until that
    /// line is there.
    /// </summary>
    static Process StartServer(string folder, out string address)
    {
        string program = typeof(GameServer).Assembly.Location;
        var server = Process.Start(new ProcessStartInfo("dotnet", [program, "--data-dir", folder, "--port", "0"]) { RedirectStandardOutput = true })!;
        address = server.StandardOutput.ReadLine()!.Split(' ').First(static word => word.StartsWith("http", StringComparison.Ordinal));
        return server;
    }

    /// <summary>
    /// The order counts: connect, wait for the first setting, fill in the guest's account, and only
    /// then run the start check that logs her in.
    /// </summary>
    static void SignIn(HeadlessGame game, ServerConnection server, HttpLine line)
    {
        Client.Connect(server, line);
        Await(game, () => Client.isCompleteFirstSetting);
        SignedIn.Ins.UID_GS = "guest";
        SignedIn.Ins.GAME_SERVICE_LOGINED = true;
        Client.game_start_check_doing();
        Await(game, () => SignedIn.Ins.bLogined);
    }

    static void Await(HeadlessGame game, Func<bool> condition) => Patience.Await(() =>
    {
        game.Scene.Step();
        return condition();
    });
}
