using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Three parties to choose from, how many heroines the player has met, and what her stars and friendships do.</summary>
sealed class PartyTools : Row
{
    readonly PresetButtons _presets;
    readonly Label _met = new(Style.BodyText, Align.End) { Name = "met", Grow = 1 };
    readonly Label _stars = new(Style.BodyLight, Align.Center) { Pin = new(.5f, .5f) };

    public PartyTools()
    {
        Fills = true;
        Gap = Style.Gap;
        _presets = new PresetButtons(["1", "2", "3"], Ask, each: 76) { Name = "presets", Now = static () => DB_PlayerGameData.Ins.currentCharacterPreset.Value };
        Add(_presets);
        Add(_met);
        Add(new Button(Style.Button(Style.Violet), OpenStarInfo) { Name = "stars", Width = 150, Height = 46, Content = [_stars] });
        Add(Buttons.Make("Party/Synergy", Style.Violet, ClickPartySynergyButton).Named("synergy").Sized(150, 46));
    }

    public void UpdateUI(int released)
    {
        _presets.ShowNow();
        _met.Text = Scene.Terms.Format("Party/Met", DB_PlayerGameData.Ins.characterUnlockArr.Count(static owned => owned.Value == 1), released);
        _stars.Text = Scene.Terms.Format("Party/Stars", AwakeningPoints.Total);
    }

    static void Ask(int preset)
    {
        if (preset != DB_PlayerGameData.Ins.currentCharacterPreset.Value) CharacterEquipManager.instance.ChangePreset(preset);
    }

    static void OpenStarInfo()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.AwakenStarPopup);
        QuestManager.instance.Count(EQuestType.CheckAwakenStar);
    }

    static void ClickPartySynergyButton()
    {
        QuestManager.instance.Count(EQuestType.CheckPartySynergy);
        PopupManager.instance.Popup(GameScenePopupIndex.Synergy_info);
    }
}
