using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The player names the heroine who is to come more often. Opened with a <see cref="HeroineForPoints"/>, the one who comes at once for them.</summary>
public sealed class ChoosePickUpPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    readonly Grid _grid = PoolTile.MakeGrid();
    Label _title = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        var forPoints = myArgs as HeroineForPoints;
        _title.Term = forPoints is null ? "Summon/PickupHeroine" : "Shop/ChooseHeroine";
        _grid.DestroyKids();
        foreach (int heroine in ChosenPickUp.Candidates)
            _grid.Add(PoolTile.Make(heroine, () => Ask(heroine, forPoints))).IsChosen = forPoints is null && heroine == SummonKind.ChosenPickUp.Heroine;
    }

    protected override Node Build()
    {
        var frame = new WindowFrame("Summon/PickupHeroine", new Panel(Style.Well) { Content = [new ScrollView(_grid) { Fills = true, Bar = Style.Track }] }, Leave);
        _title = frame.Find<Label>("title");
        return frame;
    }

    void Ask(int heroine, HeroineForPoints? forPoints)
    {
        string name = CharacterInfoManager.instance.characters[heroine].name;
        var terms = Scene.Terms;
        if (forPoints is null)
        {
            string question = terms.Format("New/Summon_select", name);
            UI_PopUp.MakePopUp_OK_CANCEL(terms["New/Popup_Guidance"], question, () => LeaveAfter(SummonKind.ChosenPickUp.Choose(heroine)));
        }
        else
        {
            string question = terms.Format(forPoints.Question, name, Words.Amount(forPoints.Price.Count));
            UI_PopUp.MakePopUp_OK_CANCEL(terms["New/Buy"], question, () => LeaveAfter(forPoints.Buy(heroine)));
        }
    }

    void LeaveAfter(bool isDone)
    {
        if (isDone) Leave();
    }
}
