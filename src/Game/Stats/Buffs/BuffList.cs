namespace Tarnwick.Game.Stats;

/// <summary>The buffs in force, by kind. An id is never given twice, so that a late removal hits nobody else's buff.</summary>
sealed class BuffList
{
    static readonly int Kinds = Enum.GetValues<BuffTypes>().Length;

    readonly List<(int Id, float Value)>[] _buffs = [.. Enumerable.Range(0, Kinds).Select(static _ => new List<(int, float)>())];

    /// <summary>Kept ready, since the fight asks far more often than buffs change.</summary>
    readonly float[] _sums = new float[Kinds];

    int _nextId;

    public float Sum(BuffTypes kind) => _sums[(int)kind];

    public int Add(BuffTypes kind, float value)
    {
        _buffs[(int)kind].Add((_nextId, value));
        SumUp(kind);
        return _nextId++;
    }

    public void Remove(BuffTypes kind, int id)
    {
        var buffs = _buffs[(int)kind];
        for (int i = buffs.Count - 1; i >= 0; i--)
            if (buffs[i].Id == id) buffs.RemoveAt(i);
        SumUp(kind);
    }

    public void Remove(BuffTypes kind)
    {
        _buffs[(int)kind].Clear();
        SumUp(kind);
    }

    public void Clear()
    {
        for (int kind = 0; kind < Kinds; kind++) Remove((BuffTypes)kind);
    }

    // added up afresh, so that nothing is left over when the last buff ends
    void SumUp(BuffTypes kind)
    {
        float sum = 0;
        foreach (var (_, value) in _buffs[(int)kind]) sum += value;
        _sums[(int)kind] = sum;
    }
}
