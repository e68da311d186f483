namespace Tarnwick.Game.Core;

/// <summary>
/// The player's saved number of this name, or the one that a chooser of this name picks at present. "list.3" is one of
/// several.
/// </summary>
sealed class NamedAmount(string name)
{
    Func<DB_PlayerGameData, ISavedAmount?>? _find;

    /// <summary>Null without a name, and where a chooser has nothing to pick.</summary>
    public ISavedAmount? Value => name == "" ? null : (_find ??= Find())(DB_PlayerGameData.Ins);

    Func<DB_PlayerGameData, ISavedAmount?> Find()
    {
        if (name.Split('.') is not [var list, var number]) return Read<ISavedAmount>(name);
        var (members, at) = (Read<IEnumerable<ISavedAmount>>(list), int.Parse(number));
        return data => members(data)?.ElementAt(at);
    }

    static Func<DB_PlayerGameData, T?> Read<T>(string name) where T : class
    {
        var player = typeof(DB_PlayerGameData);
        if (player.GetField(name) is { } field) return data => (T?)field.GetValue(data);
        var chooser = player.GetProperty(name)?.GetMethod ?? player.GetMethod(name) ?? throw new KeyNotFoundException($"The player has no {name}.");
        return chooser.CreateDelegate<Func<DB_PlayerGameData, T?>>();
    }
}
