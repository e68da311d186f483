using Tarnwick.Art.Heroines;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A small heroine who walks a few steps, then shows how she strikes, as fast as the server says.</summary>
public sealed class UICharacterMotion : Node
{
    const float WalkSeconds = 1.8f, UsualPace = .5f, FastestPace = .001f, FasterBy = .001f;
    const int AlwaysWalks = 0, AtUsualPace = 1;

    /// <summary>How far a flash leans and tips, in degrees.</summary>
    const float MostLean = 10, MostTip = 60;

    const float FlashSize = 1.5f;

    /// <summary>What leaves the weapons of those whom a newcomer can choose, strike after strike.</summary>
    static readonly Dictionary<int, string[]> Flashes = new()
    {
        [1] = ["R0", "R2", "R1"],
        [2] = ["WR0", "WR1", "WR2"],
        [3] = ["Y1", "Y0", "Y2"],
    };

    readonly LivingFigure _figure;

    /// <summary>Where her shots leave the weapon, in her own units.</summary>
    readonly Node _muzzle = new() { X = 150, Y = -140, Order = 1 };

    float _pace = UsualPace;

    public UICharacterMotion(float zoom)
    {
        Width = Height = 0;
        _figure = Add(new LivingFigure(zoom: zoom) { CastsShadow = true });
        _figure.Add(_muzzle);
    }

    public int characterNum
    {
        get;
        set
        {
            field = value;
            _figure.Who = $"{value}_idle";
        }
    }

    protected override void OnShown()
    {
        int setting = ZtGameSetting.Ins.i_select_motion;
        _pace = PaceFor(setting, _pace);
        Run(Move(strikes: setting != AlwaysWalks));
    }

    /// <summary>Seconds for one strike.</summary>
    static float PaceFor(int setting, float now) => setting switch
    {
        AtUsualPace => UsualPace,
        > 2 => Math.Clamp(UsualPace - (setting - 1) * FasterBy, FastestPace, UsualPace),
        _ => now,
    };

    IEnumerator<Wait> Move(bool strikes)
    {
        while (true)
        {
            Play("walk", 1);
            yield return Wait.RealSeconds(WalkSeconds);
            for (int strike = 0; strikes && strike < 3; strike++)
            {
                Play($"attack{strike}", HeroinePictures.StrikeSeconds / _pace);
                Flash(strike);
                yield return Wait.RealSeconds(_pace);
            }
        }
    }

    void Play(string deed, float speed)
    {
        _figure.Deed = deed;
        if (_figure.Shown is { } she) she.Speed = speed;
    }

    void Flash(int strike)
    {
        if (!Flashes.TryGetValue(characterNum, out string[]? flashes)) return;
        var dice = Random.Shared;
        _muzzle.Rotation = MostLean * (2 * dice.NextSingle() - 1);
        _muzzle.ScaleY = MathF.Cos(MostTip * dice.NextSingle() * MathF.PI / 180);
        FilmBurst.Play(_muzzle, $"Prefabs/GunEffects/UIGunEffect{flashes[strike]}", FlashSize);
    }
}
