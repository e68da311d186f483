/*
 * Walks an object's public fields and collections by reflection and wraps each saved value it
 * finds in a Saved, through which tests read, change and name it without knowing its type.
 * Whatever has a property called Value counts as a saved value, and the walk goes no deeper there.
 */
using System.Collections;
using System.Reflection;

namespace Tarnwick.Game.Core;

/// <summary>Finds each saved value once, wherever in the player's data it stands.</summary>
static class EveryValue
{
    /// <summary>
    /// Compared by reference, so values with equal content all stay, while one reached by two paths
    /// comes once.
    /// </summary>
    public static IEnumerable<Saved> Of(object holder) =>
        Below(holder).DistinctBy(value => value, ReferenceEqualityComparer.Instance).Select(value => new Saved(value));

    static IEnumerable<object> Below(object holder)
    {
        if (holder.GetType().GetProperty("Value") != null) return [holder];
        if (holder is IEnumerable many) return many.Cast<object>().SelectMany(Below);
        // Followed fields must not be null or lead back to their holder, as the walk would fail or
        // never end.
        return holder.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(field => !field.FieldType.IsValueType && !field.FieldType.IsSubclassOf(typeof(Delegate)))
            .SelectMany(field => Below(field.GetValue(holder)!));
    }
}

sealed class Saved(object stored)
{
    readonly PropertyInfo _content = stored.GetType().GetProperty("Value")!;

    public string Key { get; } = (string)stored.GetType().GetMethod("GetKeyName")!.Invoke(stored, null)!;

    public object? Value
    {
        get => _content.GetValue(stored);
        set => _content.SetValue(stored, value);
    }

    /// <summary>Something that no other value holds, nor a narrower type can.</summary>
    public void Change(int number) => Value = Value switch
    {
        bool isOn => !isOn,
        int => number,
        long => number + (1L << 40),
        float => number + .5f,
        decimal => number + .5m,
        _ => $"{number}",
    };
}
