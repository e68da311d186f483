using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>Where she goes next, how far she is there, and what waits in the next box.</summary>
sealed class PlaceBubble : Node
{
    readonly Action _enter;

    /// <param name="place">Counted over all maps.</param>
    public PlaceBubble(int place, BubbleSpot spot, Action enter)
    {
        _enter = enter;
        (X, Y, Width, Height) = (spot.Box.Left, spot.Box.Top, spot.Box.Width, spot.Box.Height);
        var paper = Style.ChosenCard with { Top = Style.White, Bottom = Style.Paper, Border = Style.Honey, BorderWidth = 4, Radius = 24, Shadow = 16 };
        Add(new SpeechBubble(Written(place), spot.Tail, spot.At, paper) { Fills = true });
    }

    Column Written(int place)
    {
        int won = Explorer.StagesWonAt(place);
        var pips = new StagePips();
        pips.Show(won, !Explorer.IsDone);
        return new()
        {
            Fills = true,
            Pad = new(2, 0),
            Gap = 8,
            Content =
            [
                new Row
                {
                    Content =
                    [
                        Words.Term($"New/ExploreStageName_{place}", Style.HeadingText).Growing(),
                        Words.Term("Explore/Stage", Style.NoteText, Align.End, Math.Min(won + 1, Explorer.StagesOfPlace), Explorer.StagesOfPlace),
                    ],
                },
                pips,
                new Node { Grow = 1 },
                NextBox(),
            ],
        };
    }

    Row NextBox()
    {
        int stage = Math.Min(Explorer.Won, Explorer.Stages - 1);
        bool startsAtOnce = Explorer.Won == 0;
        var go = Buttons.Make(startsAtOnce ? "Dungeons/Fight" : "Explore/Go", Style.Honey, _enter, style: Style.HeadingLight).Named("main").Sized(150, 60);
        go.Interactable = !startsAtOnce || Explorer.Key.Value > 0;
        return new()
        {
            Gap = 10,
            Content = [new IconView(ExplorationBox.PictureOf(stage), 58), Words.Term("Explore/Weapons", Style.BodyText, Align.Start, ExplorationBox.CountOf(stage)).Growing(), go],
        };
    }
}
