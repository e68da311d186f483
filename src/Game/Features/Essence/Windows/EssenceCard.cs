using Tarnwick.Art.Icons;
using Tarnwick.Art.Places;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

/// <summary>How far a world's essence is, what it gives now and next, and what waits at its last level.</summary>
sealed class EssenceCard : Panel
{
    readonly Label _world = new(Style.HeadingText) { Name = "world", Plain = true }, _level = new(Style.SoftText) { Name = "level", Term = "Essence/Level" };
    readonly Label _number = new(Style.SoftText) { Name = "number", Term = "Essence/World", Grow = 1 };
    readonly LevelBars _bars = new() { Height = 16 };
    readonly StatRow _attack = new(Icon.Power, "New/Attack_Power");
    readonly IconView _flag = new("", 34);
    readonly Label _collected = new(Style.BodyText, Align.End) { Name = "collected", Plain = true };
    readonly Label _when = new(Style.NoteText), _reward = new(Style.BodyText) { Name = "reward", Plain = true };

    public EssenceCard() : base(Style.Window with { Radius = 20, Shadow = 10 })
    {
        Solid = true;
        Add(new Column
        {
            Pad = new(16, 12),
            Gap = 7,
            Content =
            [
                _world, new Row { Content = [_number, _level] }, _bars, _attack,
                new Row { Height = 38, Gap = 8, Content = [_flag, Words.Term("Essence/Collected", Style.SoftText).Growing(), _collected] },
                new Panel(Style.Well)
                {
                    Height = 68,
                    Content =
                    [
                        new Row
                        {
                            Fills = true,
                            Pad = new(12, 0),
                            Gap = 10,
                            Content = [new IconView(Icon.Gift, 44), new Column { Grow = 1, Along = Align.Center, Content = [_when, _reward] }],
                        },
                    ],
                },
            ],
        });
    }

    public void Show(WorldEssence essence)
    {
        _world.Text = StageNames.World(essence.World);
        _number.Values = [essence.World + 1];
        _level.Values = [essence.Level, WorldEssence.FullLevel];
        _bars.Show(essence.Level, EssenceBottle.Colour(essence.World));
        _attack.Show(new(essence.AttackAt(essence.Level), essence.IsFull ? null : essence.AttackAt(essence.Level + 1)));
        _flag.Picture = PlacePictures.FlagOf(essence.World);
        _collected.Text = Words.Whole(essence.Collected);
        _when.Term = essence.IsClaimed ? "Essence/Claimed" : "Essence/AtLast";
        _when.Values = [WorldEssence.FullLevel];
        _reward.Text = essence.Tickets is { } tickets
            ? $"{Scene.Terms[GoodsKind.Of(tickets.Kind).Name]} ×{tickets.Count}"
            : $"{Scene.Terms[essence.RewardName]} {essence.RewardText}";
        _reward.Style = essence.IsFull ? Style.GainText : Style.BodyText;
    }

    /// <summary>A bar for each level.</summary>
    sealed class LevelBars : Control
    {
        const float Gap = 4;

        int _level;
        SKColor _color;

        public void Show(int level, SKColor color)
        {
            Show(ref _level, level);
            Show(ref _color, color);
        }

        protected override void Paint(SKCanvas canvas)
        {
            float each = (Size.Width + Gap) / WorldEssence.FullLevel;
            for (int i = 0; i < WorldEssence.FullLevel; i++)
                canvas.DrawRoundRect(SKRect.Create(i * each, 0, each - Gap, Size.Height), 5, 5, Pens.Fill(i < _level ? _color : Style.PaperLine));
        }
    }
}
