/*
 * Shows either how near the next fever is or how much of it is left, in words, an amount and a
 * gauge that switch together. It keeps nothing of the round: RhythmWorld calls Show on each of its
 * frames, and the state is worked out anew from Fever and Charge.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>How far it is to the next fever, and what is left of it.</summary>
sealed class RhythmBoard : Row
{
    static readonly Surface Charging = Looks.Bar(Style.Coral), Burning = Looks.Bar(Style.Honey);

    readonly Label _words = new(Style.BodyLight) { Name = "fever" };
    readonly NumberLabel _amount = new(Style.BodyLight, Align.End) { Width = 110 };
    readonly Gauge _share = Looks.Gauge(Style.Coral, 22);

    public RhythmBoard()
    {
        Gap = Style.Gap;
        Content = [new IconView(Icon.Star, 50), new Column { Grow = 1, Along = Align.Center, Gap = 7, Content = [new Row { Content = [_words.Growing(), _amount] }, _share] }];
    }

    public void Show(RhythmRound round)
    {
        bool isFever = round.Fever > 0;
        _words.Term = isFever ? "MiniGame/Rhythm/AnySide" : "MiniGame/Rhythm/ToFever";
        _share.Filled = isFever ? Burning : Charging;
        // Charge is cast because two ints would divide to 0 until it is full: 25 of 100 gives .25.
        _share.Fill = isFever ? round.Fever / RhythmRound.FeverSeconds : (float)round.Charge / RhythmRound.TapsToFever;
        // On the stack, so that no string is made each frame. "100 / 100" takes 9 of the 16
        // characters.
        Span<char> written = stackalloc char[16];
        int length;
        if (isFever) written.TryWrite(Numbers.Marks, $"{round.Fever:0.0}", out length);
        else written.TryWrite($"{round.Charge} / {RhythmRound.TapsToFever}", out length);
        _amount.Write(written[..length]);
    }
}
