/*
 * Draws the crier and the cart anew for each frame. OnFrame moves the clock _time on and asks for
 * a repaint; Draw works out mouth, blink, cart and wheel from that clock and from the moment the
 * day began, so no animation has a state of its own. Wait parks the cart, and BeginDay starts both
 * the speech and the drive by noting the time.
 */
using Tarnwick.Art.Trading;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Behind the stall: Clarion, who cries the news, and the cart that brings the goods of the day.</summary>
sealed class TradingStreet : Node
{
    const float SheX = 168, SheY = 372, SheSize = .64f, SyllableSeconds = .3f, SpeechSeconds = 4.2f, BlinkEvery = 3.7f, BlinkSeconds = .14f;
    /// <summary>
    /// The cart covers the 2280 from CartFrom to CartTo in about 2.5 seconds, well before the
    /// speech is over.
    /// </summary>
    const float ParkedAt = 1500, CartY = 775, CartFrom = -380, CartTo = 1900, CartSpeed = 900, CartSize = .8f;

    static readonly StillPicture
        Speaking = She("speaking", TradingHerald.Speaking), Silent = She("silent", TradingHerald.Silent), Happy = She("happy", TradingHerald.Happy),
        Blinking = She("blinking", TradingHerald.Blinking), Wheel = new("trading/wheel", TradingCart.Spokes, CartSize);

    static readonly StillPicture[] Driving = Film("driving", TradingCart.Walking), Parked = Film("parked", TradingCart.Waiting);

    float _time;
    /// <summary>
    /// Null until the first day; that is what keeps the cart parked.
    /// </summary>
    float? _dayBegan;

    public TradingStreet() => Fills = true;

    /// <summary>She is glad about how it ended.</summary>
    public bool IsHappy { get; set; }

    /// <summary>All wait for the first day.</summary>
    public void Wait()
    {
        _dayBegan = null;
        IsHappy = false;
    }

    /// <summary>She begins to speak, and the cart drives by.</summary>
    public void BeginDay() => _dayBegan = _time;

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var stamps = new Stamps(canvas);
        // The subtraction binds tighter than the ??, so without a day the whole age is the largest
        // float and she doesn't speak.
        float age = _time - _dayBegan ?? float.MaxValue;
        if (_dayBegan is null)
        {
            // Asked for while the cart still waits, before the first drive needs them.
            StillPicture.Prepare([.. Driving, Speaking, Blinking, Happy], Scene.Pictures, Density);
            DrawCart(stamps, Parked, ParkedAt, _time / TradingCart.WaitingSeconds, 0);
        }
        else if (CartFrom + age * CartSpeed < CartTo) DrawCart(stamps, Driving, CartFrom + age * CartSpeed, age / TradingCart.Seconds, age * CartSpeed);
        // The mouth changes every .3 seconds: at .2 it speaks, at .4 it is silent, at .7 it speaks
        // again.
        bool speaks = age < SpeechSeconds && (int)(age / SyllableSeconds) % 2 == 0;
        // The order is the rank: being happy hides speech, and speech hides blinking.
        var she = IsHappy ? Happy : speaks ? Speaking : _time % BlinkEvery < BlinkSeconds ? Blinking : Silent;
        stamps.PutTurned(she.On(Scene.Pictures, Density), SheX, SheY, 0, default, stretchY: 1 + .008f * MathF.Sin(_time * 2.6f));
    }

    /// <param name="hops">How many of the ram's movements are over.</param>
    void DrawCart(in Stamps stamps, StillPicture[] film, float x, float hops, float way)
    {
        // Dividing by CartSize turns the way into the drawing's own measure; over the radius that
        // gives radians, then degrees. The wheel so rolls without sliding, one full turn for each
        // circumference.
        float turned = way / CartSize / TradingCart.WheelRadius * 180 / MathF.PI;
        // The film starts over after each movement: 1.25 hops show the frame a quarter of the way
        // in.
        stamps.Put(film[(int)(hops * film.Length) % film.Length].On(Scene.Pictures, Density), x, CartY, CartSize);
        stamps.PutTurned(Wheel.On(Scene.Pictures, Density), x + TradingCart.AxleX * CartSize, CartY + TradingCart.AxleY * CartSize, turned, default);
    }

    static StillPicture She(string mood, Picture picture) => new($"trading/{mood}", picture, SheSize);

    static StillPicture[] Film(string name, Func<int, Picture> frame) =>
        [.. Enumerable.Range(0, TradingCart.Frames).Select(i => new StillPicture($"trading/{name}/{i}", frame(i), CartSize))];
}
