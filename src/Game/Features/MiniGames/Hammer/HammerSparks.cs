/*
 * Throws sparks up from the anvil after a good or perfect strike. Burst only picks each spark's
 * speed, birth, width and colour; Draw works out its place from its age, so the path doesn't
 * depend on the frame rate.
 */
using Tarnwick.Art.Smithy;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>They fly up from the iron and fall as they cool.</summary>
sealed class HammerSparks : Node
{
    const int Most = 90;
    const int ForPerfect = 80, ForGood = 24;
    const float Seconds = .7f, Fastest = 2900, Slower = .5f, Drag = 5, Gravity = 900, Tail = .018f;

    static readonly SKColor[] Colours = [SKColors.White, Colors.Hex(0xFFE27A), Colors.Hex(0xFF9A3C)];

    readonly Random _dice = new(12);
    readonly List<Spark> _sparks = new(Most);
    float _time;

    readonly record struct Spark(float SpeedX, float SpeedY, float Born, float Width, SKColor Color);

    public void Burst(bool isPerfect)
    {
        // Most bounds the list: with 80 still flying, a good strike adds just 10 of its 24.
        for (int i = 0; i < (isPerfect ? ForPerfect : ForGood) && _sparks.Count < Most; i++)
        {
            // Angles from -18 to -162 degrees; y grows downwards, so all of them point up.
            var (sin, cos) = MathF.SinCos(-MathF.PI * (.1f + .8f * _dice.NextSingle()));
            float speed = Fastest * (isPerfect ? 1 : Slower) * (.35f + .65f * _dice.NextSingle());
            // Births lie up to .1 seconds back, so the sparks are spread out from the first frame.
            _sparks.Add(new(cos * speed, sin * speed, _time - .1f * _dice.NextSingle(), 4 + 4 * _dice.NextSingle(), Colours[i % Colours.Length]));
        }
    }

    protected override void OnFrame()
    {
        if (_sparks.Count == 0) return;
        _time += Scene.Clock.RealDelta;
        // Must come before Draw, where an older spark would get a width below 0.
        _sparks.RemoveAll(spark => _time - spark.Born > Seconds);
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var spark in _sparks)
        {
            // Drag leaves a share of exp(-5 * age) of the speed, so the push alone carries a spark
            // at most a fifth of its speed: 580 for the fastest.
            float age = _time - spark.Born, kept = MathF.Exp(-Drag * age), way = (1 - kept) / Drag;
            float x = SmithyRoom.Anvil.X + 24 + spark.SpeedX * way, y = SmithyRoom.Anvil.Y - 10 + spark.SpeedY * way + Gravity / 2 * age * age;
            float toX = x - spark.SpeedX * kept * Tail, toY = y - (spark.SpeedY * kept + Gravity * age) * Tail;
            canvas.DrawLine(x, y, toX, toY, Pens.Stroke(spark.Color, spark.Width * (1 - age / Seconds)));
        }
    }
}
