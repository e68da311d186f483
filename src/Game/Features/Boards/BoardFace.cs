using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>How a board is called, where it opens, and what it gives in the player's words.</summary>
/// <param name="LevelStat">The term of what its level raises.</param>
/// <param name="PlaceStat">The term of what its stars give.</param>
/// <param name="Unit">Behind the values of its stars.</param>
sealed record BoardFace(
    GrowthBoard Board, GameScenePopupIndex Window, Icon Icon, SKColor Color,
    string LevelStat, Func<int, string> LevelEffect, string PlaceStat, string Unit, int TopPercent)
{
    public static readonly BoardFace
        Tree = new(
            WorldGrowth.Tree, GameScenePopupIndex.TreePopup, Icon.Tree, Style.Mint,
            "New/Attack_Power", static level => $"+{Digits(level)}", "New/Attack_Power", "", 10),
        Purification = new(
            WorldGrowth.Purification, GameScenePopupIndex.PurificationPopup, Icon.Purification, Style.Sky,
            "New/Attack_Power", static level => Percent(level, 10, .5m), "New/Attack_Power", "%", 5),
        FightingSoul = new(
            WorldGrowth.FightingSoul, GameScenePopupIndex.FightPopup, Icon.FightingSoul, Style.Coral,
            "New/Basic_Attack_Power", static level => Percent(level, 150, .1m), "New/Critical_Hit_Rate", "%", 20),
        Slate = new(
            WorldGrowth.Slate, GameScenePopupIndex.SlatePopup, Icon.Slate, Style.Violet,
            "New/Attack_Power", static level => Percent(level, 0, 1), "New/Accuracy", "", 20);

    public string Name => NameOf(Board);

    /// <summary>The term of what the last level adds.</summary>
    public string TopStat => this == Tree ? "New/Item_Gain"
        : this == Purification ? "New/Final_Attack_Power"
        : this == Slate ? "New/Accuracy"
        : CharacterInfoManager.instance.Leader.characterClass switch
        {
            CharacterClass.Warrior => "New/Critical_Hit_Damage",
            CharacterClass.Commander => "New/Accuracy",
            _ => "New/Defense_Penetration",
        };

    public static string NameOf(WorldGrowth growth) => $"Boards/{growth.Name}";

    public static GameScenePopupIndex WindowOf(WorldGrowth growth) => growth.Name switch
    {
        "Tree" => Tree.Window,
        "Purification" => Purification.Window,
        "FightingSoul" => FightingSoul.Window,
        "Slate" => Slate.Window,
        _ => GameScenePopupIndex.OrbPopup,
    };

    public string Write(float value) => $"+{Digits((decimal)value)}{Unit}";

    static string Percent(int level, decimal first, decimal each) =>
        level == 0 ? "0%" : $"+{Digits(first + level * each)}%";

    static string Digits(decimal value) => value.ToString("#,0.##", Numbers.Marks);
}
