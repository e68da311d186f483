using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tarnwick.Game.Core;

/// <summary>
/// A few things that outlive the game, in a file of their own: logging out and clearing the player's data leave it
/// alone. Without a data folder they last as long as the game.
/// </summary>
sealed class KeptList<T>
{
    static readonly JsonSerializerOptions Whole = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    readonly string? _file;
    readonly List<T> _items;

    public KeptList(string name)
    {
        _file = GameOptions.Current.DataFolder is { } folder ? Path.Combine(folder, name) : null;
        _items = Read();
        if (IsDamaged) Write(_file + ".damaged-1");
    }

    public IReadOnlyList<T> Items => _items;

    /// <summary>Something in the file wasn't whole and is left out.</summary>
    public bool IsDamaged { get; private set; }

    public void Add(T item)
    {
        _items.Add(item);
        Write();
    }

    public void Remove(T item)
    {
        if (_items.Remove(item)) Write();
    }

    public void Replace(IReadOnlyCollection<T> items)
    {
        if (_items.Count + items.Count == 0) return;
        _items.Clear();
        _items.AddRange(items);
        Write();
    }

    List<T> Read()
    {
        try
        {
            if (!File.Exists(_file)) return [];
            string text = File.ReadAllText(_file);
            return TryRead<List<T>>(text) ?? Rescue(text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            GameLog.Current.Write($"{_file} can't be read: {e.Message}");
            return [];
        }
    }

    /// <summary>A wrong letter costs only the item that it stands in.</summary>
    List<T> Rescue(string text)
    {
        IsDamaged = true;
        GameLog.Current.Write($"{_file} was damaged.");
        return [.. Regex.Matches(text, @"\{[^{}]*\}").Select(static item => TryRead<T>(item.Value)).OfType<T>()];
    }

    static TRead? TryRead<TRead>(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<TRead>(text, Whole);
        }
        catch (JsonException)
        {
            return default;
        }
    }

    /// <summary>Written aside and moved in one step, so that a kill never leaves half a list.</summary>
    /// <param name="aside">Where the file that was there is kept.</param>
    void Write(string? aside = null)
    {
        if (_file is null) return;
        try
        {
            SavesFolder.Write(_file + ".new", JsonSerializer.Serialize(_items));
            if (aside is null) File.Move(_file + ".new", _file, overwrite: true);
            else File.Replace(_file + ".new", _file, aside);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            GameLog.Current.Write($"{_file} can't be written: {e.Message}");
        }
    }
}
