namespace Tarnwick.Engine;

public enum StoredKind { Bool, Int, Long, Float, Double, Decimal, Text }

/// <summary>One value of the preference store. It reads back exactly as written; read as another kind of number it saturates.</summary>
public readonly record struct StoredValue
{
    readonly decimal _exact;
    readonly double _real;
    readonly string? _text;

    StoredValue(StoredKind kind, decimal exact = 0, double real = 0, string? text = null) =>
        (Kind, _exact, _real, _text) = (kind, exact, real, text);

    public StoredKind Kind { get; }
    public bool IsText => Kind == StoredKind.Text;

    public static implicit operator StoredValue(bool value) => new(StoredKind.Bool, exact: value ? 1 : 0);
    public static implicit operator StoredValue(int value) => new(StoredKind.Int, exact: value);
    public static implicit operator StoredValue(long value) => new(StoredKind.Long, exact: value);
    public static implicit operator StoredValue(float value) => new(StoredKind.Float, real: value);
    public static implicit operator StoredValue(double value) => new(StoredKind.Double, real: value);
    public static implicit operator StoredValue(decimal value) => new(StoredKind.Decimal, exact: value);
    public static implicit operator StoredValue(string value) => new(StoredKind.Text, text: value);

    public bool AsBool => IsReal ? _real != 0 : _exact != 0;
    public int AsInt => (int)Math.Clamp(AsLong, int.MinValue, int.MaxValue);
    public long AsLong => IsReal ? (long)_real : (long)Math.Clamp(_exact, long.MinValue, long.MaxValue);
    public float AsFloat => (float)AsDouble;
    public double AsDouble => IsReal ? _real : (double)_exact;
    public decimal AsDecimal => IsReal ? Numbers.ToDecimal(_real) : _exact;
    public string AsText => _text ?? "";

    bool IsReal => Kind is StoredKind.Float or StoredKind.Double;
}
