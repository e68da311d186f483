namespace Tarnwick.Game.Core;

/// <summary>A few fixed numbers of the game.</summary>
public static class ZtConfig
{
    public const int ZERO = 0;
    public const uint BLESSING_LIMIT_COUNT = 3;
    public const uint BLESSING_MAGNIFICATION = 2;
    public const uint GACHA_XP_MAX = 132000;
    public const uint ACCESS_TIME_LIMIT = 10000000;
    public const float RANDOM_MIN = .00000001f;
    public const float RANDOM_MAX = 100;
    public const float DUST_EFFECT_TIMER = .5f;

    public static readonly SKPoint3 LEFT = new(0, 180, 0);
    public static readonly SKPoint3 RIGHT = new(0, 0, 0);

    public static readonly SKColorF ENABLE_COLOR = new(1, 1, 1);
    public static readonly SKColorF DISABLE_COLOR = new(.4f, .4f, .4f);
}
