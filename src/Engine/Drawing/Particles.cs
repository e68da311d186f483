namespace Tarnwick.Engine;

/// <summary>How particles are born and live. Speeds are units a second; each range is drawn evenly.</summary>
public sealed record ParticleKind(string Picture, float Seconds)
{
    public (float From, float To) SpeedX { get; init; }
    public (float From, float To) SpeedY { get; init; }
    public (float From, float To) Scale { get; init; } = (1, 1);
    public float Gravity { get; init; }

    /// <summary>Born this many a second over the whole width; 0 waits for <see cref="Particles.Burst"/>.</summary>
    public float PerSecond { get; init; }
}

/// <summary>Many small pictures that drift, fall or burst: an array in one node, without a cost for each.</summary>
public sealed class Particles(ParticleKind kind, int most = 128) : Node
{
    struct Particle
    {
        public float X, Y, SpeedX, SpeedY, Scale, Age;
    }

    readonly Particle[] _all = new Particle[most];
    readonly Random _random = new(kind.Picture.Length * 7919 + most);
    float _owed;
    int _count;

    public int Count => _count;

    public void Burst(float x, float y, int count)
    {
        for (int i = 0; i < count; i++) Bear(x, y);
    }

    protected internal override void OnFrame()
    {
        float passed = OnGameTime ? Scene.Clock.Delta : Scene.Clock.RealDelta;
        for (_owed += kind.PerSecond * passed; _owed >= 1; _owed--) Bear(_random.NextSingle() * Size.Width, 0);
        for (int i = _count - 1; i >= 0; i--) Move(i, passed);
        if (_count > 0) Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        for (int i = 0; i < _count; i++)
        {
            ref var particle = ref _all[i];
            if (Scene.Pictures.Get(kind.Picture, Density * particle.Scale) is not { } image) continue;
            canvas.Save();
            canvas.Translate(particle.X, particle.Y);
            canvas.Scale(particle.Scale);
            Blit.Draw(canvas, image, Density * particle.Scale, Alpha * Math.Clamp((kind.Seconds - particle.Age) * 3, 0, 1));
            canvas.Restore();
        }
    }

    protected override bool FadesItself => true;

    void Bear(float x, float y)
    {
        if (_count == _all.Length) return;
        // a few sizes are enough for the eye, and each is painted once
        float scale = MathF.Round(Between(kind.Scale) * 4) / 4;
        _all[_count++] = new() { X = x, Y = y, SpeedX = Between(kind.SpeedX), SpeedY = Between(kind.SpeedY), Scale = Math.Max(.25f, scale) };
    }

    void Move(int index, float passed)
    {
        ref var particle = ref _all[index];
        particle.Age += passed;
        particle.SpeedY += kind.Gravity * passed;
        particle.X += particle.SpeedX * passed;
        particle.Y += particle.SpeedY * passed;
        if (particle.Age >= kind.Seconds) particle = _all[--_count];
    }

    float Between((float From, float To) range) => range.From + (range.To - range.From) * _random.NextSingle();
}
