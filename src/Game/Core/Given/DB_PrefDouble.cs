namespace Tarnwick.Game.Core;

public sealed class DB_PrefDouble(string name, double initial = 0) : DB_Pref<double>(name, initial)
{
    protected override double Read(string key, double absent) => DB_Pref.GetPrefDouble(key, absent);
    protected override void Write(string key, double value) => DB_Pref.SetPrefDouble(key, value);
}
