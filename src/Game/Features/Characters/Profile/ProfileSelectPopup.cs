using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Chooses the heroine who stands for the player.</summary>
public sealed class ProfileSelectPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    readonly HeroineRoster _roster = new(ProfileMainCharacterSelect);

    public override void PopupStart()
    {
        base.PopupStart();
        _roster.Heroines = HeroineRoster.Everyone;
        _roster.Show(CharacterEquipManager.Members, DB_PlayerGameData.Ins.EquippedCharacterProfile_M().Value);
    }

    protected override Node Build() => new WindowFrame("Profile/ChangeHeroine", _roster, Leave);

    static void ProfileMainCharacterSelect(int character)
    {
        if (!CharacterInfo.IsOwned(character))
        {
            UI_Controller.Ins.ShowToast(RunningGame.Current.Get<Scene>().Terms["New/Profile_Popup_NoHave"]);
            return;
        }
        DB_PlayerGameData.Ins.equippedCharacterProfile.Value = character;
        PopupManager.instance.HidePopup(GameScenePopupIndex.ProfileSelectPopup);
        ProfilePopup.ShowAnew();
    }
}
