using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>What a slot gives with its orb, and what better ones would add.</summary>
sealed class SlotFacts : Panel
{
    readonly Label _name = new(Style.BodyText) { Term = "Orbs/Slot" }, _attack = new(Style.GainText) { Name = "attack", Grow = 1, Plain = true }, _opens = new(Style.NoteText);
    readonly Mark[] _marks = [.. OrbSlot.All[0].Bonuses.Select(static _ => new Mark())];

    public SlotFacts() : base(Style.Card)
    {
        Height = 138;
        Add(new Column
        {
            Fills = true,
            Pad = new(8, 6, 8, 8),
            Gap = 4,
            Content =
            [
                new Row { Height = 30, Pad = new(6, 0), Gap = 10, Content = [_name, Words.Term("Orbs/Attack", Style.SoftText), _attack, _opens] },
                new Row { Grow = 1, Gap = 6, Items = Align.Stretch, Content = _marks },
            ],
        });
    }

    public void Show(OrbSlot slot)
    {
        int quality = slot.Quality.Value;
        _name.Values = [slot.Number + 1];
        _attack.Text = $"+{quality * OrbStat.PercentOfQuality}%";
        _opens.Active = !slot.IsOpen;
        _opens.Term = "Orbs/OpensAfter";
        _opens.Values = [slot.Number];
        for (int i = 0; i < _marks.Length; i++) _marks[i].Show(slot.Bonuses[i], quality);
    }

    /// <summary>A bonus in a few words, with the quality that brings it.</summary>
    sealed class Mark : Panel
    {
        readonly IconView _star = new("", 24);
        readonly Label _from = new(Style.NoteText) { Plain = true }, _bonus = new(Style.NoteText, Align.Center) { Name = "bonus", Wraps = true };

        public Mark() : base(Style.Well)
        {
            Grow = 1;
            var head = new Row { Along = Align.Center, Gap = 4, Content = [_star, _from] };
            Add(new Column { Fills = true, Pad = new(4, 5), Items = Align.Stretch, Content = [head, _bonus.Growing()] });
        }

        public void Show(OrbStat.SlotReward reward, int quality)
        {
            bool isLit = quality >= reward.FromGrade;
            Surface = isLit ? Style.ChosenCard : Style.Well;
            _star.Picture = IconPictures.Name(isLit ? Icon.Star : Icon.StarOff);
            _from.Text = $"{reward.FromGrade * 10}%";
            _bonus.Style = isLit ? Style.NoteText with { Color = Style.Text } : Style.NoteText;
            _bonus.Term = $"Orbs/{reward.Bonus.Stat}";
            _bonus.Values = [BonusWords.Write(reward.Bonus)];
        }
    }
}
