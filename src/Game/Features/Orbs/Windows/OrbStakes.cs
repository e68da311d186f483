using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>What is at stake: the orb in the slot and the one that is being made, and what each quality brings there.</summary>
sealed class OrbStakes : Column
{
    readonly IconView _nowOrb = new("", 60), _nextOrb = new("", 80);
    readonly Label _now = new(Style.HeadingText with { Color = Style.TextSoft }) { Plain = true }, _next = new(Style.TitleText) { Plain = true };
    readonly Label _nowAttack = new(Style.SoftText) { Plain = true }, _nextAttack = new(Style.GainText) { Plain = true };
    readonly OrbBonusRow[] _bonuses;

    public OrbStakes()
    {
        Pad = new(12, 8, 12, 12);
        Gap = 4;
        _bonuses = [.. OrbSlot.All[0].Bonuses.Select(static _ => new OrbBonusRow())];
        Content =
        [
            new Row { Along = Align.Center, Gap = 12, Height = 84, Content = [_nowOrb, _now, new GrowthArrow(), _nextOrb, _next] },
            new Row { Along = Align.Center, Gap = 10, Height = 34, Content = [Words.Term("Orbs/Attack", Style.BodyText), _nowAttack, new GrowthArrow(), _nextAttack] },
            .. _bonuses,
        ];
    }

    public void Show(OrbSlot slot, int quality)
    {
        int now = slot.Quality.Value;
        (_nowOrb.Picture, _nextOrb.Picture) = (OrbSlot.PictureOf(now), OrbSlot.PictureOf(quality));
        (_now.Text, _next.Text) = ($"{now * 10}%", $"{quality * 10}%");
        (_nowAttack.Text, _nextAttack.Text) = (Attack(now), Attack(quality));
        _next.Color = _nextAttack.Color = quality > now ? Style.TextGain : Style.TextSoft;
        int coming = slot.Bonuses.Select(static bonus => bonus.FromGrade).FirstOrDefault(from => from > quality);
        for (int i = 0; i < _bonuses.Length; i++) _bonuses[i].Show(slot, slot.Bonuses[i], quality, slot.Bonuses[i].FromGrade == coming);
    }

    static string Attack(int quality) => $"+{quality * OrbStat.PercentOfQuality}%";
}
