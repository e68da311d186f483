/*
 * Shows six product cards above a row with each pack size, and beside them an animated result.
 * Cards describes the products, Pack derives a product's picture from its goods, and Card puts it
 * into a ProductCard whose click does nothing. Result builds a Moment with its timeline, and
 * Replay starts that over by switching it off and on.
 */
using Tarnwick.Art.Packs;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Packs as the shop shows them, and how a result comes to its last picture.</summary>
sealed class ShopPage : Row
{
    /// <summary>
    /// Counted in seconds: 259,200 for the days and 18,000 for the hours, 277,200 in all.
    /// </summary>
    const long DaysLeft = 3 * 86400 + 5 * 3600;

    public ShopPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Stretch;
        Add(new Column { Width = 1090, Gap = Style.Edge, Content = [new Grid { Columns = 3, CellHeight = 312, Gap = Style.Gap, Content = Cards() }, Sizes()] });
        Add(new Node { Grow = 1, Content = [Result()] });
    }

    static IEnumerable<Node> Cards()
    {
        GoodsAmount[] summons = [new(GoodsType.Diamond, 15_000), new(GoodsType.CharacterTicket, 610)];
        GoodsAmount[] keys = [new(GoodsType.Diamond, 99_000), new(GoodsType.GoldKey, 85), new(GoodsType.MineKey, 85), new(GoodsType.LandOfTrialsKey, 85)];
        GoodsAmount[] dice = [new(GoodsType.Diamond, 2_000), new(GoodsType.DiceDungeonKey, 1), new(GoodsType.Dice, 600)];
        yield return Card(new("Gallery/Boosts", "infinityBuff", Style.Sky, "USD 2.99") { About = "Gallery/BoostsAbout" }, new(1, 1));
        yield return Card(Pack("Gallery/SummonPouch", PackSize.Pouch, Style.Coral, summons), new(0, 5, StockPeriod.Week, static () => DaysLeft));
        yield return Card(Pack("Gallery/SummonCrate", PackSize.Crate, Style.Coral, summons), new(4, 5, StockPeriod.Week));
        yield return Card(Pack("Gallery/DungeonChest", PackSize.Chest, Style.Mint, keys), new(10, 10, StockPeriod.Month));
        // Without a stock, Card passes null on to Show, as it does for a missing cover.
        yield return Card(Pack("Gallery/DungeonChest", PackSize.BigChest, Style.Mint, keys));
        yield return Card(Pack("Gallery/DicePouch", PackSize.BigPouch, Style.Violet, dice), new(3, 3, StockPeriod.Day), new("Gallery/Stage", 268, 300, "Gallery/Stage300"));
    }

    /// <summary>
    /// The picture is named after the size, the color and the icons of the goods in their order, so
    /// a change to the goods changes the picture too. The one color serves both the picture and the
    /// product.
    /// </summary>
    static Product Pack(string name, PackSize size, SKColor color, GoodsAmount[] goods) =>
        new(name, PackPictures.Name(size, color, goods.Select(static good => GoodsKind.Of(good.Kind).Icon)), color, "USD 24.99") { Goods = goods };

    static ProductCard Card(Product product, Stock? stock = null, Cover? cover = null)
    {
        var card = new ProductCard(static () => { });
        card.Show(product, stock, cover);
        return card;
    }

    /// <summary>
    /// Color and goods are the same for each value of PackSize, so that only the size tells the
    /// pictures apart.
    /// </summary>
    static Row Sizes() => new()
    {
        Gap = Style.Gap,
        Content = Enum.GetValues<PackSize>().Select(static size => new IconView(PackPictures.Name(size, Style.Sky, "weaponTicket", "skillTicket", "diamond"), 170)),
    };

    /// <summary>A click shows its end, the next one plays it again.</summary>
    static Moment Result()
    {
        // The lambdas below capture this variable while it is still null; the return statement
        // sets it before a click can reach them.
        Moment moment = null!;
        var rays = new Rays(Style.Honey.WithAlpha(170), 12) { Width = 620, Height = 620, Pin = new(.5f, 0, 0, -90) };
        var number = Words.Plain("", Style.DisplayLight with { Size = 110 }, Align.Center).Pinned(.5f, 0, 0, 150);
        var record = Words.Term("Gallery/Record", Style.HeadingLight, Align.Center);
        var ribbon = new Panel(Style.Ribbon) { Height = 56, Pad = new(34, 4), Pin = new(.5f, 0, 0, 290), Content = [record] };
        var goods = new GoodsList([new(GoodsType.Mini2Coin, 500), new(GoodsType.Diamond, 300)], 56).Pinned(.5f, .5f);
        var pay = new Panel(Style.ChosenCard) { Width = 440, Height = 110, Pin = new(.5f, 0, 0, 390), Content = [goods] };
        var again = new DeedButton("Gallery/Again", Style.Honey, () => Replay(moment), ButtonForm.Large) { Width = 320, Pin = new(.5f, 0, 0, 540) };
        // The steps start one after another: rays at 0, number at .2, ribbon at 1.1, pay at 1.3
        // and the button last at 1.6. OutCubic makes the number run fast and then slow down:
        // halfway through it already shows 672 of 768.
        return moment = new Moment(() => Replay(moment)) { Content = [rays, number, ribbon, pay, again] }
            .Appear(rays, 0, seconds: .4f)
            .Play(.2f, .9f, t => number.Text = $"{(int)(768 * Ease.OutCubic(t))}")
            .Appear(ribbon, 1.1f, 1.6f)
            .Slide(pay, 1.3f, 0, 60)
            .Appear(again, 1.6f);
    }

    /// <summary>
    /// The moment is still active when a replay is asked for, so it has to be switched off first;
    /// becoming active again is what starts it over.
    /// </summary>
    static void Replay(Moment moment)
    {
        moment.Active = false;
        moment.Active = true;
    }
}
