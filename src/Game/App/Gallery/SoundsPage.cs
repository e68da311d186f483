/*
 * Builds two grids of buttons from the paths of one shared GameSounds. Choice makes both; they
 * differ in color and in the action that gets the path, BGMManager for tracks and SoundManager for
 * effects.
 */
using Tarnwick.Art.Sounds;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Every track and every effect, to be heard with a click.</summary>
sealed class SoundsPage : Column
{
    static readonly GameSounds Sounds = new();

    public SoundsPage()
    {
        Fills = true;
        Gap = Style.Gap;
        Add(Choice(Sounds.Tracks, Style.Violet, static path => BGMManager.instance.PlayBGM(path, 0, .8f)));
        Add(Choice(Sounds.Effects, Style.Sky, static path => SoundManager.instance.Play(path)));
    }

    protected override void OnHidden() => SoundManager.instance.StopAll();

    /// <summary>
    /// The label is what follows the last slash; without a slash, -1 + 1 gives 0 and the whole path
    /// stays. The button's own Sound is null, so that it doesn't mix with the one played.
    /// </summary>
    static Grid Choice(IEnumerable<string> paths, SKColor color, Action<string> play) => new()
    {
        LeastCellWidth = 250,
        CellHeight = Buttons.Height,
        Gap = Style.Gap,
        Content = paths.Select(path => new Button(Style.Button(color), () => play(path))
        {
            Sound = null,
            Content = [new Label(Style.BodyLight, Align.Center) { Plain = true, Text = path[(path.LastIndexOf('/') + 1)..], Pin = new(.5f, .5f) }],
        }),
    };
}
