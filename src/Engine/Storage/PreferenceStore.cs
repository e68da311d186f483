namespace Tarnwick.Engine;

/// <summary>
/// Keeps values by key. Reads and writes go to memory; <see cref="Save"/> hands what has changed to the writer,
/// which brings it to the file in one transaction. Without a file everything stays in memory.
/// </summary>
public sealed class PreferenceStore : IDisposable
{
    internal const string GapsKey = "HAS_GAPS";

    readonly Dictionary<string, StoredValue> _values = [];
    readonly Dictionary<string, StoredValue?> _changed = [];
    readonly PreferenceWriter? _writer;
    bool _isAsked;

    public PreferenceStore() { }

    public PreferenceStore(string path)
    {
        _writer = new(path);
        _values = _writer.ReadAll();
    }

    /// <summary>Decides when a save that was asked for may run; at once, unless it is set.</summary>
    public Action<Action> Delays { get; set; } = static save => save();

    public IReadOnlyCollection<string> Keys => _values.Keys;
    public bool IsSaved => _changed.Count == 0;

    /// <summary>Damage has taken some values, and nobody has filled the gaps yet.</summary>
    public bool HasGaps => Get(GapsKey, false);

    public void GapsAreFilled() => Delete(GapsKey);

    public bool Has(string key) => _values.ContainsKey(key);

    public bool Get(string key, bool absent) => TryNumber(key, out var value) ? value.AsBool : absent;
    public int Get(string key, int absent) => TryNumber(key, out var value) ? value.AsInt : absent;
    public long Get(string key, long absent) => TryNumber(key, out var value) ? value.AsLong : absent;
    public float Get(string key, float absent) => TryNumber(key, out var value) ? value.AsFloat : absent;
    public double Get(string key, double absent) => TryNumber(key, out var value) ? value.AsDouble : absent;
    public decimal Get(string key, decimal absent) => TryNumber(key, out var value) ? value.AsDecimal : absent;

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(absent))]
    public string? Get(string key, string? absent) =>
        _values.TryGetValue(key, out var value) && value.IsText ? value.AsText : absent;

    public void Set(string key, StoredValue value)
    {
        if (_values.TryGetValue(key, out var old) && old == value) return;
        _values[key] = value;
        _changed[key] = value;
    }

    public void Delete(string key)
    {
        if (_values.Remove(key)) _changed[key] = null;
    }

    public void DeleteAll()
    {
        foreach (string key in _values.Keys) _changed[key] = null;
        _values.Clear();
    }

    /// <summary>Returns at once; the writer brings the changes to the file.</summary>
    public void Save()
    {
        if (_isAsked) return;
        _isAsked = true;
        Delays(HandOver);
    }

    /// <summary>Saves without delay and waits until the file holds everything; false when the disk refuses.</summary>
    public bool Flush()
    {
        HandOver();
        return _writer?.Finish() ?? true;
    }

    /// <summary>What has gone wrong since last asked; each trouble is told once.</summary>
    public StorageProblem? TakeProblem() => _writer?.TakeProblem();

    public void Dispose()
    {
        HandOver();
        _writer?.Dispose();
    }

    void HandOver()
    {
        _isAsked = false;
        _writer?.Take(_changed);
        _changed.Clear();
    }

    bool TryNumber(string key, out StoredValue value) => _values.TryGetValue(key, out value) && !value.IsText;
}
