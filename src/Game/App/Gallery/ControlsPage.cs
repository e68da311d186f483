/*
 * Builds a page of controls filled with sample values. Field initializers make the parts that keys
 * must reach, and the constructor sets them into three columns beside what the builder methods
 * return. While the page is shown, Take passes the scene's key presses on to the paged view, the
 * drawer, the skill tree or the swap row. Goods are borrowed before the prices that are measured
 * against them are shown, and _level is the one field that changes afterwards.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Every piece of the kit once, in the states it knows. Those at the bottom answer keys too.</summary>
sealed class ControlsPage : Node
{
    static readonly int[] Lands = [0, 3, 5, 9, 12];

    readonly PagedView _places = new(18, [.. Lands.Select(Place)]) { Height = 410 };
    readonly SkillTree _skills = new();
    readonly SwapRow _things = new();
    readonly UnderTab _drawer = new(Style.Window, Style.Dusk, 230, Rings()) { Sound = "Sounds/SFX/pop" };
    /// <summary>
    /// Fetched through the running game, since a field initializer can't read the node's own Scene;
    /// a game must therefore be running before the page is made.
    /// </summary>
    readonly UserInput _input = RunningGame.Current.Get<Scene>().Input;
    int _level = 1840;

    public ControlsPage()
    {
        Fills = true;
        Add(new Row
        {
            Fills = true,
            Items = Align.Start,
            Gap = Style.Edge,
            Content =
            [
                new Column { Width = 704, Gap = Style.Gap, Content = [.. Upgrades(), Prices(), new QuantityPicker(500, static _ => { }), _skills] },
                new Column { Width = 540, Gap = Style.Edge, Content = [.. ButtonsAndGauges(), _places] },
                new Column { Grow = 1, Gap = Style.Edge, Content = [Heroines(), Things(), _things, Buttons.Make("Gallery/Drawer", Style.Violet, _drawer.ShowTab)] },
            ],
        });
    }

    /// <summary>
    /// Static because ButtonsAndGauges, a static method, reads it as well as Upgrades.
    /// </summary>
    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    /// <summary>
    /// The drawer goes under the scene's root instead of into a column. Listening starts here and
    /// ends in OnHidden: without that pair a hidden page would still answer keys, and one shown
    /// twice would take each press twice.
    /// </summary>
    protected override void OnShown()
    {
        Scene.Root.Add(_drawer);
        _input.KeyPressed += Take;
    }

    protected override void OnHidden() => _input.KeyPressed -= Take;

    /// <summary>
    /// The drawer isn't a child of this page, so the page has to end it itself.
    /// </summary>
    protected override void OnDestroyed() => _drawer.Destroy();

    void Take(KeyPress key)
    {
        switch (key.Key)
        {
            case Key.Left: _places.Pages.Previous(); break;
            case Key.Right: _places.Pages.Next(); break;
            case Key.Up: _drawer.ShowTab(); break;
            case Key.Down or Key.Escape: _drawer.HideTab(); break;
            case Key.Enter: _skills.BuyNext(); break;
            // The difference turns the keys 1 to 9 into the indexes 0 to 8; SwapRow ignores those
            // beyond its tiles.
            case >= Key.D1 and <= Key.D9: _things.Choose(key.Key - Key.D1); break;
        }
    }

    IEnumerable<Node> Upgrades()
    {
        // The amount lies between two prices used below: it covers the 5,198,700,000,000,000 of
        // the growing row but not the 5,996,800,000,000,000 of the poor one.
        DB_PlayerGameData.Ins.money.Borrow(5_412_600_000_000_000);
        // The buy action reaches this variable through Refresh before the row exists, so the
        // compiler wants a value first. Refresh is called directly only after the real row is in
        // place.
        UpgradeRow growing = null!;
        growing = Upgrade(Icon.Sword, Style.Coral, "Gallery/Damage", () =>
        {
            _level += 10;
            Refresh();
        });
        var poor = Upgrade(Icon.Bolt, Style.Violet, "Gallery/Speed");
        var full = Upgrade(Icon.Target, Style.Honey, "Gallery/Critical");
        var closed = Upgrade(Icon.Meteor, Style.Violet, "Gallery/Meteor");
        Refresh();
        poor.Show("Lv. 64/100", (GoodsType.Gold, 5_996_800_000_000_000), new Gain("32.0%", "37.0%"));
        full.Show("Lv. 400/400", null, new Gain("45.0%"));
        closed.ShowClosed("Lv. 0/50000", Terms["Gallery/MeteorOpens"]);
        return [growing, poor, full, closed, Team()];

        // Reads _level at each call, so the row follows a purchase. From 1840, sixteen purchases
        // of 10 levels reach 2000, where the price and the next gain become null, as in the full
        // row.
        void Refresh() => growing.Show(
            $"Lv. {_level}/2000", _level < 2000 ? (GoodsType.Gold, 5_198_700_000_000_000) : null,
            new Gain(Words.Whole(_level * 3), _level < 2000 ? Words.Whole(_level * 3 + 35) : null));
    }

    /// <summary>
    /// Without a buy action the button gets an empty one, so a press on a sample row changes
    /// nothing here.
    /// </summary>
    static UpgradeRow Upgrade(Icon icon, SKColor color, string term, Action? buy = null) =>
        new(new PatchedIcon(icon, color, UpgradeRow.PictureSize), term, new PriceButton(buy ?? (static () => { }), Style.Mint));

    /// <summary>A larger one, whose goods show nowhere else.</summary>
    static UpgradeRow Team()
    {
        DB_PlayerGameData.Ins.forestCoin.Borrow(1234);
        var price = new PriceButton(static () => { }, Style.Mint);
        var team = new UpgradeRow(new IconView("0t", 72), CharacterTeam.Forest.Term(), price) { Height = 104, Owned = GoodsType.ForestCoin };
        team.Show("Lv. 33 / 500", (GoodsType.ForestCoin, 40), new Gain("+33%", "+34%", "New/Attack_Power"), new Gain("+3.30%", "+3.40%", "New/Movement_Speed"));
        return team;
    }

    /// <summary>Bought while held, bought once, and too dear.</summary>
    static Row Prices()
    {
        // The first two prices stay within what is borrowed, 3,532,608 of 4,332,894 and 10 of 24.
        // No EastCoin is borrowed here for the third.
        var player = DB_PlayerGameData.Ins;
        player.enchantStone.Borrow(4_332_894);
        player.characterPickUpTicket.Borrow(24);
        var enchant = new PriceButton(static () => { }, Style.Mint, "Gallery/Enchant", ButtonForm.Tall) { Grow = 1 };
        // The braces after Deed set Values on the object that the button already holds; the 10
        // there matches the price shown below and has to change with it.
        var draw = new PriceButton(static () => { }, Style.Honey, "Gallery/Draws", ButtonForm.Large, repeats: false) { Grow = 1, Deed = { Values = [10] } };
        var sweep = new PriceButton(static () => { }, Style.Violet, "Gallery/Sweep", ButtonForm.Tall, repeats: false) { Grow = 1 };
        enchant.Show(GoodsType.EnchantStone, 3_532_608);
        draw.Show(GoodsType.PickupTicket, 10);
        sweep.Show(GoodsType.EastCoin, 210);
        return new Row { Gap = Style.Gap, Items = Align.End, Content = [enchant, draw, sweep] };
    }

    /// <summary>
    /// An iterator: its nodes come into being when the constructor spreads it into the column, and
    /// going through it again would make new ones.
    /// </summary>
    static IEnumerable<Node> ButtonsAndGauges()
    {
        yield return new Row
        {
            Gap = Style.Gap,
            Content =
            [
                Buttons.Make("Gallery/Main", Style.Honey, static () => { }, grow: 1),
                Buttons.Make("Gallery/Buy", Style.Mint, static () => { }, Icon.Diamond, grow: 1),
                Buttons.Make("Gallery/Second", Style.Violet, static () => { }, grow: 1),
            ],
        };
        yield return new Row
        {
            Gap = Style.Gap,
            Content =
            [
                Buttons.Make("Gallery/Danger", Style.Coral, static () => { }, Icon.Boss, grow: 1),
                Buttons.Make("Gallery/Rest", Style.Sky, static () => { }, grow: 1),
                new Toggle(Looks.Toggle, isOn: true),
                new Toggle(Looks.Toggle),
            ],
        };
        yield return new PresetButtons(["1", "2", "3"], static _ => { });
        yield return Looks.Gauge(Style.Honey, fill: .65f);
        yield return Looks.Gauge(Style.Sky, fill: .3f);
        yield return new Slider(Looks.Slider, .4f);
        var row = new SlotRow(new IconView(Icon.Gift, 52), Buttons.Make("Gallery/Claim", Style.Mint, static () => { }));
        row.Show(Terms["Gallery/Present"], Terms["Gallery/PresentAbout"]);
        yield return row;
    }

    static Grid Heroines()
    {
        var grid = new Grid { LeastCellWidth = 112, CellHeight = 172, Gap = Style.Gap };
        for (int i = 0; i < 8; i++)
        {
            var tile = new CharacterTile();
            // The index spreads the samples over the states: levels run 1, 8, 15 up to 50, the
            // first tile alone is in the party and the last alone isn't met.
            tile.Show(i * 13, $"Lv. {i * 7 + 1}", i, inParty: i == 0, met: i < 7);
            grid.Add(tile);
        }
        return grid;
    }

    static Grid Things()
    {
        var grid = new Grid { LeastCellWidth = 92, CellHeight = 92, Gap = Style.Gap };
        Icon[] things = [Icon.Sword, Icon.Ring, Icon.Armour, Icon.Crown, Icon.Egg, Icon.Crystal, Icon.Gift, Icon.Key, Icon.Dice, Icon.Honey, Icon.Boots, Icon.Tome];
        // Amounts grow as squares plus one, from ×1 to ×122, to show short and longer numbers; the
        // grades run from 0 to 11.
        for (int i = 0; i < things.Length; i++) grid.Add(new ItemTile(IconPictures.Name(things[i]), $"×{i * i + 1}", Style.Grade(i)));
        return grid;
    }

    /// <summary>
    /// Static, so that the initializer of _places can call it for each entry of Lands.
    /// </summary>
    static PlaceView Place(int land) => new(0)
    {
        Land = land,
        Content = [Words.Plain(StageNames.World(land), Style.TitleLight).Pinned(0, 0, 20, 12)],
    };

    /// <summary>
    /// Odd numbers only, from Ring_1 to Ring_27. The grade starts over after 11, so the last two of
    /// the fourteen rings have grades 0 and 1 again.
    /// </summary>
    static Node Rings() => new Row
    {
        Fills = true,
        Along = Align.Center,
        Gap = Style.Gap,
        Content = Enumerable.Range(0, 14).Select(static i => new ItemTile($"Ring_{i * 2 + 1}", "", Style.Grade(i % 12)).Sized(112, 124)),
    };
}
