using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>
/// Cards fly out of the chest to both its sides, from the middle outwards. The best one so far waits above it and steps aside
/// for a better one.
/// </summary>
sealed class ChestTable : RevealTable
{
    const float BestWidth = 212, BestHeight = 258, BestTop = 122, Nearest = 210, Top = 76, Edge = 14, StepSeconds = .2f, Arc = 150, TurnOfColumn = 2;

    /// <summary>Where cards come from, below the middle of the best one.</summary>
    const float ChestTop = 640;

    readonly int[] _bestSoFar;
    readonly (int Rows, float Width, float Height, float Across, float Down, float Sinks) _grid;
    int _leads = -1;

    public ChestTable(IReadOnlyList<BoxedWeapon> weapons) : base(1)
    {
        Fills = true;
        _bestSoFar = new int[weapons.Count];
        for (int i = 1; i < weapons.Count; i++) _bestSoFar[i] = weapons[i].Index > weapons[_bestSoFar[i - 1]].Index ? i : _bestSoFar[i - 1];
        _grid = weapons.Count switch
        {
            <= 11 => (1, 134, 166, 148, 182, 5.4f),
            <= 21 => (2, 134, 166, 148, 182, 5.4f),
            <= 43 => (3, 106, 130, 116, 142, 3),
            _ => (4, 98, 118, 108, 126, 1.8f),
        };
    }

    public override float Falls => .3f;

    /// <summary>The card that will be the best of all; it is the only large one.</summary>
    public int Best => _bestSoFar[^1];

    public override void Fall(RevealPlace place, float t)
    {
        int card = Array.IndexOf(Places, place);
        var (x, y, size) = _bestSoFar[card] == card ? Above(place) : (0, 0, 1);
        float away = 1 - Ease.OutCubic(t);
        place.ShiftX = x + (Size.Width / 2 - place.X - place.Size.Width / 2 - x) * away;
        place.ShiftY = y + (ChestTop - place.Y - place.Size.Height / 2 - y) * away - Arc * 4 * away * (1 - away);
        place.Scale = size * (1 - .8f * away);
        place.Alpha = Math.Min(1, t * 4);
        if (t > 0 && _bestSoFar[card] == card) Lead(card);
    }

    protected override void LayOut(SKRect room)
    {
        float middle = room.MidX;
        for (int i = 0, side = 0; i < Places.Length; i++)
        {
            if (i == Best)
            {
                Places[i].Arrange(middle - BestWidth / 2, room.Top + BestTop, BestWidth, BestHeight);
                continue;
            }
            int way = side % 2 == 0 ? -1 : 1, column = side / 2 / _grid.Rows, row = side / 2 % _grid.Rows;
            side++;
            float far = Nearest - (148 - _grid.Across) / 2 + column * _grid.Across;
            Places[i].Arrange(middle + way * far - _grid.Width / 2, room.Top + Top - Edge + row * _grid.Down + column * column * _grid.Sinks, _grid.Width, _grid.Height);
            Places[i].Tilt = way * column * TurnOfColumn * _grid.Across / 148;
        }
    }

    /// <summary>Where it is on its way from its own place to that of the best one.</summary>
    (float X, float Y, float Size) Above(RevealPlace place) =>
        (Size.Width / 2 - place.X - place.Size.Width / 2, BestTop + BestHeight / 2 - place.Y - place.Size.Height / 2, BestHeight / place.Size.Height);

    void Lead(int card)
    {
        if (_leads == card) return;
        if (_leads >= 0)
        {
            var last = Places[_leads];
            last.ShiftTo(0, 0, StepSeconds);
            last.ScaleTo(1, StepSeconds);
        }
        _leads = card;
    }
}
