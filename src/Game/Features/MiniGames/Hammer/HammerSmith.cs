/*
 * Draws the smith at the fire, at the anvil or on the way between them. HammerWorld sets Works and
 * IsHappy and calls Strike; OnFrame turns Works into _atWork, which runs from 0 at the fire to 1
 * at the anvil. Draw takes her place from that, and Present picks the pose.
 */
using Tarnwick.Art.Smithy;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Hilda. She warms herself at the fire until there is work, and goes back to it when that is done.</summary>
sealed class HammerSmith : Node
{
    const float ByFire = 262, FireFloor = 752, AnvilFloor = 684, WalkSeconds = .4f, Hop = 90, StruckSeconds = .42f, BreathSeconds = 2.4f;

    static readonly StillPicture[] Waits = Film("waits", SmithySmith.Waits), Aims = Film("play/aims", SmithySmith.Aims);

    /// <summary>In the order of how well she struck.</summary>
    static readonly StillPicture[] Strikes = [Pose("play/winces", SmithySmith.Winces), Pose("play/strikes", SmithySmith.Strikes), Pose("play/triumphs", SmithySmith.Triumphs)];

    static readonly StillPicture Cheers = Pose("play/cheers", SmithySmith.Cheers);

    /// <summary>
    /// With the lowest float as the time of the last strike, the time since then is huge, so no
    /// strike pose shows before the first strike.
    /// </summary>
    float _time, _struck = float.MinValue, _atWork;
    HammerStrike _last;

    public bool Works { get; set; }

    public bool IsHappy { get; set; }

    public void Prepare() => StillPicture.Prepare([.. Waits, .. Aims, .. Strikes, Cheers], Scene.Pictures, Density);

    public void Strike(HammerStrike strike) => (_last, _struck) = (strike, _time);

    protected override void OnFrame()
    {
        float step = Scene.Clock.RealDelta;
        _time += step;
        // The whole way takes .4 seconds. If Works changes midway she turns round where she is,
        // without a jump.
        _atWork = Math.Clamp(_atWork + (Works ? step : -step) / WalkSeconds, 0, 1);
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        // The hop is 0 at both ends and 90 halfway, so the walk is a single leap.
        float way = Ease.InOutSine(_atWork), hop = Hop * MathF.Sin(MathF.PI * _atWork);
        // A bounce of up to 22 comes on top, about every .45 seconds (pi / 7).
        if (IsHappy) hop += 22 * MathF.Abs(MathF.Sin(_time * 7));
        float x = ByFire + (SmithyRoom.Anvil.X - SmithySmith.Reach - ByFire) * way, y = FireFloor + (AnvilFloor - FireFloor) * way;
        using var stamps = new Stamps(canvas);
        stamps.Put(Present.On(Scene.Pictures, Density), x, y - hop, SmithySmith.Size);
    }

    StillPicture Present
    {
        get
        {
            int breath = (int)(_time / BreathSeconds * SmithySmith.Breaths) % SmithySmith.Breaths;
            // The strike's pose goes before all others for .42 seconds, so she cheers only after
            // the last strike has been shown.
            if (_time - _struck < StruckSeconds) return Strikes[(int)_last];
            return IsHappy ? Cheers : _atWork > .5f ? Aims[breath] : Waits[breath];
        }
    }

    static StillPicture[] Film(string name, Func<int, Picture> make) => [.. Enumerable.Range(0, SmithySmith.Breaths).Select(breath => Pose($"{name}{breath}", make(breath)))];

    static StillPicture Pose(string name, Picture picture) => new($"smithy/{name}", picture, SmithySmith.Size);
}
