using Tarnwick.Art.Icons;
using Tarnwick.Art.Places;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>How a pass shows: its picture on its ground, the land that she walks through, and what waits on the road before a goal.</summary>
sealed record PassLook(Icon Icon, SKColor Ground, int Land, Func<int, string> Ahead)
{
    const int Areas = 12, Guns = 24, Skills = 24;

    static readonly Dictionary<string, PassLook> Looks = new()
    {
        ["Essence"] = new(Icon.Essence, Style.Violet, 1, static row => Monster(row, row)),
        ["Awakening"] = new(Icon.Star, Style.Honey, 4, Always(Icon.Star)),
        ["Level"] = new(Icon.Growth, Style.Mint, 6, Always(Icon.ExpGain)),
        ["Attendance"] = new(Icon.Calendar, Style.Coral, 8, Always(Icon.Gift)),
        ["Kills"] = new(Icon.Boss, Style.Coral, 2, static row => Monster(2, row)),
        ["DailyKills"] = new(Icon.Slash, Style.Sky, 0, static row => Monster(0, row)),
        ["Stage"] = new(Icon.Map, Style.Mint, 3, PlacePictures.FlagOf),
        ["HeroineSummon"] = new(Icon.Heroes, Style.Coral, 5, static _ => "characterTicket"),
        ["WeaponSummon"] = new(Icon.Sword, Style.Sky, 7, static row => $"Gun_{row % Guns}"),
        ["RingSummon"] = new(Icon.Ring, Style.Mint, 9, static row => $"Ring_{row % Guns}"),
        ["SkillSummon"] = new(Icon.Tome, Style.Violet, 10, static row => $"Skill_{row % Skills}"),
        ["Forge"] = new(Icon.Forge, Style.Honey, 11, static _ => "EquipMaterial"),
    };

    public static PassLook Of(Pass pass) => Looks[pass.Name];

    static Func<int, string> Always(Icon icon) => _ => IconPictures.Name(icon);

    static string Monster(int world, int which) => $"Sprites/Enemy/{StageManager.instance.worldDataList[world].enemyType}/{which % Areas}";
}
