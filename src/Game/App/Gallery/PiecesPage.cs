/*
 * Builds a sampler of shared controls with fixed values, so that their looks can be compared side
 * by side. The left column holds action buttons; the right one stacks item tiles, a row of pills
 * and two land views, each built by its own static method. Most clicks lead to Nothing, while the
 * strip and the anvil respond to theirs. No player data is read here, so the amounts, ranks and
 * levels are only sample values.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Pieces that many windows share, as those windows fill them.</summary>
sealed class PiecesPage : Row
{
    public PiecesPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Start;
        Add(new Column { Width = 420, Gap = Style.Gap, Content = Deeds() });
        Add(new Column { Grow = 1, Gap = Style.Gap, Content = [Weapons(), Pills(), Stages()] });
    }

    /// <summary>
    /// The entries differ in form, price, corner mark and second line, so each shows another
    /// combination; the Gold one is also the only one with Interactable off.
    /// </summary>
    static Node[] Deeds() =>
    [
        Buttons.Make("Gallery/Claim", Style.Mint, Nothing),
        new DeedButton("Gallery/Again", Style.Violet, Nothing, icon: Icon.Ad),
        new DeedButton("Gallery/Sweep", Style.Violet, Nothing) { Goods = new(GoodsType.EastCoin, 210) },
        new DeedButton("Gallery/Buy", Style.Honey, Nothing) { Goods = new(GoodsType.Diamond, 3_000), Corner = "3" },
        new DeedButton("Gallery/Enchant", Style.Mint, Nothing, ButtonForm.Tall) { Goods = new(GoodsType.EnchantStone, 3_532_608) },
        new DeedButton("Gallery/Enchant", Style.Honey, Nothing, ButtonForm.Tall) { Goods = new(GoodsType.Gold, 5.4e13), Interactable = false },
        new DeedButton("Gallery/Draws", Style.Honey, Nothing, ButtonForm.Large) { Deed = { Values = [10] }, Goods = new(GoodsType.PickupTicket, 10), Corner = "!" },
        new DeedButton("Gallery/Merge", Style.Honey, Nothing, ButtonForm.Large) { Second = { Term = "Gallery/MergeAbout" } },
        new DeedButton("Gallery/Fight", Style.Honey, Nothing, ButtonForm.Large),
    ];

    static Node Pills() => new Row
    {
        Gap = Style.Gap,
        Content =
        [
            new GoodsPill(GoodsType.Diamond) { Width = 180 },
            new GoodsPill(GoodsType.PickupTicket, more: Nothing) { Width = 190 },
            new GoodsPill(GoodsType.Gold, height: 52) { Width = 190 },
            Neighbours(),
            Forge(),
        ],
    };

    /// <summary>A click steps on, with a burst of words.</summary>
    static PictureStrip Neighbours()
    {
        // Step captures this variable and is handed to the constructor before the strip exists, so
        // it's declared first and assigned after. Step must not run until the assignment is done.
        PictureStrip strip = null!;
        // Picture numbers go up in fours from 1: rank 2 asks for Ring_9. The last argument is true
        // from rank 4 on.
        strip = new PictureStrip(RankMarks.Names.Length, static rank => new($"Ring_{rank * 4 + 1}", RankMarks.Color(rank), rank > 3), Step);
        strip.Show(2);
        return strip;

        void Step(int rank)
        {
            strip.Show(rank);
            WordBurst.Play(strip, "Gear/Merge", "Gear/Merged", .5f);
        }
    }

    static Button Forge()
    {
        var anvil = new AnvilView(84);
        anvil.Show("BX_random_box_icon_anvil_05", "BX_random_box_icon_hammer_07");
        // The button's click is the anvil's own Strike, so the view has to be made before the
        // button that holds it.
        return new Button(Style.Strike, anvil.Strike) { Width = 130, Height = 100, Content = [anvil.Pinned(.5f, .5f)] };
    }

    /// <summary>All states of a thing, at the sizes that windows have.</summary>
    static Node Weapons()
    {
        var grid = new Grid { Columns = 7, CellHeight = 185, Gap = 8, Pad = new(10) };
        // One tile for each rank name, and the rank also picks the state to show: 3 calls, 4 is
        // chosen and equipped, 5 is locked, 6 is not owned. Ranks 0 to 2 carry a star.
        for (int rank = 0; rank < RankMarks.Names.Length; rank++)
        {
            var pips = new PipRow(size: 15) { IsOnColour = true }.Show(rank + 1, 5);
            var tile = grid.Add(new ItemTile(RankMarks.Color(rank), Nothing, pips) { IsChosen = rank == 4, IsEquipped = rank == 4, Calls = rank == 3 });
            tile.State = rank switch { 5 => ItemState.Locked, 6 => ItemState.NotOwned, _ => ItemState.Owned };
            tile.Mark = rank < 3 ? IconPictures.Name(Icon.Star) : "";
            // Rank 2 shows Gun_9 at Lv. 140, and rank 6 shows Lv. 20. A rank of 7 would give -10,
            // so the formula holds only up to 6.
            tile.Show($"Gun_{rank * 4 + 1}", $"Lv. {200 - rank * 30}");
        }
        var small = new Grid { Columns = 9, CellHeight = 92, Gap = 8, Pad = new(10) };
        // Counts are squares plus one, from ×1 to ×50 at i = 7; the ninth tile has an empty text,
        // to show one without a count.
        for (int i = 0; i < 9; i++)
            small.Add(new ItemTile($"ClassWeapon_{i * 2}", i < 8 ? $"×{i * i + 1}" : "", Style.Grade(i), Nothing) { IsChosen = i == 2, Calls = i == 5 });
        return new Panel(Style.Well) { Content = [new Column { Content = [grid, small] }] };
    }

    static Node Stages()
    {
        var meadow = new StageView(13, road: .86f, zoom: .7f) { Grow = 1 };
        meadow.Stand("BX_pet_11_7", .3f, .9f);
        meadow.Stand("28_idle", .72f, .5f, 12, "cheer", mirrored: true);
        var east = new StageView(97, road: .72f, zoom: .6f) { Grow = 1 };
        east.Land.Hour = 3;
        // The number becomes the figure's name, so 75 stands as "75_idle" whatever deed it's
        // given.
        foreach (var (who, across, deed) in new[] { (75, .14f, "cheer"), (68, .38f, "idle"), (52, .62f, "idle"), (47, .87f, "idle") })
            east.Stand($"{who}_idle", across, .5f, deed: deed);
        return new Row { Height = 420, Gap = Style.Gap, Items = Align.Stretch, Content = [meadow, east] };
    }

    static void Nothing() { }
}
