using Tarnwick.Art.Heroines;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>All heroines; the chosen one lives, large and small, and shows what she can do.</summary>
sealed class HeroinesPage : Row
{
    static readonly string[] Deeds = ["idle", "walk", "attack", "hit", "cheer"];

    readonly Node _stage = new() { Width = 900 };
    FigureView? _small;

    public HeroinesPage()
    {
        Fills = true;
        Items = Align.Stretch;
        Gap = Style.Edge;
        Add(new RecycledList<int, CharacterTile>(MakeTile, static (tile, index) => tile.Show(index, $"{index}", index % 11))
        {
            Grow = 1,
            RowHeight = 142,
            LeastTileWidth = 112,
            Items = [.. Enumerable.Range(0, HeroineBook.All.Length)],
        });
        Add(_stage);
    }

    protected override void OnShown() => Choose(0);

    CharacterTile MakeTile()
    {
        CharacterTile tile = null!;
        return tile = new CharacterTile(() => Choose(tile.Index));
    }

    void Choose(int index)
    {
        _stage.DestroyKids();
        _stage.Add(new Label(Style.TitleText, Align.Center) { Term = $"New/ChrName{index}", Pin = new(.5f, 0) });
        _stage.Add(new FigureView { Key = $"{index}_Illust", Figure = GamePictures.Figure($"{index}_Illust"), X = 560, Y = 880, Scale = .85f });
        _small = _stage.Add(new FigureView { Key = $"{index}_idle", Figure = GamePictures.Figure($"{index}_idle"), X = 210, Y = 700, Scale = .8f });
        _stage.Add(new PresetButtons(Deeds, deed => _small.Play(Deeds[deed]), each: 92) { X = 0, Y = 780 });
    }
}
