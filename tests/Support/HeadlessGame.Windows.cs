using Tarnwick.Game.App;
using Tarnwick.Game.UI;

namespace Tarnwick.Tests;

/// <summary>What a player does among the windows. Each deed waits until what it changes stands still.</summary>
public sealed partial class HeadlessGame
{
    const double Settles = .5;

    /// <summary>The fight, where nobody talks over what a test looks at.</summary>
    public void EnterQuietly()
    {
        Game.Load(new MainScene());
        Find<TalkLayer>().Active = false;
        Run(Settles);
    }

    /// <param name="arguments">What the window is opened with: a page, a product.</param>
    public PopupObjectParent Open(GameScenePopupIndex window, object? arguments = null)
    {
        PopupManager.instance.Popup(window, arguments);
        Run(Settles);
        return PopupManager.instance.Find(window);
    }

    public void Close(GameScenePopupIndex window)
    {
        PopupManager.instance.HidePopup(window);
        Run(Settles);
    }

    public void Press(Button button)
    {
        Click(button);
        Run(Settles);
    }

    public void Press(string button, GameScenePopupIndex window) => Press(ButtonOf(button, window));

    /// <summary>Pages and rows may have buttons of one name: it is the one that can be seen.</summary>
    public static Button ButtonOf(string name, GameScenePopupIndex window) =>
        PopupManager.instance.Find(window).Everything().OfType<Button>().First(button => button.IsLive && button.Name == name);

    /// <summary>Answers the question on top; the first answer is yes.</summary>
    public void Answer(int button = 0)
    {
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        boxes.Press(boxes.Open[^1], boxes.Open[^1].Buttons[button]);
        Run(Settles);
    }

    /// <summary>With PICTURES set to a folder, what a player sees now is kept there.</summary>
    public void KeepPicture(string name)
    {
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) SavePicture(Path.Combine(folder, $"{name}.png"));
    }
}
