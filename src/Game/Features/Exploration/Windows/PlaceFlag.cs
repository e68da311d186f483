using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>A place that is won: its flag, and its name below.</summary>
sealed class PlaceFlag : Node
{
    const float WidthOfAll = 240, Foot = 62;

    static readonly TextStyle Name17 = Style.NoteLight with { OutlineWidth = 4 };

    /// <param name="at">Where the pole stands.</param>
    public PlaceFlag(int place, SKPoint at)
    {
        (Width, Height) = (WidthOfAll, 110);
        (X, Y) = (at.X - WidthOfAll / 2, at.Y - Foot);
        Flag = Add(new Painting(static (ink, _) => ink.At(WidthOfAll / 2, Foot, 0, 1, () => Paint(ink))) { Fills = true, Line = 2.6f });
        Add(Words.Term($"New/ExploreStageName_{place}", Name17, Align.Center).Pinned(.5f, 1, 0, -2));
    }

    public Node Flag { get; }

    static void Paint(Ink ink)
    {
        ink.Relief = 3;
        ink.Dot(0, 3, 26, 9, Colors.Ink.WithAlpha(70));
        ink.Oval(0, 0, 21, 9, Style.Honey);
        ink.Shape("M-3,0 L-3,-56 L3,-56 L3,0Z", Colors.Hex(0xC98A5A));
        ink.Shape("M3,-54 C18,-60 28,-48 46,-54 L46,-24 C28,-18 18,-30 3,-24Z", Style.Mint);
        ink.Stroke("M16,-40 L22,-33 L34,-46", SKColors.White, 5);
        ink.Oval(0, -59, 5, 5, Style.Honey);
    }
}
