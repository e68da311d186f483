using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Somebody who can come, whether or not the player has met her.</summary>
static class PoolTile
{
    public static Grid MakeGrid() => new() { Columns = 9, CellHeight = 172, Gap = 10, Pad = new(14, 20, 24, 14) };

    public static CharacterTile Make(int heroine, Action clicked)
    {
        var tile = new CharacterTile(clicked) { Name = $"heroine {heroine}", Width = float.NaN, Height = float.NaN };
        tile.Show(heroine, CharacterInfoManager.instance.characters[heroine].name, -1);
        return tile;
    }
}
