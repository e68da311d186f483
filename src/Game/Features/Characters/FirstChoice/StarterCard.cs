using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One heroine of the first choice; she comes forward when she is looked at.</summary>
public sealed class StarterCard : Button
{
    const float CardWidth = 440, CardHeight = 700, FeetBelow = 110;

    static readonly Surface Resting = new(Style.Paper.Faded(.5f), Style.Plum.Faded(.72f), 28);
    static readonly Surface LookedAt = new(Style.Honey.Lit(.75f).Faded(.85f), Style.Coral.Lit(.3f).Faded(.85f), 28);

    static readonly Surface RestingFrame = Surface.None with { Border = Style.White, BorderWidth = 3, Radius = 28 };
    static readonly Surface LookedAtFrame = RestingFrame with { Border = Style.Honey, BorderWidth = 8 };

    readonly Panel _frame = new(RestingFrame) { Fills = true };

    public StarterCard(Starter starter, Action clicked) : base(Resting, clicked)
    {
        Name = $"starter{starter.Character}";
        Width = CardWidth;
        Height = CardHeight;
        Add(new Node { Fills = true, Clips = true, Content = [new LivingFigure($"{starter.Character}_Illust", .82f).Pinned(.5f, 1, 0, FeetBelow)] });
        Add(_frame);
        Add(new Panel(Style.Ribbon) { Pin = new(.5f, 1, 0, -18), Pad = new(36, 6), Content = [Words.Term($"New/ChrName{starter.Character}", Style.TitleLight, Align.Center)] });
    }

    public bool IsLookedAt
    {
        set
        {
            Surface = value ? LookedAt : Resting;
            _frame.Surface = value ? LookedAtFrame : RestingFrame;
            if (IsInScene) this.ScaleTo(value ? 1 : .93f, .25f, Ease.OutBack);
        }
    }
}
