namespace Tarnwick.Game.Core;

/// <summary>Fixed paths, layers, tags and colours.</summary>
public static class UNIT
{
    public delegate void DELE_ACTION();
    public delegate void DELE_ACTION_INT(int VAL);
    public delegate void DELE_ACTION_FLOAT(float VAL);

    public enum SIDE { LEFT, RIGHT, N }
    public enum DIRECTION { LEFT, RIGHT, TOP, BOTTOM, NEUTRAL }
    public enum WHERE { IN, OUT, NEUTRAL }

    public const string PATH_PREFABS = "Prefabs/";
    public const string PATH_PREFABS_UI = "Prefabs/UI/";
    public const string PATH_PREFABS_CHARATER = "Prefabs/Character/";

    public const int PLAYER_ME = 1;
    public const int PLAYER_PVP_ENEMYI = 2;

    public const int LAYER_DEFAULT = 0;
    public const int LAYER_UI = 5;
    public const int LAYER_MASK_UI = 1 << 5;
    public const int LAYER_MASK_PLAYER = 1 << 8;
    public const int LAYER_MASK_ENEMY = 1 << 9;
    public const int LAYER_MASK_MAP = 1 << 10;
    public const int LAYER_MASK_PLAYER_HIT = 1 << 30;
    public const int LAYER_MASK_ENEMY_HIT = 1 << 31;
    public const int LAYER_MASK_PLAYER_AND_ENEMY_HIT = LAYER_MASK_PLAYER_HIT | LAYER_MASK_ENEMY_HIT;

    public const string TAG_PLAYER = "Player";
    public const string TAG_MAP_FIELD_HILL_FLOOR = "TAG_MAP_FIELD_HILL_FLOOR";
    public const string TAG_MAP_FIELD_FLOOR = "Map_Field_Floor";
    public const string TAG_MONSTER = "Monster";
    public const string TAG_ALLY_HITBOX = "AllyHitBox";
    public const string TAG_ENEMY_HITBOX = "EnemyHitBox";
    public const string TAG_TRAP = "Trap";

    public static readonly SKColorF colorHalfTransparent = new(1, 1, 1, .5f);
    public static readonly SKColorF colorEffectCharacter = new(1, 1, 1);
    public static readonly SKColorF colorEffectFire = new(1, .33f, .33f);
    public static readonly SKColorF colorEffectIce = new(.49f, .84f, 1);
    public static readonly SKColorF colorEffectLightning = new(1, .91f, 0);
    public static readonly SKColorF colorEffectPoison = new(.93f, 0, 1);

    /// <summary>Whatever is drawn with it turns white.</summary>
    public static SKColorFilter GetShaderMaterialWhite { get; } = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcATop);

    public static readonly SKPoint3 vec3Scale_1_1 = new(1.1f, 1.1f, 1.1f);

    public static ReadOnlySpan<float> OBJECT_POSITIONS => [-132, -88, -44, 0, 44, 88, 132];
}
