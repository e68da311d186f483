using Tarnwick.Art.Effects;
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>All numbers that rise over enemies. They are records in one layer: there can be many, and they live for moments.</summary>
sealed class DamageNumbers(Lens lens, EnemyLayer enemies, Random random) : Node
{
    /// <summary>With more, the oldest makes room.</summary>
    public const int Most = 100;

    /// <summary>They stay readable however far away the fight is.</summary>
    const float LeastSize = .62f;

    /// <summary>Eleven kinds, each in the three sizes of its pop, for three sizes of the window.</summary>
    const int MostSizes = 100;

    const float RisesBy = 2, RiseSeconds = .6f, StackedBy = .55f, SecondsBetween = .02f;

    /// <summary>Over the heads, so that faces stay free.</summary>
    const float Above = 2.7f;

    /// <summary>What is left of a number when a newer one rises over the same enemy.</summary>
    const float OldSize = .62f, OldSeconds = .22f;

    /// <summary>The star behind a number only flashes.</summary>
    const float StarSeconds = .16f;

    readonly DamageText[] _texts = new DamageText[Most];
    readonly Dictionary<(string Style, int Percent), NumberSigns> _signs = [];

    /// <summary>Their own, since the signs keep hold of their images.</summary>
    readonly PictureShelf _pictures = new([new EffectPictures()]) { PaintsAtOnce = RunningGame.Current.Get<Scene>().Pictures.PaintsAtOnce };
    readonly ShowReader<ShownNumber> _shown = new(BattleShow.Ins.Numbers);
    int _next;

    /// <summary>Raised for every hit that shows a number.</summary>
    public event Action<NumberKind>? Appeared;

    public int CountAt(double now)
    {
        int count = 0;
        foreach (ref readonly var text in _texts.AsSpan())
            if (IsSeen(text, now)) count++;
        return count;
    }

    public void Follow(double now, bool shows)
    {
        _pictures.TakeIn();
        ForgetOldSizes();
        while (_shown.TryRead(out var number))
            if (shows) Add(number, now);
    }

    public void Add(in ShownNumber number, double now)
    {
        string words = DamageText.Write(number.Kind, number.Damage);
        float x = lens.Foe(number.X);
        Age(number.Over, now);
        if (number.Kind == NumberKind.Skill) Supersede(number.Over, now);
        for (int i = 0; i < number.Times; i++)
        {
            ref var text = ref _texts[_next++ % Most];
            text.InitDamageText(words);
            (text.Kind, text.Over, text.BornAt, text.IsOld) = (number.Kind, number.Over, now + SecondsBetween * i, false);
            text.EndsAt = text.BornAt + text.Style.Seconds;
            (text.X, text.Y) = number.Kind == NumberKind.Skill
                ? (x, number.Y + Above + StackedBy * i)
                : (x + random.NextSingle() - .5f, number.Y + Above + (random.NextSingle() - .5f) * .6f);
        }
        Appeared?.Invoke(number.Kind);
    }

    protected override void OnDestroyed() => _pictures.Dispose();

    protected override void Draw(SKCanvas canvas)
    {
        double now = Scene.Clock.Time;
        using var stamps = new Stamps(canvas);
        for (int i = 0; i < Most; i++)
        {
            ref readonly var text = ref _texts[(_next + i) % Most];
            if (IsSeen(text, now)) Draw(stamps, text, (float)(now - text.BornAt));
        }
    }

    static bool IsSeen(in DamageText text, double now) => text.Length > 0 && now >= text.BornAt && now < text.EndsAt;

    /// <summary>What rises over this enemy already makes itself small and goes sooner.</summary>
    void Age(Enemy enemy, double now)
    {
        foreach (ref var text in _texts.AsSpan())
        {
            if (text.Over != enemy || text.IsOld || !IsSeen(text, now)) continue;
            (text.IsOld, text.EndsAt) = (true, Math.Min(text.EndsAt, now + OldSeconds));
        }
    }

    /// <summary>A new skill's numbers take the place of those that were still to come.</summary>
    void Supersede(Enemy enemy, double now)
    {
        foreach (ref var text in _texts.AsSpan())
            if (text.Over == enemy && text.BornAt > now) text.EndsAt = double.NegativeInfinity;
    }

    void Draw(in Stamps stamps, in DamageText text, float age)
    {
        var style = text.Style;
        float size = (text.IsOld ? OldSize : style.SizeAt(age)) * Math.Max(lens.SettledZoom, LeastSize);
        float alpha = style.AlphaAt((float)(text.EndsAt - Scene.Clock.Time));
        var signs = SignsOf(style.Name, stamps.Density * size);
        float width = 0;
        for (int i = 0; i < text.Length; i++) width += signs.Advance(text[i]);

        float x = lens.Across(text.X), y = lens.Down(text.Y + RisesBy * Math.Min(age / RiseSeconds, 1));
        float lane = text.Over is { } enemy ? enemies.LaneOf(enemy) * lens.Zoom : 0;
        if (age < StarSeconds && !text.IsOld) stamps.Put(signs.Back, x, y + lane, size * NumberSigns.StarSize, alpha * (1 - age / StarSeconds));
        float pen = -width / 2;
        for (int i = 0; i < text.Length; i++)
        {
            stamps.Put(signs[text[i]], x + pen * size, y + lane - pen * style.Lean * size, size, alpha);
            pen += signs.Advance(text[i]);
        }
    }

    NumberSigns SignsOf(string style, float scale)
    {
        int percent = (int)MathF.Round(scale * 100);
        return _signs.TryGetValue((style, percent), out var signs) ? signs : _signs[(style, percent)] = new(_pictures, style, percent / 100f);
    }

    /// <summary>A window that changes its size again and again asks for signs of every size.</summary>
    void ForgetOldSizes()
    {
        if (_signs.Count <= MostSizes) return;
        _signs.Clear();
        _pictures.Clear();
    }
}
