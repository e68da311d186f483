namespace Tarnwick.Game.Core;

/// <summary>What <see cref="DB_Pref"/> remembers while a game runs.</summary>
sealed class PrefState
{
    readonly Dictionary<string, string> _storedKeys = [];
    int _region;
    string _user = "";

    public bool Blocked { get; set; }
    public int CountedWrites { get; set; }

    /// <summary>Writes belong together, so none is saved before the last.</summary>
    public bool Held { get; set; }

    /// <summary>Region, user and name in one text, put together once: the fight writes many values a second.</summary>
    public string KeyOf(int region, string user, string name)
    {
        if (region != _region || user != _user)
        {
            _storedKeys.Clear();
            (_region, _user) = (region, user);
        }
        if (!_storedKeys.TryGetValue(name, out string? key)) _storedKeys[name] = key = $"{region}{user}{name}";
        return key;
    }
}
