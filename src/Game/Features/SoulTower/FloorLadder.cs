namespace Tarnwick.Game.Features.SoulTower;

/// <summary>The floors around her: the last one she has won, the next one, and what lies above. It moves on when she comes back from a floor.</summary>
sealed class FloorLadder : Column
{
    const int Above = 3;
    const float SecondsToClimb = .5f;

    readonly FloorRow[] _rows = [.. Enumerable.Range(0, Above + 1).Select(static _ => new FloorRow())];
    int _shown = Won;
    bool _hasNews;

    public FloorLadder()
    {
        Gap = 8;
        Clips = true;
        foreach (var row in _rows) Add(row);
    }

    static int Won => DB_PlayerGameData.Ins.soulTowerFloor.Value;

    public void Write()
    {
        if (!_hasNews) _shown = Won;
        for (int row = 0; row < _rows.Length; row++) _rows[row].Show(_shown + Above - row, Above - row);
    }

    /// <summary>The window opens; a floor that was won since is news.</summary>
    public void Enter() => _hasNews = _shown != Won;

    /// <summary>Nothing covers the window any more: she climbs on.</summary>
    public void Tell()
    {
        if (!_hasNews) return;
        _hasNews = false;
        Write();
        float step = _rows[1].Y - _rows[0].Y;
        foreach (var row in _rows)
        {
            row.ShiftY = -step;
            row.ShiftTo(0, 0, SecondsToClimb, Ease.OutBack);
        }
    }
}
