using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Light of the fight: muzzles, hits, skills, and what strengthens the heroine.</summary>
sealed class EffectLayer(Lens lens, FilmShelf films, Random random) : Node
{
    const int Most = 48, MostSparks = 10;

    /// <summary>More would hide her.</summary>
    const int MostOnHeroine = 2;

    static readonly string[] Hits = Names("BulletHit", 4), RaidHits = Names("BulletHit_Raid", 4),
        Criticals = Names("BulletCriticalHit", 2), RaidCriticals = Names("BulletCriticalHit_Raid", 2), PetHits = ["Prefabs/HitEffects/PetHit"];

    readonly ShowReader<ShownSpark> _sparks = new(BattleShow.Ins.Sparks);
    readonly ShowReader<ShownEffect> _effects = new(BattleShow.Ins.Effects);
    readonly Playing[] _playing = new Playing[Most];
    int _next;

    /// <summary>What shows on the heroine for as long as a kind of stage helps her.</summary>
    Light? _help;

    struct Playing
    {
        public Light? Light;
        public double BornAt, EndsAt;
        public float X, Y;

        /// <summary>How far it flies to the right while it plays, in battle units.</summary>
        public float Flies;
        public float Size;
        public bool OnHeroine, IsSpark;
    }

    /// <summary>Some light is on the heroine.</summary>
    public bool ShinesOnHeroine => _help != null || Array.Exists(_playing, playing => playing is { OnHeroine: true, Light: not null } && playing.EndsAt > Scene.Clock.Time);

    public void Follow(double now, bool shows)
    {
        while (_effects.TryRead(out var effect))
            if (effect == ShownEffect.None) ClearHeroine();
            else if (shows) Play(effect.Name, effect.OnHeroine ? effect.X : lens.Foe(effect.X), effect.Y, now, effect.OnHeroine, effect.Seconds);
        while (_sparks.TryRead(out var spark))
            if (shows) Strike(spark, now);
        _help = shows && Player.instance?.helpEffect is { } help ? films.GetLight(help) : null;
    }

    /// <param name="seconds">How long a film that loops goes on.</param>
    /// <param name="size">How much larger it is than others.</param>
    public void Play(string name, float x, float y, double now, bool onHeroine = false, float seconds = 2, bool isSpark = false, float flies = 0, float size = 1)
    {
        if (films.GetLight(name) is { } light) Play(light, x, y, now, onHeroine, seconds, isSpark, flies, size);
    }

    public void Play(Light light, float x, float y, double now, bool onHeroine = false, float seconds = 2, bool isSpark = false, float flies = 0, float size = 1)
    {
        if (onHeroine) EndOldest(static playing => playing.OnHeroine, MostOnHeroine, now);
        if (isSpark) EndOldest(static playing => playing.IsSpark, MostSparks, now);
        _playing[_next++ % Most] = new()
        {
            Light = light, BornAt = now, EndsAt = now + (light.Loops ? seconds : light.Seconds), X = x, Y = y, OnHeroine = onHeroine, IsSpark = isSpark, Flies = flies, Size = size,
        };
    }

    protected override void Draw(SKCanvas canvas)
    {
        double now = Scene.Clock.Time;
        using var stamps = new Stamps(canvas);
        if (_help != null && Player.instance is { } helped)
            stamps.Put(_help.At((float)now, stamps.Density * lens.SettledZoom), lens.Across(helped.x), lens.Down(helped.y), lens.Zoom);
        for (int i = 0; i < Most; i++)
        {
            ref readonly var playing = ref _playing[(_next + i) % Most];
            if (playing.Light is not { } light || now >= playing.EndsAt) continue;
            float age = (float)(now - playing.BornAt), flown = playing.Flies * Ease.OutQuad(Math.Min(age / light.Seconds, 1));
            var at = playing.OnHeroine && Player.instance is { } heroine ? lens.Place(heroine.x, heroine.y) : lens.Place(playing.X + flown, playing.Y);
            stamps.Put(light.At(age, stamps.Density * lens.SettledZoom * playing.Size), at.X, at.Y, lens.Zoom * playing.Size);
        }
    }

    static string[] Names(string kind, int count) => [.. Enumerable.Range(0, count).Select(i => $"Prefabs/HitEffects/{kind}{i}")];

    void Strike(in ShownSpark spark, double now)
    {
        bool isRaid = CurrentFight.Ins.IsRaid;
        string[] kinds = spark.IsPet ? PetHits : spark.IsPlainCritical ? isRaid ? RaidCriticals : Criticals : isRaid ? RaidHits : Hits;
        Play(kinds[random.Next(kinds.Length)], lens.Foe(spark.X) + random.NextSingle() - .5f, spark.Y + .5f + random.NextSingle(), now, isSpark: true);
    }

    void ClearHeroine()
    {
        foreach (ref var playing in _playing.AsSpan())
            if (playing.OnHeroine) playing.Light = null;
    }

    /// <summary>Makes room for one more of a kind.</summary>
    void EndOldest(Predicate<Playing> isOfKind, int most, double now)
    {
        int count = 0, oldest = -1;
        for (int i = 0; i < Most; i++)
        {
            ref readonly var playing = ref _playing[(_next + i) % Most];
            if (playing.Light is null || now >= playing.EndsAt || !isOfKind(playing)) continue;
            if (count++ == 0) oldest = (_next + i) % Most;
        }
        if (count >= most) _playing[oldest].Light = null;
    }
}
