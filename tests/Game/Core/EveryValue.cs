using System.Collections;
using System.Reflection;

namespace Tarnwick.Tests.Core;

/// <summary>Finds each saved value once, wherever in the player's data it stands.</summary>
static class EveryValue
{
    public static IEnumerable<Saved> Of(DB_PlayerGameData data) =>
        Below(data).DistinctBy(value => value, ReferenceEqualityComparer.Instance).Select(value => new Saved(value));

    static IEnumerable<object> Below(object holder)
    {
        if (holder.GetType().GetProperty("Value") != null) return [holder];
        if (holder is IEnumerable many) return many.Cast<object>().SelectMany(Below);
        return holder.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(field => !field.FieldType.IsValueType && !field.FieldType.IsSubclassOf(typeof(Delegate)))
            .SelectMany(field => Below(field.GetValue(holder)!));
    }
}

sealed class Saved(object value)
{
    readonly PropertyInfo _content = value.GetType().GetProperty("Value")!;

    public string Key { get; } = (string)value.GetType().GetMethod("GetKeyName")!.Invoke(value, null)!;

    public object? Value
    {
        get => _content.GetValue(value);
        set => _content.SetValue(value, value);
    }

    /// <summary>Something that no other value of this type holds.</summary>
    public void Change(int number) => _content.SetValue(value, _content.PropertyType == typeof(bool)
        ? !(bool)Value!
        : Convert.ChangeType(number, _content.PropertyType));
}
