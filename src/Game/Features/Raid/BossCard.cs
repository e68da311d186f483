using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>One of the bosses who take turns: he waits now, or says when he comes. The best grade against him stays on it.</summary>
sealed class BossCard : Node
{
    const int DaysOfSeason = 14, SecondsOfDay = 86400;

    readonly RaidBoss _boss;
    readonly float _size;
    readonly PlaceCard _card;
    readonly GradeMedal _medal = new(50) { Pin = new(1, 0, -12, 12) };

    /// <param name="size">Of the boss on it.</param>
    public BossCard(RaidBoss boss, float size, Action enter)
    {
        (_boss, _size) = (boss, size);
        Grow = 1;
        _card = Add(new PlaceCard(boss.Name, Colour(boss), enter, Words.Term("Raid/Now", Style.LevelLight)) { Name = $"boss{boss.Number}", Fills = true });
        Add(_medal);
    }

    public void Write()
    {
        bool isNow = _boss == RaidBoss.OfSeason;
        _card.Show(_boss.Stage, _boss.Figure!, _size, isNow ? null : TextTable.Fill(TD.Text("Raid/InDays"), DaysLeft()));
        _medal.Grade = _boss.Grade;
    }

    static SKColor Colour(RaidBoss boss) => Colors.Hex(boss.Number switch
    {
        1 => 0x6A1E22,
        2 => 0x2A3048,
        4 => 0x2A2460,
        _ => 0x1E4A90,
    });

    /// <summary>Until his next season begins.</summary>
    int DaysLeft()
    {
        int seasons = RaidBoss.Round.Length, ahead = ((_boss.Turn ?? 0) - (RaidBoss.OfSeason?.Turn ?? 0) + seasons) % seasons;
        return (int)(RaidSeason.SecondsLeft / SecondsOfDay) + 1 + (ahead - 1) * DaysOfSeason;
    }
}
