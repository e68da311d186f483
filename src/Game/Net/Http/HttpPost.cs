namespace Tarnwick.Game.Net;

/// <summary>One form on its way to a server.</summary>
/// <param name="Form">Makes it, on whatever thread sends it: enciphering a large one takes longer than a frame may.</param>
/// <param name="LoginKey">Proves the player to the plain paths, which have no envelope.</param>
/// <param name="Seconds">How long the whole exchange may take.</param>
public sealed record HttpPost(string Address, Func<IReadOnlyDictionary<string, string>> Form, string LoginKey = "", double Seconds = 60);

public enum HttpState { Finished, Error, Aborted, ConnectionTimedOut, TimedOut }

/// <param name="Detail">For the log only.</param>
public sealed record HttpReply(HttpState State, int Status = 0, string Text = "", string Detail = "")
{
    public bool Succeeded => State == HttpState.Finished && Status is >= 200 and <= 299 or 304;
}

/// <summary>The way to a server. Replies are handed over by the frame loop, never inside the call.</summary>
public interface IServerLine
{
    void Post(HttpPost post, Action<HttpReply> done);
}
