using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One heroine of the first choice at her home; her weapon reaches out of the frame. She comes forward when she is looked at.</summary>
public sealed class StarterCard : Button
{
    const float CardWidth = 440, CardHeight = 700, FeetBelow = 110, Round = 28, Border = 10, InFront = .82f;

    static readonly Surface RestingFrame = Surface.None with { Border = Style.White, BorderWidth = 4, Radius = Round };
    static readonly Surface LookedAtFrame = RestingFrame with { Border = Style.Honey, BorderWidth = Border };

    readonly Panel _frame = new(RestingFrame) { Fills = true };

    public StarterCard(Starter starter, Action clicked) : base(new(Style.Paper, Style.Sky, Round), clicked)
    {
        Name = $"starter{starter.Character}";
        Width = CardWidth;
        Height = CardHeight;
        var home = new HomeView(new Node(), 1 + FeetBelow / CardHeight) { Fills = true };
        home.Show(starter.Character);
        Add(new RoundedView(Round) { Fills = true, Content = [home] });
        Add(_frame);
        Add(new RoundedView(Round - Border, Sides.Left | Sides.Top | Sides.Right)
        {
            Width = CardWidth - 2 * Border,
            Height = CardHeight - Border,
            Pin = new(.5f, 0),
            Content = [new LivingFigure($"{starter.Character}_Illust", InFront).Pinned(.5f, 1, 0, FeetBelow + Border)],
        });
        Add(new Panel(Style.Ribbon) { Pin = new(.5f, 1, 0, -18), Pad = new(36, 6), Content = [Words.Term($"New/ChrName{starter.Character}", Style.TitleLight, Align.Center)] });
    }

    public bool IsLookedAt
    {
        set
        {
            _frame.Surface = value ? LookedAtFrame : RestingFrame;
            if (IsInScene) this.ScaleTo(value ? 1 : .93f, .25f, Ease.OutBack);
        }
    }
}
