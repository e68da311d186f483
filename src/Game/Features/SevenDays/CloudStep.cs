/*
 * Draws one cloud of the stair with its reward, its goal and, when its turn has come, a claim
 * button. Size, texts and places are settled in the constructor from the step's row in
 * SevenDayBook, which must exist by then. Write only switches between the looks for taken, next,
 * reached and ahead, and has to be called again for a new state to show. Both buttons end in
 * SevenDayBook.ClaimStep.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>A cloud with what it pays, and how many missions it takes; when its turn has come, the button.</summary>
sealed class CloudStep : Node
{
    const float HalfWidth = 110, Above = 140, Below = 80, Float = 6, FloatSeconds = 5, Paled = .55f;

    static readonly Surface
        Reached = new(Style.Honey.Lit(.35f), Style.Honey, 18, Style.White, 3, Shadow: 4),
        Ahead = new(Style.Plum, Style.PlumDeep, 18, Style.White.WithAlpha(120), 2, Shadow: 4);

    readonly int _step;
    readonly Node _gift;
    readonly Panel _plate = new(Ahead) { Width = 68, Height = 38 };
    readonly IconView _tick = new(Icon.Taken, 36) { X = 12, Y = -46 };
    readonly Label _count = new(Style.HeadingLight, Align.Center) { Name = "count", Plain = true };
    readonly DeedButton _claim;

    /// <param name="isLast">Says who comes instead of showing it.</param>
    public CloudStep(int step, float size, bool isLast)
    {
        _step = step;
        Name = $"step {step}";
        var row = SevenDayBook.Ins.Steps.Rows[step];
        // X is minus half the width, which centres the gift on the node's origin: 300 wide gives
        // -150, the 180 of Gifts gives -90. Only Gifts adds _count, so the last step shows none.
        _gift = isLast ? Words.Term("SevenDays/Heroine", Style.TitleLight, Align.Center).Sized(300, 44) : Gifts(row.Rewards);
        (_gift.X, _gift.Y) = (-_gift.Width / 2, isLast ? -30 : -94);
        if (isLast) (_tick.X, _tick.Y) = (112, -26);
        (_plate.X, _plate.Y) = (-34, isLast ? 20 : 6);
        _plate.Add(Words.Plain($"{row.Goal}", Style.BodyLight, Align.Center).Pinned(.5f, .5f));
        _claim = new DeedButton("Kit/Claim", Style.Honey, () => SevenDayBook.Ins.ClaimStep(step), style: Style.HeadingLight)
        {
            Name = "claim",
            LeadsOn = true,
            Width = 156,
            Height = 54,
            X = -78,
            Y = isLast ? 16 : 2,
        };
        Content =
        [
            new Painting((ink, _) => Paint(ink, HalfWidth * size, Above * size, size, Tone), spill: 12)
            {
                // The box is laid round the node's origin: at size 1.05 it is 231 by 231 and
                // starts at -115.5, -147, and Paint draws at those same distances inside it.
                Line = 0,
                Width = 2 * HalfWidth * size,
                Height = (Above + Below) * size,
                X = -HalfWidth * size,
                Y = -Above * size,
            },
            new Button(Surface.None, () => SevenDayBook.Ins.ClaimStep(step)) { Name = "about", Width = 180, Height = 140, X = -90, Y = -94 },
            _gift,
            _tick,
            _plate,
            _claim,
        ];
    }

    /// <summary>Clouds turn to evening the higher they are.</summary>
    SKColor Tone => Colors.Mix(Style.Paper, Colors.Mix(Style.Violet, Style.White, .45f), Math.Clamp((_step - 2) / 3f, 0, 1));

    public static void Paint(Ink ink, float x, float y, float size, SKColor color) => ink.At(x, y, 0, size,
        () => ink.Shape("M-76,34 C-108,34 -108,0 -80,-4 C-78,-30 -44,-34 -34,-16 C-18,-34 22,-32 32,-12 C48,-26 80,-18 80,0 C106,4 102,34 76,34Z", color));

    public void Write()
    {
        var steps = SevenDayBook.Ins.Steps;
        var state = steps.StateOf(_step);
        // Claimed is a count and _step an index from 0, so they match at the first step not yet
        // taken. With two taken, step 2 gets the button if it is ready, while a ready step 3 shows
        // its goal on the Reached plate.
        bool isTaken = state == ClaimState.Taken, isNext = state == ClaimState.Ready && steps.Claimed == _step;
        _gift.Alpha = isTaken ? Paled : 1;
        _count.Active = !isTaken;
        _tick.Active = isTaken;
        // Plate and button overlap, so one gives way to the other.
        _plate.Active = !isNext;
        _plate.Surface = state is ClaimState.Taken or ClaimState.Ready ? Reached : Ahead;
        _claim.Active = isNext;
    }

    /// <summary>
    /// Swings by 6 either way, once for every 5 that RealTime advances; each step is .37 of a turn
    /// ahead of the one before, so neighbours don't rise together.
    /// </summary>
    protected override void OnFrame() => ShiftY = Float * MathF.Sin(((float)Scene.Clock.RealTime / FloatSeconds + _step * .37f) * MathF.Tau);

    Column Gifts(IReadOnlyList<ItemEarnDataContainer> gifts)
    {
        var looks = gifts.Select(RewardLook.Of).ToArray();
        // Every gift shows its icon, but the count is that of the first, and an empty list would
        // throw here.
        _count.Text = looks[0].Count;
        return new()
        {
            Width = 180,
            Items = Align.Center,
            Content =
            [
                new Row { Along = Align.Center, Content = looks.Select(static look => new IconView(look.Icon, 70)) },
                _count,
            ],
        };
    }
}
