using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>All heroines in their order, as many tiles as are in view.</summary>
sealed class HeroineRoster : Panel
{
    const float Tile = 108;

    readonly RecycledList<int, CharacterTile> _list;
    readonly Action<int> _chosen;

    public HeroineRoster(Action<int> chosen) : base(Style.Well)
    {
        _chosen = chosen;
        _list = Add(new RecycledList<int, CharacterTile>(MakeTile, Fill)
        {
            Name = "roster",
            Fills = true,
            Pad = new(12, 10, 22, 10),
            Gap = 8,
            RowHeight = 136,
            LeastTileWidth = Tile,
            Bar = Style.Track,
        });
    }

    public int Count => _list.Items.Count;

    /// <summary>Whose tile has the frame of the chosen one.</summary>
    public int Chosen { get; set; }

    /// <summary>The list itself: who can be met by now.</summary>
    public void Gather() => _list.Items = [.. CharacterInfoManager.instance.characters.Where(static she => she.IsReleased).Select(static she => she.index)];

    public void UpdateUI() => _list.ShowAnew();

    /// <summary>Her tile, if it is in view.</summary>
    public CharacterTile? TileOf(int character) => _list.RowOf(PlaceOf(character));

    public void Reveal(int character, bool ride) => _list.ScrollToItem(Math.Max(0, PlaceOf(character)), ride);

    int PlaceOf(int character)
    {
        for (int i = 0; i < _list.Items.Count; i++)
            if (_list.Items[i] == character) return i;
        return -1;
    }

    CharacterTile MakeTile()
    {
        CharacterTile tile = null!;
        return tile = new CharacterTile(() => _chosen(tile.Index)) { Width = float.NaN, Height = float.NaN };
    }

    void Fill(CharacterTile tile, int index)
    {
        var player = DB_PlayerGameData.Ins;
        bool met = CharacterInfo.IsOwned(index);
        int place = CharacterEquipManager.PlaceOf(index);
        string below = met ? $"Lv. {player.characterLevelArr[index].Value}" : Scene.Terms["Party/NotMet"];
        tile.Show(index, below, player.characterAwakeningArr[index].Value, place != CharacterEquipManager.Nobody, met);
        tile.Leads = place == CharacterEquipManager.LeaderPlace;
        tile.Calls = FirstOwnerReward.IsMarked(index) || CharacterAwakening.CanAwaken(index);
        tile.IsChosen = index == Chosen;
    }
}
