using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One heroine in a window of her own, for places that have no room for her beside their list.</summary>
public sealed class CharacterDetailPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    readonly CharacterDetail _detail = new(TurnPlace);

    public static void OpenPopup(int index) => PopupManager.instance.Popup(GameScenePopupIndex.CharacterDetailPopup, index);

    /// <summary>Opens it from where another party is formed than the player's own.</summary>
    public static void LookAt(int index)
    {
        OpenPopup(index);
        if (PopupManager.instance.Find(GameScenePopupIndex.CharacterDetailPopup) is CharacterDetailPopup popup) popup._detail.FormsParty = false;
    }

    public override void PopupStart()
    {
        base.PopupStart();
        _detail.FormsParty = true;
        _detail.Show(myArgs as int? ?? DB_PlayerGameData.Ins.equippedCharacter.Value);
    }

    protected override Node Build() => new WindowFrame("Party/Heroine", _detail, Leave);

    static void TurnPlace(int heroine)
    {
        PopupManager.instance.HidePopup(GameScenePopupIndex.CharacterDetailPopup);
        CharacterEquipManager.instance.TurnPlace(heroine);
    }
}
