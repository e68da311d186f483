namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public static partial class DB_Pref
{
    public static void SetPrefDouble(string key, double value) => SetCounted(KeyOfAccount(key), value);
    public static double GetPrefDouble(string key, double absent) => Store.Get(KeyOfAccount(key), absent);

    public static long GetPrefLong_NullCheck(string key) => GetPrefLong(key, 0);
    public static float GetPrefFloat_NullCheck(string key) => GetPrefFloat(key, 0);
    public static decimal GetPrefDecimal_NullCheck(string key) => GetPrefDecimal(key, 0);
    public static string GetPrefString_NullCheck(string key) => GetPrefString(key);

    public static void SetPrefInt_CheckExistKey(string key, int value) => SetAtOnce(KeyOfAccount(key), value);
    public static void AddPrefInt_CheckExistKey(string key, int add) => AddPrefInt(key, add);
}

public abstract partial class DB_Pref<T>
{
    public string GetKeyName() => name;
}
