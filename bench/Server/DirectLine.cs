/*
 * Lets a game and a GameServer in one process talk by plain method calls. Post asks the server at
 * once and hands the reply to the scene, so SignIn must keep stepping the scene until the login
 * shows, at most 20 times.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Net;
using Tarnwick.Server;

namespace Tarnwick.Bench.Server;

/// <summary>A server in the same process, without a socket in between.</summary>
sealed class DirectLine(GameServer server, Scene scene) : IServerLine
{
    const int MostSteps = 20;

    public static void SignIn(TarnwickGame game, GameServer server, string player)
    {
        var client = ZtServerAction.Ins;
        client.Connect(new() { BaseAddress = "http://127.0.0.1/" }, new DirectLine(server, game.Scene));
        game.Scene.Step();
        SignedIn.Ins.UID_GS = player;
        SignedIn.Ins.GAME_SERVICE_LOGINED = true;
        client.game_start_check_doing();
        for (int i = 0; i < MostSteps && !SignedIn.Ins.bLogined; i++) game.Scene.Step();
        if (!SignedIn.Ins.bLogined) throw new InvalidOperationException("The server lets nobody in.");
    }

    public void Post(HttpPost post, Action<HttpReply> done)
    {
        // The path loses its leading slash, so /a/b asks for a/b. A null answer becomes status 400
        // with an empty body.
        string? answer = server.Answer(new Uri(post.Address).AbsolutePath.TrimStart('/'), post.Form(), post.LoginKey);
        scene.Post(() => done(new(HttpState.Finished, answer is null ? 400 : 200, answer ?? "")));
    }
}
