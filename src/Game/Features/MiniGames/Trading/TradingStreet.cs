using Tarnwick.Art.Trading;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Behind the stall: Clarion, who cries the news, and the cart that brings the goods of the day.</summary>
sealed class TradingStreet : Node
{
    const float SheX = 168, SheY = 372, SheSize = .64f, SyllableSeconds = .3f, SpeechSeconds = 4.2f, BlinkEvery = 3.7f, BlinkSeconds = .14f;
    const float CartY = 784, CartFrom = -380, CartTo = 1900, CartSpeed = 900, CartSize = .8f;

    readonly Shelved _speaking = new("speaking", TradingHerald.Speaking), _silent = new("silent", TradingHerald.Silent),
        _happy = new("happy", TradingHerald.Happy), _blinking = new("blinking", TradingHerald.Blinking), _wheel = new("wheel", TradingCart.Spokes);
    readonly Shelved[] _cart = [.. Enumerable.Range(0, TradingCart.Frames).Select(static frame => new Shelved($"cart/{frame}", TradingCart.Walking(frame)))];
    float _time, _news = float.MinValue, _arrival = float.MinValue;

    public TradingStreet() => Fills = true;

    sealed record Shelved(string Name, Picture Picture)
    {
        readonly string _place = $"trading/{Name}";

        public PictureShelf.Finished? On(PictureShelf shelf, float density) => shelf.Get(_place, Picture, density);
    }

    /// <summary>She is glad about how it ended.</summary>
    public bool IsHappy { get; set; }

    /// <summary>She begins to speak, and the cart drives by.</summary>
    public void BeginDay() => _news = _arrival = _time;

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var stamps = new Stamps(canvas);
        DrawCart(stamps);
        float said = _time - _news, density = Density * SheSize;
        bool speaks = said < SpeechSeconds && (int)(said / SyllableSeconds) % 2 == 0;
        var she = IsHappy ? _happy : speaks ? _speaking : _time % BlinkEvery < BlinkSeconds ? _blinking : _silent;
        stamps.PutTurned(she.On(Scene.Pictures, density), SheX, SheY, 0, default, stretchY: 1 + .008f * MathF.Sin(_time * 2.6f));
    }

    void DrawCart(in Stamps stamps)
    {
        float way = (_time - _arrival) * CartSpeed, x = CartFrom + way, density = Density * CartSize;
        if (x > CartTo) return;
        int frame = (int)((_time - _arrival) / TradingCart.Seconds * _cart.Length) % _cart.Length;
        stamps.Put(_cart[frame].On(Scene.Pictures, density), x, CartY, CartSize);
        float turned = way / CartSize / TradingCart.WheelRadius * 180 / MathF.PI;
        stamps.PutTurned(_wheel.On(Scene.Pictures, density), x + TradingCart.AxleX * CartSize, CartY + TradingCart.AxleY * CartSize, turned, default);
    }
}
