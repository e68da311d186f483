namespace Tarnwick.Game.Core;

/// <summary>
/// The player's saved number of this name, or the one that a chooser of this name picks at present. "family.3" is one of
/// several. A name that nothing has fails here, and not when the number is needed.
/// </summary>
public sealed class NamedAmount
{
    /// <summary>Tells which numbers there are; nobody plays it.</summary>
    static readonly DB_PlayerGameData Example = new();

    readonly Func<DB_PlayerGameData, ISavedAmount?>? _find;

    public NamedAmount(string name) => _find = Find(name);

    /// <param name="column">Holds the name, or nothing.</param>
    public NamedAmount(CsvRow row, string column) => _find = row.Read(column, Find);

    /// <summary>Null without a name, and where a chooser has nothing to pick.</summary>
    public ISavedAmount? Value => _find?.Invoke(DB_PlayerGameData.Ins);

    static Func<DB_PlayerGameData, ISavedAmount?>? Find(string name)
    {
        if (name == "") return null;
        if (name.Split('.') is not [var family, var number]) return Member<ISavedAmount>(name);
        var (members, place) = (Member<object>(family), int.Parse(number));
        if (typeof(DB_PlayerGameData).GetField(family) != null) At(members(Example), place);
        return data => At(members(data), place);
    }

    static Func<DB_PlayerGameData, T?> Member<T>(string name) where T : class
    {
        var player = typeof(DB_PlayerGameData);
        if (player.GetField(name) is { } field)
            return typeof(T).IsAssignableFrom(field.FieldType) ? data => (T?)field.GetValue(data) : throw new KeyNotFoundException($"The player's {name} is no number.");
        var chooser = player.GetProperty(name)?.GetMethod ?? player.GetMethod(name) ?? throw new KeyNotFoundException($"The player has no {name}.");
        return chooser.CreateDelegate<Func<DB_PlayerGameData, T?>>();
    }

    static ISavedAmount? At(object? members, int place) => members switch
    {
        null => null,
        IReadOnlyList<ISavedAmount> list => list[place],
        Numbered<DB_PrefInt> numbered => numbered[place],
        Numbered<DB_PrefLong> numbered => numbered[place],
        _ => throw new InvalidCastException($"{members.GetType().Name} holds no numbers."),
    };
}
