using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>What the player asks of her abilities. She is asked back before a challenge ends or something golden is lost.</summary>
static class AbilityWishes
{
    const string AboutBoss = "New/Ability_Change_Boss", AboutRun = "New/Ability_Change_Con";

    /// <param name="spares">The lowest grade that isn't lost without a question.</param>
    public static void Roll(int spares, Action<AbilitySet> rolled)
    {
        var set = AbilitySet.Current;
        if (set.CanRoll) NormalStage.AskFirst(() => AskForGolden(set, spares, rolled), AboutBoss, AboutRun);
    }

    public static void Use(AbilitySet set)
    {
        if (set == AbilitySet.Current) return;
        QuestManager.instance.Count(EQuestType.ChangeAbilityPreset);
        NormalStage.AskFirst(set.Use, AboutBoss, AboutRun);
    }

    static void AskForGolden(AbilitySet set, int spares, Action<AbilitySet> rolled)
    {
        string lost = string.Join("\n", set.AtRisk(spares).Select(Tell));
        if (lost == "")
        {
            Roll();
            return;
        }
        string question = TD.Text(spares == AbilitySet.Best ? "New/Ability_Button_AlramText_UR" : "New/Ability_Button_AlramText");
        UI_PopUp.AskBeforeLoss(TD.Text("New/Ability"), string.Format(question, lost), Roll);

        void Roll()
        {
            if (set.Roll()) rolled(set);
        }
    }

    static string Tell(AbilityPlace place) =>
        RolledWords.Tell(AbilityGrade.Of(place.Grade), $"{TD.Text(place.Kind!.Name)} {place.Kind.Write(place.Kind.Gain(place.Grade))}");
}
