/*
 * Builds a card for one boss, then lets Write set all that depends on the season. The constructor
 * lays out the land, the figure, the words and the frames, but leaves sizes, light and visibility
 * open, so Write has to follow it and to be called again when the season, the grade or the waiting
 * reward changes. The countdowns read the season's clock through functions and need no Write to go
 * on.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>One of the bosses who take turns: he waits now, or says when he comes. The best grade against him stays on it.</summary>
sealed class BossCard : Button
{
    /// <summary>
    /// Fourteen days, 1,209,600 seconds, the length counted for each whole season still in between.
    /// </summary>
    const int SecondsOfSeason = 14 * 86400;
    const float Corners = 18, Taller = 1.25f, Wide = 1.2f;

    static readonly Surface Rim = Surface.None with { Border = Style.PaperLine, BorderWidth = 2, Radius = Corners };

    /// <summary>The light over those who don't wait.</summary>
    static readonly SKColor Dusk = new(196, 182, 214);

    readonly RaidBoss _boss;
    readonly float _size;
    readonly bool _leads;
    readonly PlaceView _land = new(Corners);
    readonly Sprite _figure;
    readonly Label _name, _line = new(Style.NoteLight) { Name = "line" };
    readonly CountdownLabel _comes, _ends;
    readonly GradeMedal _medal = new(48) { Pin = new(0, 0, 12, 12) };
    readonly Panel _rim = new(Rim) { Fills = true };
    readonly Control _frame;
    readonly Badge _badge = new() { Pin = new(1, 0, 6, -8) };

    /// <param name="size">The boss's height: he is taller than his card, which shows who looks out of it.</param>
    /// <param name="leads">To the raid, where the season's boss shows more; there is nothing beside this card.</param>
    public BossCard(RaidBoss boss, float size, Action<RaidBoss> clicked, bool leads = false) : base(Surface.None)
    {
        (_boss, _size, _leads) = (boss, size, leads);
        // The leading card has a fixed honey border; the others have the frame of a chosen card.
        // Write shows either only for the boss who waits now.
        _frame = leads ? new Panel(Rim with { Border = Style.Honey, BorderWidth = 6 }) { Fills = true } : new ChosenFrame { Fills = true };
        Name = $"boss{boss.Number}";
        Keeps = true;
        Clicked += () => clicked(boss);
        _name = Words.Term(boss.Name, Style.HeadingLight);
        _comes = new(SecondsUntilHeComes, Style.NoteLight, Align.Start, "Raid/ComesIn");
        _ends = new(static () => RaidSeason.SecondsLeft, Style.NoteLight, Align.Start, "Raid/EndsIn");
        _figure = _land.Add(new Sprite { Picture = boss.Figure!, Pin = new(1, 0, size * .08f, 4) });
        // Added after the figure, so it darkens the figure as well as the land.
        _land.Add(new Shade(Colour(boss)) { Fills = true });
        _land.Land = boss.Stage;
        Content =
        [
            _land,
            new Column { Fills = true, Pad = new(16, 0, 16, 12), Along = Align.End, Gap = 2, Content = [_name, _line, _comes, _ends] },
            _medal, _rim, _frame, _badge,
        ];
    }

    public void Write()
    {
        // Both can be true of different cards at once: one boss may wait while another still has a
        // season's reward to give.
        bool isNow = _boss == RaidBoss.OfSeason && RaidSeason.IsOpen, pays = _boss == SeasonReward.Boss && SeasonReward.IsWaiting;
        Grow = isNow ? Taller : 1;
        // The figure grows with the card: at a size of 200 the boss who waits now is 250 high and
        // 300 wide.
        _figure.Height = Grow * _size;
        _figure.Width = _figure.Height * Wide;
        _land.Light = _figure.Color = isNow ? default : Dusk;
        _name.Style = isNow ? Style.TitleLight : Style.HeadingLight;
        _line.Style = isNow ? Style.LevelLight : Style.NoteLight;
        // The word for the last season is seen only on a card that pays and isn't on now, as the
        // next step hides the line otherwise.
        _line.Term = isNow ? "Raid/Now" : "Raid/LastSeason";
        _line.Active = isNow || pays;
        // It takes the line's place, so a card never shows both, and between seasons there is no
        // time to count down to.
        _comes.Active = !_line.Active && RaidSeason.IsOpen;
        _ends.Active = isNow && _leads;
        _medal.Grade = _boss.Grade;
        (_frame.Active, _rim.Active, _badge.Active) = (isNow, !isNow, pays);
    }

    /// <summary>Dark behind the words, as dark as his land.</summary>
    static SKColor Colour(RaidBoss boss) => Colors.Hex(boss.Number switch
    {
        1 => 0x6A1E22,
        2 => 0x2A3048,
        4 => 0x2A2460,
        _ => 0x1E4A90,
    });

    long SecondsUntilHeComes()
    {
        // Adding the count before the remainder keeps the difference from going below zero. With
        // four in the round, turn 1 seen from turn 3 is (1 - 3 + 4) % 4 = 2 ahead. A missing turn
        // counts as 0.
        int seasons = RaidBoss.Round.Length, ahead = ((_boss.Turn ?? 0) - (RaidBoss.OfSeason?.Turn ?? 0) + seasons) % seasons;
        // The next boss comes when this season ends, so only seasons beyond the first add to it: 2
        // ahead means the time left and fourteen days more.
        return RaidSeason.SecondsLeft + (long)Math.Max(0, ahead - 1) * SecondsOfSeason;
    }

    sealed class Shade(SKColor colour) : Control
    {
        protected override void Paint(SKCanvas canvas)
        {
            SKColor[] colours = [colour.WithAlpha(245), colour.WithAlpha(190), colour.WithAlpha(0)];
            // It runs from the bottom left corner, nearly solid behind the words, towards the top
            // and is clear from .86 on, which leaves the figure's side bright.
            using var shade = SKShader.CreateLinearGradient(new(0, Size.Height), new(Size.Width * .7f, 0), colours, [0, .36f, .86f], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsDither = true, Shader = shade };
            canvas.DrawRect(Bounds, paint);
        }
    }
}
