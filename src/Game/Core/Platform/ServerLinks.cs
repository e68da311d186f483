using System.Text.Json;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>The addresses that the game opens in the system, by name. The server gives them; without one they are empty.</summary>
public sealed class ServerLinks
{
    readonly Dictionary<string, string> _addresses = [];

    public static ServerLinks Ins => RunningGame.Current.Get<ServerLinks>();

    public string this[string field] => _addresses.GetValueOrDefault(field, "");

    internal void Take(JsonElement firstSetting)
    {
        foreach (var row in GameTable.Open("server-links.csv").Rows)
            _addresses[row.Text("field")] = firstSetting.Text(row.Text("replyKey"));
    }
}
