using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>One of the three boards above a game. They are opaque, since each place has something loud behind them.</summary>
sealed class MiniGameBoard : Panel
{
    public const float BoardHeight = 92;

    public static readonly Surface Ground = new(Style.Plum, Style.PlumDeep, 20, Colors.Hex(0xFFFFFF, 120), 3, Shadow: 8);

    public static readonly TextStyle Digits = Style.DisplayLight with { Size = 50 };

    public MiniGameBoard(float width, params Node?[] content) : base(Ground)
    {
        Width = width;
        Height = BoardHeight;
        Add(new Row { Fills = true, Pad = new(20, 6, 18, 8), Gap = Style.Gap, Content = content });
    }
}
