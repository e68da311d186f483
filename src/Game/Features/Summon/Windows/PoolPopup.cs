using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Everybody who can come with a summon of heroines, the best first.</summary>
public sealed class PoolPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    readonly Grid _grid = PoolTile.MakeGrid();
    ScrollView _view = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        _grid.DestroyKids();
        var pool = SummonPool.Of(myArgs as HeroineSummon ?? (HeroineSummon)SummonKind.Heroines);
        foreach (var (heroine, mark) in pool.OrderByDescending(static one => one.Mark).ThenByDescending(static one => RankOf(one.Heroine)))
            _grid.Add(Tile(heroine, mark));
        _view.ScrollTo(0);
    }

    protected override Node Build()
    {
        _view = new ScrollView(_grid) { Fills = true, Bar = Style.Track };
        return new WindowFrame("Summon/Pool", new Panel(Style.Well) { Content = [_view] }, Leave);
    }

    static CharacterRank RankOf(int heroine) => CharacterInfoManager.instance.characters[heroine].characterRank;

    static CharacterTile Tile(int heroine, PoolMark mark)
    {
        var tile = PoolTile.Make(heroine, () => PopupManager.instance.Popup(GameScenePopupIndex.SrSelectCheckPopup, heroine));
        if (mark == PoolMark.None) return tile;
        tile.Add(new Panel(Style.Ribbon with { BorderWidth = 0, Radius = 10 })
        {
            Pin = new(1, 0, -4, 28),
            Pad = new(6, 0),
            Content = [Words.Term(mark == PoolMark.New ? "Unlock/New" : "Summon/Pickup", Style.NoteLight)],
        });
        return tile;
    }
}
