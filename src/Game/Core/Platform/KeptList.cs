using System.Text.Json;

namespace Tarnwick.Game.Core;

/// <summary>
/// A few things that outlive the game, in a file of their own: logging out and clearing the player's data leave it
/// alone. Without a data folder they last as long as the game.
/// </summary>
sealed class KeptList<T>
{
    readonly string? _file;
    readonly List<T> _items;

    public KeptList(string name)
    {
        _file = GameOptions.Current.DataFolder is { } folder ? Path.Combine(folder, name) : null;
        _items = Read();
    }

    public IReadOnlyList<T> Items => _items;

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
            return File.Exists(_file) ? JsonSerializer.Deserialize<List<T>>(File.ReadAllText(_file)) ?? [] : [];
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            GameLog.Current.Write($"{_file} can't be read: {e.Message}");
            return [];
        }
    }

    /// <summary>Written aside and moved in one step, so that a kill never leaves half a list.</summary>
    void Write()
    {
        if (_file is null) return;
        try
        {
            OwnersFile.Prepare(_file + ".new");
            File.WriteAllText(_file + ".new", JsonSerializer.Serialize(_items));
            File.Move(_file + ".new", _file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            GameLog.Current.Write($"{_file} can't be written: {e.Message}");
        }
    }
}
