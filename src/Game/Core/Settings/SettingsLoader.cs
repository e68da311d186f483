using System.Globalization;
using System.Reflection;

namespace Tarnwick.Game.Core;

/// <summary>Brings the stored settings into the fields of <see cref="ZtGameSetting"/>.</summary>
static class SettingsLoader
{
    static readonly Slot[] Slots = [.. SlotsOf(new ZtGameSetting())];

    public static void Load(ZtGameSetting settings, PreferenceStore store)
    {
        foreach (var slot in Slots) slot.Put(settings, Read(store, slot.Key, slot.Default));
    }

    static object Read(PreferenceStore store, string key, object absent) => absent switch
    {
        int number => store.Get(key, number),
        long number => store.Get(key, number),
        float number => store.Get(key, number),
        string text => store.Get(key, text),
        _ => throw new NotSupportedException($"{key} is a {absent.GetType().Name}"),
    };

    static IEnumerable<Slot> SlotsOf(ZtGameSetting fresh)
    {
        foreach (var field in typeof(ZtGameSetting).GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            if (field.IsDefined(typeof(NotLoadedAttribute))) continue;
            string? key = field.GetCustomAttribute<StoredAsAttribute>()?.Key;
            if (field.GetValue(fresh) is INumberedSetting family)
                foreach (var slot in SlotsOf(family, field, key ?? field.Name + "_#")) yield return slot;
            else
                yield return new(key ?? field.Name, DefaultOf(field, fresh), field.SetValue);
        }
    }

    static IEnumerable<Slot> SlotsOf(INumberedSetting family, FieldInfo field, string key)
    {
        for (int i = family.First; i <= family.Last; i++)
        {
            int number = i;
            yield return new(key.Replace("#", number.ToString(CultureInfo.InvariantCulture)), family.Get(number),
                (settings, value) => ((INumberedSetting)field.GetValue(settings)!).Set(number, value));
        }
    }

    static object DefaultOf(FieldInfo field, ZtGameSetting fresh) =>
        field.GetCustomAttribute<LoadsAttribute>() is { } loads
            ? Convert.ChangeType(loads.Value, field.FieldType, CultureInfo.InvariantCulture)
            : field.GetValue(fresh)!;

    sealed record Slot(string Key, object Default, Action<object, object> Put);
}
