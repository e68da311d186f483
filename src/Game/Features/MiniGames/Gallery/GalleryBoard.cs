/*
 * Shows the stage as words and pips, and the lives as hearts. Show may be called every frame: it
 * remembers what it wrote last and touches only the part that has changed.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Which stage it is, and how many mistakes may still be made.</summary>
sealed class GalleryBoard : Row
{
    readonly Label _stage = new(Style.TitleLight) { Name = "stage" };
    readonly PipRow _stages = new(size: 12) { IsOnColour = true };
    readonly PipRow _lives = new(Icon.Heart, 44);
    /// <summary>
    /// No real stage or count of lives is -1, so the first Show writes both.
    /// </summary>
    int _shownStage = -1, _shownLives = -1;

    public GalleryBoard() => Content = [new Column { Grow = 1, Along = Align.Center, Gap = 6, Content = [_stage, _stages] }, _lives];

    public void Show(int stage, int lives)
    {
        if (_shownStage != stage) WriteStage(stage);
        if (_shownLives == lives) return;
        _shownLives = lives;
        _lives.Show(lives, GalleryRound.Lives);
    }

    void WriteStage(int stage)
    {
        _shownStage = stage;
        // After the last stage is won the number equals StageCount, and the words for the last
        // stage stay.
        bool isLast = stage >= GalleryRound.StageCount - 1;
        _stage.Term = isLast ? "MiniGame/Gallery/LastStage" : "MiniGame/Gallery/Stage";
        _stage.Values = isLast ? [] : [stage + 1];
        _stages.Show(stage, GalleryRound.StageCount);
    }
}
