namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class UI_Controller
{
    /// <summary>0 ends it.</summary>
    public void SetTouchBlock(double DELAY) => uiTouchBlock.Show(DELAY);
    public void SetTouchBlock_On() => uiTouchBlock.Show(3);
    public void SetTouchBlock_Off() => uiTouchBlock.Dismiss();

    public void ShowProgressBar() => uiProgressbar_Normal.Show();
    public void DismissProgressBar() => uiProgressbar_Normal.Dismiss();

    public void ShowProgressBar_GameService() => uiProgressbar_GameService.Show();
}
