namespace Tarnwick.Game.Core;

/// <summary>The player's preferences: which key a value is stored under, and when the store is saved.</summary>
public static partial class DB_Pref
{
    public static PreferenceStore Store => RunningGame.Current.Get<PreferenceStore>();

    /// <summary>While true, every set function returns without writing.</summary>
    public static bool FORCE_BLOCK_PREF_SAVE
    {
        get => State.Blocked;
        set => State.Blocked = value;
    }

    static PrefState State => RunningGame.Current.Get<PrefState>();

    public static void SetPrefBool(string key, bool value) => SetCounted(KeyOfAccount(key), value);
    public static void SetPrefInt(string key, int value) => SetCounted(KeyOfAccount(key), value);
    public static void SetPrefLong(string key, long value) => SetCounted(KeyOfAccount(key), value);
    public static void SetPrefFloat(string key, float value) => SetCounted(KeyOfAccount(key), value);
    public static void SetPrefDecimal(string key, decimal value) => SetCounted(KeyOfAccount(key), value);
    public static void SetPrefBool_Client(string key, bool value) => SetCounted(key, value);

    public static void SetPrefString(string key, string? value) => SetAtOnce(KeyOfAccount(key), value is null ? default(StoredValue?) : value);

    public static bool HasPref(string key) => Store.Has(KeyOfAccount(key));
    public static bool GetPrefBool(string key, bool absent) => Store.Get(KeyOfAccount(key), absent);
    public static int GetPrefInt(string key, int absent) => Store.Get(KeyOfAccount(key), absent);
    public static int GetPrefInt_NullCheck(string key, int absent) => GetPrefInt(key, absent);
    public static long GetPrefLong(string key, long absent) => Store.Get(KeyOfAccount(key), absent);
    public static float GetPrefFloat(string key, float absent) => Store.Get(KeyOfAccount(key), absent);
    public static decimal GetPrefDecimal(string key, decimal absent) => Store.Get(KeyOfAccount(key), absent);
    public static string? GetPrefString(string key, string? absent) => Store.Get(KeyOfAccount(key), absent);
    public static string GetPrefString(string key) => Store.Get(KeyOfAccount(key), "");
    public static bool GetPrefBool_Client(string key, bool absent) => Store.Get(key, absent);

    /// <summary>Counts on even while sets are blocked: a server request is about to name the sum.</summary>
    public static int AddPrefInt(string key, int add)
    {
        int sum = GetPrefInt(key, 0) + add;
        Store.Set(KeyOfAccount(key), sum);
        Store.Save();
        return sum;
    }

    /// <summary>What this writes reaches the file in one step: a kill leaves all of it or nothing.</summary>
    public static void SaveTogether(Action writes)
    {
        var state = State;
        if (state.Held)
        {
            writes();
            return;
        }
        state.Held = true;
        try
        {
            writes();
        }
        finally
        {
            state.Held = false;
        }
        Store.Save();
    }

    static string KeyOfAccount(string key)
    {
        var she = SignedIn.Ins;
        return State.KeyOf(she.iServerRegion, she.UID_GS, key);
    }

    static void SetCounted(string storedKey, StoredValue value)
    {
        var state = State;
        if (state.Blocked) return;
        Store.Set(storedKey, value);
        if (++state.CountedWrites <= ZtGameSetting.Ins.i_pref_save_interval_count || state.Held) return;
        state.CountedWrites = 0;
        Store.Save();
    }

    static void SetAtOnce(string storedKey, StoredValue? value)
    {
        if (State.Blocked) return;
        if (value is { } kept) Store.Set(storedKey, kept);
        else Store.Delete(storedKey);
        if (!State.Held) Store.Save();
    }
}
