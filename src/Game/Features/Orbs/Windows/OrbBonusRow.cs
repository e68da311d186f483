/*
 * Shows one reward of a slot: a star, the quality it needs, the bonus and, where it applies, the
 * place it opens. Show sets all of this anew from its arguments, so a row can be reused for
 * another slot or reward.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>One of a slot's further bonuses, and the quality that brings it.</summary>
sealed class OrbBonusRow : Panel
{
    readonly IconView _star = new("", 28);
    readonly Label _from = new(Style.NoteText) { Plain = true, Width = 52 };
    readonly Label _name = new(Style.BodyText) { Name = "bonus" }, _more = new(Style.NoteText);

    public OrbBonusRow() : base(Surface.None)
    {
        Grow = 1;
        Add(new Row { Fills = true, Pad = new(10, 0), Gap = 8, Content = [_star, _from, new Column { Grow = 1, Along = Align.Center, Content = [_name, _more] }] });
    }

    /// <param name="isNext">The next one to be reached.</param>
    public void Show(OrbSlot slot, OrbStat.SlotReward reward, int quality, bool isNext)
    {
        bool isLit = quality >= reward.FromGrade;
        Surface = isNext ? Style.ChosenCard : Surface.None;
        _star.Picture = IconPictures.Name(isLit ? Icon.Star : Icon.StarOff);
        _from.Text = $"{reward.FromGrade * 10}%";
        _name.Term = $"Orbs/{reward.Bonus.Stat}";
        _name.Values = [BonusWords.Write(reward.Bonus)];
        _name.Style = isLit || isNext ? Style.BodyText : Style.SoftText;
        // True only for a reward at quality 6, the one that opens the next place, and not in the
        // last slot.
        _more.Active = slot.OpensNext(reward.FromGrade);
        _more.Term = "Orbs/OpensNext";
        // Number counts from 0, so the next slot's shown number is Number + 2: slot 0 names place
        // 2.
        _more.Values = [slot.Number + 2];
    }
}
