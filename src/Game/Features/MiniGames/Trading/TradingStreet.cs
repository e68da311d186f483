using Tarnwick.Art.Trading;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Behind the stall: Clarion, who cries the news, and the cart that brings the goods of the day.</summary>
sealed class TradingStreet : Node
{
    const float SheX = 168, SheY = 372, SheSize = .64f, SyllableSeconds = .3f, SpeechSeconds = 4.2f, BlinkEvery = 3.7f, BlinkSeconds = .14f;
    const float ParkedAt = 1500, CartY = 775, CartFrom = -380, CartTo = 1900, CartSpeed = 900, CartSize = .8f;

    readonly Shelved _speaking = new("speaking", TradingHerald.Speaking), _silent = new("silent", TradingHerald.Silent),
        _happy = new("happy", TradingHerald.Happy), _blinking = new("blinking", TradingHerald.Blinking), _wheel = new("wheel", TradingCart.Spokes);
    readonly Shelved[] _driving = Film("driving", TradingCart.Walking), _parked = Film("parked", TradingCart.Waiting);
    float _time;
    float? _dayBegan;

    public TradingStreet() => Fills = true;

    sealed record Shelved(string Name, Picture Picture)
    {
        readonly string _place = $"trading/{Name}";

        public PictureShelf.Finished? On(PictureShelf shelf, float density) => shelf.Get(_place, Picture, density);
    }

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
        float age = _time - _dayBegan ?? float.MaxValue;
        if (_dayBegan is null)
        {
            Prepare();
            DrawCart(stamps, _parked, ParkedAt, _time / TradingCart.WaitingSeconds, 0);
        }
        else if (CartFrom + age * CartSpeed < CartTo) DrawCart(stamps, _driving, CartFrom + age * CartSpeed, age / TradingCart.Seconds, age * CartSpeed);
        bool speaks = age < SpeechSeconds && (int)(age / SyllableSeconds) % 2 == 0;
        var she = IsHappy ? _happy : speaks ? _speaking : _time % BlinkEvery < BlinkSeconds ? _blinking : _silent;
        stamps.PutTurned(she.On(Scene.Pictures, Density * SheSize), SheX, SheY, 0, default, stretchY: 1 + .008f * MathF.Sin(_time * 2.6f));
    }

    /// <summary>Asked for only when they are needed, the first pictures would be missing.</summary>
    void Prepare()
    {
        foreach (var picture in _driving) picture.On(Scene.Pictures, Density * CartSize);
        foreach (var picture in (ReadOnlySpan<Shelved>)[_speaking, _blinking, _happy]) picture.On(Scene.Pictures, Density * SheSize);
    }

    /// <param name="hops">How many of the ram's movements are over.</param>
    void DrawCart(in Stamps stamps, Shelved[] film, float x, float hops, float way)
    {
        float density = Density * CartSize, turned = way / CartSize / TradingCart.WheelRadius * 180 / MathF.PI;
        stamps.Put(film[(int)(hops * film.Length) % film.Length].On(Scene.Pictures, density), x, CartY, CartSize);
        stamps.PutTurned(_wheel.On(Scene.Pictures, density), x + TradingCart.AxleX * CartSize, CartY + TradingCart.AxleY * CartSize, turned, default);
    }

    static Shelved[] Film(string name, Func<int, Picture> frame) => [.. Enumerable.Range(0, TradingCart.Frames).Select(i => new Shelved($"{name}/{i}", frame(i)))];
}
