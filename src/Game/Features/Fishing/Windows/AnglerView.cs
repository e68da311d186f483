using Tarnwick.Art.Waters;
using Tarnwick.Game.Features.Characters;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The player's leader with her rod. Her legs swing, she blinks, and is glad or sorry about what she has pulled out.</summary>
sealed class AnglerView(FishingTrip trip, Func<bool> isShowing) : Node
{
    const float SheX = 318, SheY = 578, ThrowSeconds = .2f, BlinkEvery = 3.7f, BlinkSeconds = .15f, SwingsPerSecond = 1.4f;

    readonly Dictionary<(AnglerDeed, int), Pose> _poses = [];
    (int Heroine, int Rod) _who = (-1, -1);

    sealed record Pose(string Name, Angler Angler);

    /// <summary>Where the line begins.</summary>
    public SKPoint RodTip => Now.Angler.Tip + new SKSize(SheX, SheY);

    static int Leader => CharacterEquipManager.Members[CharacterEquipManager.LeaderPlace];

    float Time => (float)Scene.Clock.RealTime;

    AnglerDeed Deed => CastMoment.Of(trip) switch
    {
        { Thrown: < ThrowSeconds } => AnglerDeed.Throws,
        { Bites: true } => AnglerDeed.Pulls,
        null when isShowing() => trip.Cast is { Fish: null } ? AnglerDeed.Regrets : AnglerDeed.Rejoices,
        _ => Time % BlinkEvery < BlinkSeconds ? AnglerDeed.Blinks : AnglerDeed.Waits,
    };

    Pose Now
    {
        get
        {
            var who = (Heroine: Leader, Rod: Rod.TierOf(Rod.Level));
            if (who != _who) _poses.Clear();
            _who = who;
            var deed = Deed;
            int swing = deed == AnglerDeed.Waits ? (int)MathF.Round(Angler.Swings * MathF.Sin(Time * SwingsPerSecond)) : 0;
            if (_poses.TryGetValue((deed, swing), out var pose)) return pose;
            return _poses[(deed, swing)] = new($"angler/{who}/{deed}/{swing}", Angler.Of(who.Heroine, who.Rod, deed, swing));
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        var (name, angler) = Now;
        using var stamps = new Stamps(canvas);
        stamps.Put(Scene.Pictures.Get(name, angler.Picture, Density), SheX, SheY);
    }
}
