namespace Tarnwick.Game.UI;

/// <summary>What a heroine's tile tells about her.</summary>
/// <param name="Calls">Something waits there for the player.</param>
public readonly record struct HeroineState(int Level, int Stars, bool IsMet = true, bool Calls = false)
{
    public static HeroineState OfPlayer(int heroine)
    {
        var player = DB_PlayerGameData.Ins;
        return new(player.characterLevelArr[heroine].Value, player.characterAwakeningArr[heroine].Value, CharacterInfo.IsOwned(heroine));
    }
}

/// <summary>Heroines to choose from, as many tiles as are in view.</summary>
public sealed class HeroineRoster : Panel
{
    const float Tile = 108;

    readonly RecycledList<int, CharacterTile> _list;
    readonly Action<int> _clicked;
    readonly Func<int, HeroineState> _stateOf;
    IReadOnlyList<int> _party = [];
    int _chosen = -1;

    /// <param name="stateOf">Those of the player if nothing else is given.</param>
    public HeroineRoster(Action<int> clicked, Func<int, HeroineState>? stateOf = null) : base(Style.Well)
    {
        (_clicked, _stateOf) = (clicked, stateOf ?? HeroineState.OfPlayer);
        _list = Add(new RecycledList<int, CharacterTile>(MakeTile, Fill)
        {
            Name = "roster",
            Fills = true,
            Pad = new(12, 10, 22, 10),
            Gap = 8,
            RowHeight = 166,
            LeastTileWidth = Tile,
            Bar = Style.Track,
        });
    }

    /// <summary>Everyone who can be met by now.</summary>
    public static IReadOnlyList<int> Everyone => [.. CharacterInfoManager.instance.characters.Where(static she => she.IsReleased).Select(static she => she.index)];

    /// <summary>Who can be chosen, in their order.</summary>
    public IReadOnlyList<int> Heroines { get => _list.Items; set => _list.Items = value; }

    /// <param name="party">The leader, then who goes with her.</param>
    /// <param name="chosen">Whose tile has the frame.</param>
    public void Show(IReadOnlyList<int> party, int chosen)
    {
        (_party, _chosen) = (party, chosen);
        _list.ShowAnew();
    }

    /// <summary>Her tile, if it is in view.</summary>
    public CharacterTile? TileOf(int heroine) => _list.RowOf(PlaceOf(heroine));

    public void Reveal(int heroine, bool ride = false) => _list.ScrollToItem(Math.Max(0, PlaceOf(heroine)), ride);

    int PlaceOf(int heroine)
    {
        for (int i = 0; i < Heroines.Count; i++)
            if (Heroines[i] == heroine) return i;
        return -1;
    }

    CharacterTile MakeTile()
    {
        CharacterTile tile = null!;
        return tile = new CharacterTile(() => _clicked(tile.Index)) { Width = float.NaN, Height = float.NaN };
    }

    void Fill(CharacterTile tile, int index)
    {
        var she = _stateOf(index);
        tile.Show(index, she.IsMet ? Words.Level(she.Level) : Scene.Terms["Party/NotMet"], she.Stars, _party.Contains(index), she.IsMet);
        tile.Leads = _party.Count > 0 && _party[0] == index;
        tile.Calls = she.Calls;
        tile.IsChosen = index == _chosen;
    }
}
