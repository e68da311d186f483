namespace Tarnwick.Game.Core;

/// <summary>One star of a board, and the value that it holds.</summary>
public readonly struct BoardPlace
{
    const int Closed = 0, Kept = 1, Rolling = 2;

    readonly GrowthBoard _board;
    readonly DB_PrefFloat _value;
    readonly DB_PrefInt _state;

    internal BoardPlace(GrowthBoard board, int number, DB_PrefFloat value, DB_PrefInt state) => (_board, Number, _value, _state) = (board, number, value, state);

    public int Number { get; }

    /// <summary>The level that it needs.</summary>
    public int OpensAt => _board.OpensAt(Number);
    public long Price => _board.OpeningPrice(Number);

    public bool IsOpen => _state.Value != Closed;

    /// <summary>Kept out of rolls by the player.</summary>
    public bool IsLocked => _state.Value == Kept;
    public bool Rolls => _state.Value == Rolling;

    public float Value => _value.Value;
    public int Grade => _board.GradeOf(Value);

    internal void Open(float value)
    {
        _state.Value = Rolling;
        Set(value);
    }

    internal void Set(float value) => _value.Value = value;

    internal void TurnLock() => _state.Value = IsLocked ? Rolling : Kept;
}
