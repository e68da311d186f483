using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Another game runs on the same saves: this one touches nothing, says so and ends.</summary>
public sealed class SecondGame : Node
{
    readonly FrontLayers _front = new();

    public SecondGame()
    {
        Name = "second game";
        Fills = true;
        Content = [new TitlePicture(), new TitleLogo { Pin = new(0, 0, 90, 150) }, _front];
    }

    protected override void OnWake()
    {
        Scene.Input.KeyPressed += key => _front.Boxes.TakeKey(key.Key);
        UI_PopUp.MakePopUp_OK(TD.APP_NAME, TD.Text("Storage/AlreadyOpen"), TD.GAME_EXIT, QuitApplication.Quit);
    }
}
