/*
 * Shows one water's fish as a grid of tiles, with the chosen fish and the sums beside it. The
 * state it turns on is _chosen: the water on show is read from the chosen fish, so a tab change
 * goes through Turn, which chooses a fish of the new water first and calls Write afterwards. Write
 * refills the tiles, badges, counts and buttons, and also runs when the fishing data changes.
 * Deeds go through FishBookGrowth, and this class adds the sound, the hops and the notice of a new
 * fish.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>All 102 fish, a tab a water and a column a rarity.</summary>
public sealed class FishingBookPopup() : PopupObjectParent(WindowKind.Full)
{
    const int Rarities = 6, Rows = 4;
    const float TileHeight = 168, SideWidth = 740, HopsApart = .04f;

    readonly FishTile[] _tiles = new FishTile[Rarities * Rows];
    /// <summary>
    /// One badge for each water, pinned to the tab of the same position. Write looks them up by
    /// water.Number, so Water.All has to stay in order of Number, counted from 0.
    /// </summary>
    readonly Badge[] _badges = [.. Water.All.Select(static _ => new Badge { Active = false, Pin = TabPages.WordsEnd })];
    readonly FishSums _sums = new() { Grow = 1 };
    readonly NewFishCard _new = new();
    readonly Label _found = new(Style.BodyText, Align.End) { Name = "found", Plain = true };
    readonly Gauge _gauge = Looks.Gauge(Style.Sky, 20);
    readonly RoundedView _sea = new(16)
    {
        Grow = 1,
        Active = false,
        Content = [new FloorView { Fills = true }, Words.Term("Fishing/BitesEverywhere", Style.TitleLight, Align.Center).Pinned(.5f, .42f)],
    };

    Tabs _waters = null!;
    FishPane _pane = null!;
    DeedButton _growAll = null!, _grindAll = null!;
    Fish _chosen = Fish.All[0];

    public override void PopupStart()
    {
        base.PopupStart();
        // first what waits, else what bites here
        var water = Water.All.FirstOrDefault(static water => water.Fish.Any(static fish => fish.CanGrow)) ?? Water.Present;
        Turn(water.Number);
    }

    public override bool LeavePage()
    {
        // Returns true when the notice was up and has just been put away, false when there was
        // nothing to close.
        bool wasShown = _new.Active;
        _new.Active = false;
        return wasShown;
    }

    public override void StepItem(int way)
    {
        var fish = _chosen.Water.Fish;
        // Adding Count before the remainder keeps a step back from going below zero: from index 0
        // with way -1 among 24 fish, (0 - 1 + 24) % 24 gives 23, the last fish.
        Choose(fish[(_chosen.Index + way + fish.Count) % fish.Count]);
    }

    protected override Node Build()
    {
        _waters = new Tabs(Looks.Tabs, Water.All.Select(static water => water.Name)) { Width = 1040, Height = 50 };
        _waters.Changed += Turn;
        for (int i = 0; i < _badges.Length; i++) _waters.PinToWords(i, _badges[i]);
        // The tiles, the pane and both buttons must exist before the layout below, because Shelf
        // and the side column place these very objects.
        for (int i = 0; i < _tiles.Length; i++) _tiles[i] = new FishTile(Choose);
        _pane = new FishPane(Act);
        _growAll = Buttons.Make("Fishing/GrowAll", Style.Honey, GrowAll, Icon.Up).Sized(230, 60).Named("grow all");
        _grindAll = Buttons.Make("Fishing/GrindAll", Style.Sky, static () => FishBookGrowth.GrindAll()).Sized(210, 60).Named("grind all");
        this.Follows([DataChanged.OnFishingChanged], Write);
        var side = new Column { Width = SideWidth, Gap = 14, Items = Align.Stretch, Content = [_pane, _sums] };
        var content = new Row { Fills = true, Gap = Style.Margin, Items = Align.Stretch, Content = [Shelf().Growing(), side] };
        return new WindowFrame("Fishing/Book", new Node { Fills = true, Content = [content, _new] }, Leave, _waters);
    }

    /// <summary>Fish that bite everywhere fill one row; below it they have the sea.</summary>
    Column Shelf()
    {
        var heads = new Grid
        {
            Columns = Rarities,
            Gap = 10,
            CellHeight = 40,
            Content = FishRarity.All.Select(static rarity => new Node { Content = [new IconView(rarity.Picture, 40).Pinned(.5f, .5f)] }),
        };
        var tiles = new Grid { Columns = Rarities, Gap = 10, CellHeight = TileHeight, Content = _tiles };
        var found = new Column { Grow = 1, Gap = 4, Content = [new Row { Content = [Words.Term("Fishing/FoundInAll", Style.BodyText).Growing(), _found] }, _gauge] };
        return new Column
        {
            Gap = Style.Gap,
            Items = Align.Stretch,
            Content =
            [
                new Panel(Style.Well) { Grow = 1, Content = [new Column { Fills = true, Pad = new(12, 8, 12, 12), Gap = 10, Content = [heads, tiles, _sea] }] },
                new Row { Height = 60, Gap = 14, Content = [new IconView(Icon.Fishing, 52), found, _grindAll, _growAll] },
            ],
        };
    }

    void Turn(int water)
    {
        _new.Active = false;
        _waters.Chosen = water;
        var fish = Water.All[water].Fish;
        // Opens on the first fish that has something to do, else on the first of the list, so a
        // water needs at least one fish.
        Choose(fish.FirstOrDefault(static fish => fish.CanGrow || fish.CanBeGround) ?? fish[0]);
        Write();
    }

    void Choose(Fish fish)
    {
        _chosen = fish;
        _pane.Show(fish);
        // Compares with the fish each tile holds now, so the mark is right only once the tiles
        // show the chosen fish's water.
        foreach (var tile in _tiles) tile.IsChosen = tile.Fish == fish;
    }

    /// <summary>A column a rarity: the eye finds what is rare at the right.</summary>
    void Write()
    {
        var fish = _chosen.Water.Fish;
        // The list holds the fish rarity after rarity, while tiles run row by row, so the index is
        // turned round. With 24 fish there are 4 rows, and tile 7 (column 1, row 1) shows fish 1 *
        // 4 + 1 = 5. This relies on a count that is a multiple of six and no more than 24.
        int rows = fish.Count / Rarities;
        for (int i = 0; i < _tiles.Length; i++)
        {
            _tiles[i].Active = i < fish.Count;
            if (i < fish.Count) _tiles[i].Show(fish[i % Rarities * rows + i / Rarities]);
        }
        _sea.Active = _chosen.Water.IsAnywhere;
        // Chooses again because the tiles may have just been given other fish, which leaves their
        // marks out of date; the pane is refreshed along with them.
        Choose(_chosen);
        foreach (var water in Water.All) _badges[water.Number].Active = water.Fish.Any(static fish => fish.CanGrow);
        _sums.Write();
        // Counts over all waters, not just the one whose tab is open.
        int found = Fish.All.Count(static fish => fish.IsFound);
        (_found.Text, _gauge.Fill) = ($"{found} / {Fish.All.Count}", (float)found / Fish.All.Count);
        Offer(_growAll, Fish.All.Any(static fish => fish.CanGrow));
        Offer(_grindAll, Fish.All.Any(static fish => fish.CanBeGround));
        // Stays hidden until some fish is full; whether it can be pressed is settled separately by
        // the line above.
        _grindAll.Active = Fish.All.Any(static fish => fish.IsFull);
    }

    static void Offer(DeedButton button, bool isReady) => (button.Interactable, button.Corner) = (isReady, isReady ? "!" : "");

    void Act()
    {
        // Read before growing, because growing can be what registers the fish.
        bool isNew = !_chosen.IsRegistered;
        // One button serves both deeds. Grinding is tried first, and if it yields anything the
        // work is done; growing is tried only when it yields nothing. Sound and notice belong to
        // growth alone.
        if (FishBookGrowth.Grind(_chosen) > 0 || !FishBookGrowth.Grow(_chosen)) return;
        SoundManager.instance.PlayAside("Sounds/SFX/Gacha1");
        if (isNew) _new.Show(_chosen);
    }

    void GrowAll()
    {
        if (!FishBookGrowth.GrowAll()) return;
        SoundManager.instance.PlayAside("Sounds/SFX/Gacha1");
        UI_Controller.Ins.ShowToast(TD.Text("Fishing/AllGrew"));
        // The delay depends on the column, so a column hops together and the wave runs to the
        // right: column 0 at once, column 5 after 5 * .04 = .2 seconds.
        for (int i = 0; i < _tiles.Length; i++)
            if (_tiles[i].Active) _tiles[i].Run(JumpLater(_tiles[i], i % Rarities * HopsApart));
    }

    static IEnumerator<Wait> JumpLater(FishTile tile, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        tile.Jump();
    }
}
