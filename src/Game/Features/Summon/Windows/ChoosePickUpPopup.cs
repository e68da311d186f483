using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The player names the heroine who is to come more often.</summary>
public sealed class ChoosePickUpPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    readonly Grid _grid = PoolTile.MakeGrid();

    public override void PopupStart()
    {
        base.PopupStart();
        _grid.DestroyKids();
        foreach (int heroine in ChosenPickUp.Candidates)
            _grid.Add(PoolTile.Make(heroine, () => Ask(heroine))).IsChosen = heroine == SummonKind.ChosenPickUp.Heroine;
    }

    protected override Node Build() =>
        new WindowFrame("Summon/PickupHeroine", new Panel(Style.Well) { Content = [new ScrollView(_grid) { Fills = true, Bar = Style.Track }] }, Leave);

    void Ask(int heroine) => UI_PopUp.MakePopUp_OK_CANCEL(
        Scene.Terms["New/Popup_Guidance"], Scene.Terms.Format("New/Summon_select", CharacterInfoManager.instance.characters[heroine].name), () => Choose(heroine));

    void Choose(int heroine)
    {
        if (SummonKind.ChosenPickUp.Choose(heroine)) Leave();
    }
}
