using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>The heroines whom courage tokens call: small faces choose who stands on the stage, and she is asked.</summary>
sealed class HeroineCall : Panel
{
    const float FaceSize = 62;

    readonly PresetButtons _faces;
    readonly Label _name = new(Style.HeadingText) { Name = "name" }, _left = new(Style.NoteText) { Name = "left" };
    readonly PriceButton _price;
    readonly IconView _tick = new(Icon.Taken, 44);

    /// <param name="tooLittle">A term that answers who can't pay.</param>
    /// <param name="chosen">Gets who is to stand on the stage.</param>
    public HeroineCall(string tooLittle, Action<int> chosen) : base(Style.Card)
    {
        Height = 176;
        _faces = new PresetButtons([.. RaidHeroine.All.Select(static she => Face(she.Heroine))], number =>
        {
            chosen(RaidHeroine.All[number].Heroine);
            Write();
        }, ChoiceLook.Well, FaceSize + 14);
        _faces.Mark(0);
        _price = new PriceButton(Ask, Style.Honey, repeats: false) { Name = "call", Width = 170, Height = 60, TooLittle = tooLittle };
        Add(new Column
        {
            Fills = true,
            Pad = new(12),
            Gap = 8,
            Content = [_faces, new Row { Grow = 1, Gap = 14, Content = [new Column { Grow = 1, Along = Align.Center, Content = [_name, _left] }, _price, _tick] }],
        });
    }

    public RaidHeroine Chosen => RaidHeroine.All[_faces.Index];

    public void Write()
    {
        _name.Term = $"New/ChrName{Chosen.Heroine}";
        (_left.Term, _left.Values) = ("Kit/LeftOfDay", [Chosen.Left, RaidHeroine.Limit]);
        _price.Active = Chosen.Left > 0;
        _tick.Active = Chosen.Left == 0;
        _price.Show(RaidHeroine.Price.Kind, (decimal)RaidHeroine.Price.Count);
    }

    static HeroFace Face(int heroine) => new(FaceSize, Style.White) { Index = heroine, Pin = new(.5f, .5f) };

    /// <summary>The answer may come when the season is over or the tokens are gone.</summary>
    void Ask()
    {
        var she = Chosen;
        string name = TD.Text($"New/ChrName{she.Heroine}");
        UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("Season/Shop"), TextTable.Fill(TD.Text("Season/AskHeroine"), name, Words.Amount(RaidHeroine.Price.Count)), () =>
        {
            if (!she.Call()) UI_Controller.Ins.ShowToastForScene(RaidHeroine.Price.IsOwned ? "Season/ShopRests" : "Season/TooLittle");
        });
    }
}
