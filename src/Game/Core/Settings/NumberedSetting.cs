namespace Tarnwick.Game.Core;

/// <summary>Settings that differ by a number in their keys, found by that number.</summary>
public sealed class NumberedSetting<T>(int first, T[] values) : INumberedSetting
{
    public int First => first;
    public int Last => first + values.Length - 1;

    public T this[int number]
    {
        get => values[number - first];
        set => values[number - first] = value;
    }

    object INumberedSetting.Get(int number) => this[number]!;
    void INumberedSetting.Set(int number, object value) => this[number] = (T)value;
}

/// <summary>The same without its type, for the loader.</summary>
interface INumberedSetting
{
    int First { get; }
    int Last { get; }
    object Get(int number);
    void Set(int number, object value);
}
