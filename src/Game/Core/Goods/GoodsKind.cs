using System.Globalization;
using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>
/// All about one kind of goods: how much the player has of it, how it looks and what it is called. Those that call the kind
/// differently find it here, by its saved value or by the key of a reward. Some kinds are never owned: they turn into
/// something else at once.
/// </summary>
public sealed class GoodsKind
{
    static readonly GoodsKind[] Kinds = [.. GameTable.Open("goods.csv").Read(static row => new GoodsKind(row)).OrderBy(static kind => kind.Type)];

    static readonly Dictionary<string, GoodsKind> ByField = Kinds.Where(static kind => kind._field != "").ToDictionary(static kind => kind._field);

    static readonly Dictionary<string, (GoodsKind Kind, double Unit)> ByKey =
        Kinds.SelectMany(static kind => kind._keys, static (kind, key) => (key, kind)).ToDictionary(static pair => pair.key.Name, static pair => (pair.kind, pair.key.Unit));

    readonly string _field;
    readonly string[] _icons, _names;
    readonly (string Name, double Unit)[] _keys;
    readonly Func<DB_PlayerGameData, ISavedAmount?>? _owned, _received, _spent;

    GoodsKind(CsvRow row)
    {
        Type = row.Enum<GoodsType>("name");
        _field = row.Text("field");
        _owned = SavedIn(_field);
        _received = SavedIn(row.Text("received"));
        _spent = SavedIn(row.Text("spent"));
        _keys = [.. row.List("keys").Select(ReadKey)];
        _icons = row.Text("icon").Split(';');
        _names = row.Text("nameTerm").Split(';');
        IsCounted = row.Text("count") != "none";
        Ground = row.Text("ground");
        Info = row.Text("infoTerm");
    }

    public GoodsType Type { get; }

    /// <summary>The picture.</summary>
    public string Icon => _icons[Turn(_icons)];

    /// <summary>The name of the colour that it lies on, or the number of a rank.</summary>
    public string Ground { get; }

    /// <summary>A term, as is <see cref="Info"/>.</summary>
    public string Name => _names[Turn(_names)];

    public string Info { get; }

    /// <summary>False for what one has or hasn't.</summary>
    public bool IsCounted { get; }

    /// <summary>What a reward of it is called; "" if no reward gives it.</summary>
    public string RewardKey => _keys is [var first, ..] ? first.Name : "";

    /// <summary>Whether the player can have any now.</summary>
    public bool CanBeOwned => Owned != null;

    public decimal Amount => Owned?.Amount ?? 0;

    /// <summary>What to follow to keep up with the amount.</summary>
    public Watched Changes => Owned?.Changes ?? DataChanged.OnGoodsChanged;

    ISavedAmount? Owned => _owned?.Invoke(DB_PlayerGameData.Ins);

    public static GoodsKind Of(GoodsType type) => Kinds[(int)type];

    public static GoodsKind OfField(string field) => ByField[field];

    /// <summary>The kind that a reward gives, and how many each of its counts means; null for what is no goods.</summary>
    public static (GoodsKind Kind, double Unit)? OfReward(string key) => ByKey.TryGetValue(key, out var found) ? found : null;

    public void Add(decimal count)
    {
        var owned = Owned ?? throw new InvalidOperationException($"Nobody can own {Type}.");
        Raise(owned, count);
        Raise(_received?.Invoke(DB_PlayerGameData.Ins), count);
    }

    /// <summary>Takes all of it, or nothing if there is too little.</summary>
    public bool Take(decimal count)
    {
        if (count < 0 || Owned is not { } owned || owned.Amount < count) return false;
        owned.Amount -= count;
        Raise(_spent?.Invoke(DB_PlayerGameData.Ins), count);
        return true;
    }

    static void Raise(ISavedAmount? saved, decimal count)
    {
        if (saved != null) saved.Amount = Saturating.Sum(saved.Amount, count);
    }

    /// <summary>The goods of the exchange have two looks in turn.</summary>
    static int Turn(string[] looks) => looks.Length > 1 ? (int)((uint)DB_PlayerGameData.Ins.currentEventRotationNum.Value % looks.Length) : 0;

    /// <summary>"key" or "key*unit".</summary>
    static (string Name, double Unit) ReadKey(string key) => key.Split('*') is [var name, var unit]
        ? (name, double.Parse(unit, CultureInfo.InvariantCulture))
        : (key, 1);

    /// <summary>A saved value, or what tells which of several counts at present.</summary>
    static Func<DB_PlayerGameData, ISavedAmount?>? SavedIn(string name)
    {
        if (name == "") return null;
        var player = typeof(DB_PlayerGameData);
        if (player.GetField(name) is { } field) return data => (ISavedAmount?)field.GetValue(data);
        var chooser = player.GetProperty(name)?.GetMethod ?? player.GetMethod(name) ?? throw new KeyNotFoundException($"The player has no {name}.");
        return chooser.CreateDelegate<Func<DB_PlayerGameData, ISavedAmount?>>();
    }
}
