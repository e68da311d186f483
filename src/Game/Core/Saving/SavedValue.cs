namespace Tarnwick.Game.Core;

/// <summary>One saved value of the player. The first read loads it, later ones cost nothing; a write goes through to the store.</summary>
public abstract partial class DB_Pref<T>(string name, T initial) : Followed
{
    T _current = default!;
    bool _loaded;

    public T Value
    {
        get => _loaded ? _current : Load();
        set
        {
            _current = value;
            Write(name, value);
            TellChange();
        }
    }

    /// <summary>What it is while nothing was saved.</summary>
    public T Initial => initial;

    /// <summary>The player's own, whatever is borrowed.</summary>
    public T Own => Read(name, initial);

    /// <summary>Reads as another value until it is given back. What is saved stays the player's own.</summary>
    public void Borrow(T value)
    {
        (_current, _loaded) = (value, true);
        TellChange();
    }

    public void GiveBack()
    {
        _loaded = false;
        TellChange();
    }

    protected abstract T Read(string key, T absent);
    protected abstract void Write(string key, T value);

    T Load()
    {
        _loaded = true;
        return _current = Read(name, initial);
    }
}

public sealed class DB_PrefString(string name, string? initial = null) : DB_Pref<string?>(name, initial)
{
    protected override string? Read(string key, string? absent) => DB_Pref.GetPrefString(key, absent);
    protected override void Write(string key, string? value) => DB_Pref.SetPrefString(key, value);
}

public sealed class DB_PrefBool(string name, bool initial) : DB_Pref<bool>(name, initial)
{
    protected override bool Read(string key, bool absent) => DB_Pref.GetPrefBool(key, absent);
    protected override void Write(string key, bool value) => DB_Pref.SetPrefBool(key, value);
}

/// <summary>Stays the same whoever signs in on this device.</summary>
[StaysOnDevice]
public sealed class DB_PrefBool_Client(string name, bool initial) : DB_Pref<bool>(name, initial)
{
    protected override bool Read(string key, bool absent) => DB_Pref.GetPrefBool_Client(key, absent);
    protected override void Write(string key, bool value) => DB_Pref.SetPrefBool_Client(key, value);
}

public sealed class DB_PrefInt(string name, int initial = 0) : DB_Pref<int>(name, initial), ISavedAmount
{
    public decimal Amount
    {
        get => Value;
        set => Value = (int)Math.Clamp(value, int.MinValue, int.MaxValue);
    }

    protected override int Read(string key, int absent) => DB_Pref.GetPrefInt(key, absent);
    protected override void Write(string key, int value) => DB_Pref.SetPrefInt(key, value);
}

public sealed class DB_PrefLong(string name, long initial = 0) : DB_Pref<long>(name, initial), ISavedAmount
{
    public decimal Amount
    {
        get => Value;
        set => Value = (long)Math.Clamp(value, long.MinValue, long.MaxValue);
    }

    protected override long Read(string key, long absent) => DB_Pref.GetPrefLong(key, absent);
    protected override void Write(string key, long value) => DB_Pref.SetPrefLong(key, value);
}

public sealed class DB_PrefFloat(string name, float initial = 0) : DB_Pref<float>(name, initial)
{
    protected override float Read(string key, float absent) => DB_Pref.GetPrefFloat(key, absent);
    protected override void Write(string key, float value) => DB_Pref.SetPrefFloat(key, value);
}

public sealed class DB_PrefDecimal(string name, decimal initial = 0) : DB_Pref<decimal>(name, initial), ISavedAmount
{
    public decimal Amount
    {
        get => Value;
        set => Value = value;
    }

    protected override decimal Read(string key, decimal absent) => DB_Pref.GetPrefDecimal(key, absent);
    protected override void Write(string key, decimal value) => DB_Pref.SetPrefDecimal(key, value);
}
