using Tarnwick.Game.Net;
using Tarnwick.Server;

namespace Tarnwick.Bench.Server;

/// <summary>A server in the same process, without a socket in between.</summary>
sealed class DirectLine(GameServer server, Scene scene) : IServerLine
{
    public void Post(HttpPost post, Action<HttpReply> done)
    {
        string? answer = server.Answer(new Uri(post.Address).AbsolutePath.TrimStart('/'), post.Form(), post.LoginKey);
        scene.Post(() => done(new(HttpState.Finished, answer is null ? 400 : 200, answer ?? "")));
    }
}
