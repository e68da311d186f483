using Tarnwick.Art.Heroines;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The leading heroine: she walks, strikes with every volley, and floats or breathes while she reloads.</summary>
sealed class LeaderView : Node
{
    /// <summary>The shortest time in which a strike still reads as one.</summary>
    const float StrikeSeconds = HeroinePictures.StrikeSeconds, LeastSeconds = .17f;

    /// <summary>The height of the road under her feet, in battle units.</summary>
    const float Road = -1.68f;

    const float MuzzleX = 1.5f, MuzzleY = 1.45f, MuzzleFlies = 3, SecondsBetweenImages = .12f;
    const int Strikes = 3;

    /// <summary>A figure that floats leaves its shadow to the ground.</summary>
    const string Floats = "hover";

    static readonly string[] Moves = ["attack0", "attack1", "attack2"];
    static readonly SKColor RingGlow = Colors.Hex(0xFFF0A8, 120), Ring = Colors.Hex(0xFFFBE0, 230), Reloaded = Colors.Hex(0xFFD23C),
        Shadow = Colors.Ink.WithAlpha(60);

    readonly Lens _lens;
    readonly AfterImages _images;
    readonly EffectLayer _effects;
    readonly Random _random;
    readonly FigureStand _stand = new();
    readonly Film _ring;
    readonly FootDust _dust;
    readonly DB_PlayerGameData _data = DB_PlayerGameData.Ins;
    readonly Dictionary<(string, int), string> _muzzleNames = [];
    int _volleys, _strike, _muzzle;
    bool _isRed;
    double _strikesUntil, _nextImage;

    public LeaderView(Lens lens, FilmShelf films, AfterImages images, EffectLayer effects, Random random)
    {
        (_lens, _images, _effects, _random) = (lens, images, effects, random);
        _dust = new(films, effects);
        _ring = films.Get("leader's ring", 1, static _ => Picture.Around(280, 80, PaintRing));
        Add(_stand);
    }

    public void Follow(Player heroine, double now, float delta, bool showsShots)
    {
        int character = _data.equippedCharacter.Value;
        _stand.Who = Heroines.NameOf(character);
        _stand.Put(_lens.Place(heroine.x, heroine.y), _lens);
        if (heroine.isAfterImage) _images.Leave(character, 0, AfterImageTint.Blue, heroine.x, heroine.y, now, alpha: .5f);
        if (_stand.Figure is not { } figure) return;
        if (_data.playEffect.Value) _dust.Follow(heroine.x, Road, heroine.isMoving, figure.Speed, delta, now);
        if (heroine.volleys != _volleys) Fire(figure, heroine, character, now, showsShots);
        else if (now >= _strikesUntil) Rest(figure, heroine, character);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Player.instance is not { isFirst: false } heroine) return;
        var at = new SKPoint(_lens.Across(heroine.x), _lens.Down(Road));
        using (var stamps = new Stamps(canvas))
            stamps.Put(_ring.Get(0, stamps.Density * _lens.SettledZoom), at.X, at.Y, _lens.Zoom, heroine.isRecovery ? .4f : 1);
        if (_stand.Figure?.Playing == Floats) canvas.DrawOval(at.X, at.Y - 4 * _lens.Zoom, 62 * _lens.Zoom, 8 * _lens.Zoom, Pens.Fill(Shadow));
        if (heroine.isRecovery) DrawMagazine(canvas, at);
    }

    /// <summary>While she reloads, the ring under her fills with her magazine.</summary>
    void DrawMagazine(SKCanvas canvas, SKPoint at)
    {
        var stats = PlayerStatManager.statData;
        float full = (float)stats.GetStamina() / Math.Max(1, stats.GetStaminaMax());
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.Scale(_lens.Zoom);
        canvas.DrawArc(new(-122, -25, 122, 25), 90, 360 * full, false, Pens.Stroke(Reloaded, 7));
        canvas.Restore();
    }

    static void PaintRing(SKCanvas canvas)
    {
        canvas.DrawOval(0, 0, 122, 25, Pens.Stroke(RingGlow, 10));
        canvas.DrawOval(0, 0, 122, 25, Pens.Stroke(Ring, 3));
    }

    void Rest(FigureView figure, Player heroine, int character)
    {
        figure.Speed = heroine.isMoving ? Math.Clamp(PlayerStatManager.statData.GetMoveSpeed() / 8, .9f, 2) : 1;
        figure.Play(heroine.isMoving ? "walk" : heroine.isRecovery && BattleLook.All[character].Hovers || heroine.isFirst ? Floats : "idle");
    }

    /// <summary>Shots may fall faster than she can swing: a strike under way is finished first.</summary>
    void Fire(FigureView figure, Player heroine, int character, double now, bool showsShots)
    {
        _volleys = heroine.volleys;
        if (now >= _strikesUntil) Strike(figure, now);
        if (now >= _nextImage)
        {
            _nextImage = now + SecondsBetweenImages;
            _images.Leave(character, _strike + 1, _isRed ? AfterImageTint.Red : AfterImageTint.Blue, heroine.x - .12f, heroine.y, now, alpha: .45f);
            _isRed = !_isRed;
        }
        if (showsShots) Flash(heroine, character, now);
    }

    void Strike(FigureView figure, double now)
    {
        float seconds = Math.Clamp(1 / Math.Max(PlayerStatManager.statData.GetAttackSpeed(), .1f), LeastSeconds, StrikeSeconds);
        _strike = (_strike + 1 + _random.Next(Strikes - 1)) % Strikes;
        figure.Speed = StrikeSeconds / seconds;
        figure.PlayOnce(Moves[_strike], StrikeSeconds);
        _strikesUntil = now + seconds;
    }

    void Flash(Player heroine, int character, double now)
    {
        string[] kinds = BattleLook.All[character].MuzzleEffects;
        _muzzle = (_muzzle + 1 + _random.Next(2)) % 3;
        _effects.Play(MuzzleName(kinds[_random.Next(kinds.Length)]), heroine.x + MuzzleX, heroine.y + MuzzleY, now, flies: MuzzleFlies);
    }

    string MuzzleName(string kind) => _muzzleNames.TryGetValue((kind, _muzzle), out string? name) ? name : _muzzleNames[(kind, _muzzle)] = kind + _muzzle;
}
