/*
 * Takes the player's presses, passes them to the round and draws targets, effects, shooter and
 * sight. OnFrame moves a clock of its own, and shots, shocks and bursts are kept as moments on
 * that clock, so drawing only compares ages. The round decides what was hit and answers through
 * its events, which Break and Cheer turn into bursts and sounds. Play has to hand over a round
 * before there is anything to shoot at.
 */
using Tarnwick.Art.Gallery;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Dolly, who flies before her, and the player's shots. A press counts when the button goes down.</summary>
sealed class GalleryField : Node
{
    const float SheX = 210, SheY = 770, HandX = 273, HandY = 614, GunLength = 166, GunAboveHand = 5;
    const float FlashSeconds = .1f, CorkSeconds = .14f, SorrySeconds = .5f;
    const int CorkDots = 8;

    /// <summary>Each flaps in its own time.</summary>
    const float Apart = .37f;

    readonly List<GalleryBurst> _bursts = [];
    GalleryPictures? _pictures;
    GalleryRound? _round;
    SKPoint _aim = new(1100, 420), _shotAt;
    /// <summary>
    /// Moments that lie endlessly far back, so that neither a flash nor a shock shows before the
    /// first shot.
    /// </summary>
    float _time, _shot = float.MinValue, _sorry = float.MinValue;
    int _aimStep;

    public GalleryField()
    {
        Fills = true;
        Solid = true;
    }

    /// <summary>She is glad about how it ended.</summary>
    public bool IsHappy { get; set; }

    /// <summary>How red the edge glows, from 1 to 0.</summary>
    public float Shock => Math.Max(0, 1 - (_time - _sorry) / SorrySeconds);

    /// <summary>
    /// Call it once for each round: a second call with the same one would subscribe again and
    /// double its bursts and sounds.
    /// </summary>
    public void Play(GalleryRound round)
    {
        _round = round;
        _bursts.Clear();
        IsHappy = false;
        round.Hit += Break;
        round.Cleared += Cheer;
    }

    protected override void OnPressed(SKPoint at)
    {
        if (_round is not { Waits: false, IsOver: false }) return;
        (_aim, _shotAt, _shot) = (at, at, _time);
        // Shoot raises Hit before it returns, so Break has already played the sound of a hit; the
        // pop is left for a miss.
        if (_round.Shoot(at) is null) SoundManager.instance.PlayAside("Sounds/SFX/Pop");
    }

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        _bursts.RemoveAll(burst => _time - burst.Born > GalleryBurst.Seconds);
        // The pointer is in canvas units and has to be brought into the field's own. While the
        // round waits or is over, the sight's last place is kept.
        if (_round is { Waits: false, IsOver: false } && ToCanvas.TryInvert(out var toField)) _aim = toField.MapPoint(Scene.Input.Pointer);
        // At least 60 units ahead, so that a pointer behind the hand can't turn the gun backwards.
        // Aiming at (1100, 420) gives 827 across and -194 down, about -13 degrees.
        _aimStep = GalleryShooter.AimFor(MathF.Atan2(_aim.Y - HandY, Math.Max(60, _aim.X - HandX)) * 180 / MathF.PI);
        Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var pictures = _pictures ??= new(Scene.Pictures);
        // Everything is asked for while the round waits, and again when the density changes, since
        // pictures are kept for one density.
        if (pictures.Density != Density || _round is { Waits: true })
        {
            pictures.Density = Density;
            pictures.Prepare();
        }
        using var stamps = new Stamps(canvas);
        if (_round is { IsOver: false })
        {
            // Friends first, so that bats are drawn over them; Shoot prefers bats in the same way.
            DrawTargets(stamps, pictures, friends: true);
            DrawTargets(stamps, pictures, friends: false);
        }
        foreach (var burst in _bursts) burst.Draw(stamps, pictures, _time);
        DrawShooter(stamps, pictures);
        if (_round is { Waits: false, IsOver: false }) stamps.Put(pictures.Sight, _aim.X, _aim.Y);
    }

    /// <summary>The cork's way, for a moment.</summary>
    protected override void DrawOver(SKCanvas canvas)
    {
        float age = (_time - _shot) / CorkSeconds;
        if (age is < 0 or > 1) return;
        var from = Muzzle;
        for (int i = 1; i <= CorkDots; i++)
        {
            // The dots stand at 1/9 to 8/9 of the way, and grow larger and stronger towards the
            // place of the shot.
            float way = (float)i / (CorkDots + 1);
            byte strength = (byte)(200 * way * (1 - age));
            canvas.DrawCircle(from.X + (_shotAt.X - from.X) * way, from.Y + (_shotAt.Y - from.Y) * way, 4 + i * .7f, Pens.Fill(SKColors.White.WithAlpha(strength)));
        }
    }

    SKPoint Muzzle
    {
        get
        {
            // Uses the step of the drawn pose and not the exact aim, so that flash and cork start
            // at the gun that is seen. Taking degrees off turns it upwards, because y grows
            // downwards.
            var (sin, cos) = MathF.SinCos((GalleryShooter.DegreesOf(_aimStep) - GunAboveHand) * MathF.PI / 180);
            return new(HandX + GunLength * cos, HandY + GunLength * sin);
        }
    }

    void DrawTargets(in Stamps stamps, GalleryPictures pictures, bool friends)
    {
        for (int i = 0; i < _round!.All.Count; i++)
        {
            var target = _round.All[i];
            if (target.CanBeHit && target.IsFriend == friends)
                stamps.Put(pictures.Target(friends, _time + i * Apart, target.LooksLeft), target.At.X, target.At.Y);
        }
    }

    void DrawShooter(in Stamps stamps, GalleryPictures pictures)
    {
        bool hasShot = _time - _shot < FlashSeconds, isSorry = Shock > 0;
        // A shock or a happy end replaces the aiming pose. If both hold, Mood gets true and shows
        // the happy one.
        var she = isSorry || IsHappy ? pictures.Mood(IsHappy) : pictures.Aiming(_aimStep, hasShot);
        stamps.PutTurned(she, SheX, SheY, 0, default, stretchY: 1 + .008f * MathF.Sin(_time * 2.6f));
        if (hasShot && !isSorry) stamps.Put(pictures.Flash, Muzzle.X, Muzzle.Y);
    }

    void Break(GalleryTarget target)
    {
        _bursts.Add(new(target.At, target.IsFriend, true, target.Points, _time));
        SoundManager.instance.PlayAside("Sounds/SFX/Gun_hit");
        if (!target.IsFriend) return;
        _sorry = _time;
        SoundManager.instance.PlayAside("Sounds/SFX/Fishing_Fail");
    }

    /// <summary>
    /// The round raises Cleared before its targets vanish, so those still up can be found here. The
    /// test is that of FriendsLeft, so there is one burst for each friend who is paid.
    /// </summary>
    void Cheer()
    {
        foreach (var target in _round!.All)
            if (target is { IsUp: true, IsFriend: true }) _bursts.Add(new(target.At, true, false, GalleryRound.ForAFriend, _time));
    }
}
