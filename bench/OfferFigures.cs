using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Hud;
using Tarnwick.Game.Features.Offers;

namespace Tarnwick.Bench;

/// <summary>What limited offers ask of each frame while nobody looks at them.</summary>
static class OfferFigures
{
    const int Frames = 6_000;

    static readonly TimeSpan Frame = TimeSpan.FromSeconds(GameClock.StepSeconds);

    public static readonly Figure[] All =
    [
        new("All limited offers run, the shop is closed: a frame", "µs", 50, 100, Running),
    ];

    /// <summary>A scene with nothing but what offers need: their icon, their herald and the hub's second.</summary>
    static double Running()
    {
        var clock = new SetClock(DateTimeOffset.UnixEpoch.AddYears(57));
        using var game = new TarnwickGame(new GameOptions { Clock = clock });
        foreach (var offer in LimitedOffer.All) ShopManager.instance.OfferOnce(offer.Slot);
        LimitedOffers.Ins.Seen();
        double bare = Measure(game, () => clock.Pass(Frame));
        game.Scene.Root.Add(new OfferHerald());
        game.Scene.Root.Add(new OfferMark());
        int frame = 0;
        return Measure(game, () =>
        {
            clock.Pass(Frame);
            if (++frame % 60 == 0) LimitedOffers.Ins.Review();
        }) - bare;
    }

    static double Measure(TarnwickGame game, Action each)
    {
        for (int i = 0; i < 60; i++) game.Scene.Step();
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < Frames; i++)
        {
            game.Scene.Step();
            each();
        }
        return watch.Elapsed.TotalMicroseconds / Frames;
    }
}
