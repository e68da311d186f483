using Tarnwick.Game.Battle.Units;

namespace Tarnwick.Game.Battle.Stage;

/// <summary>Light in the sky over the fight when something was reached.</summary>
static class Celebration
{
    public static void OfLevel()
    {
        Show("Prefabs/UI/Levelup_EF", 6.5f, 3.9f);
        BattleShow.Ins.Sounds.Add(new("Sounds/SFX/Fishing_reward", Rewinds: true));
    }

    /// <summary>Just below the stage's name.</summary>
    public static void OfStage() => Show("Prefabs/Stage_Up_Effect", 4.8f, 5);

    static void Show(string effect, float ahead, float height)
    {
        if (Player.instance is { } heroine) BattleShow.Ins.Effects.Add(new(effect, heroine.x + ahead, height));
    }
}
