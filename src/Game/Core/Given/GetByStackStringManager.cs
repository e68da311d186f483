using System.Collections;
using System.Globalization;

namespace Tarnwick.Game.Core;

/// <summary>Reads a value out of maps, lists and objects by a path such as "a.b.3.c".</summary>
public static class GetByStackStringManager
{
    /// <summary>The value, or null where the path leads nowhere.</summary>
    public static object? GetValue(object targetObject, string value_stack)
    {
        object? value = targetObject;
        foreach (string step in value_stack.Split('.'))
        {
            value = value switch
            {
                IDictionary map => map.Contains(step) ? map[step] ?? Nothing(step) : null,
                IList list => int.TryParse(step, NumberStyles.None, CultureInfo.InvariantCulture, out int at) && at < list.Count ? list[at] : null,
                null => null,
                _ => value.GetType().GetField(step)?.GetValue(value),
            };
        }
        return value;
    }

    static object? Nothing(string key)
    {
        RunningGame.Current.Find<GameLog>()?.Error($"There is nothing under the key {key}. Are the map's keys texts?");
        return null;
    }
}
