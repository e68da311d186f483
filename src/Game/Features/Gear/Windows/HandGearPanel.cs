/*
 * Joins the grid of one kind of hand gear with a stage, a sheet and a merge bar for the chosen
 * item. Tiles and code choose through _page, which holds the choice and is given Look to show it
 * on stage and sheet. Look then asks the refresher, and Refresh brings grid, owned state and merge
 * bar up to date; changes of the gear's data or the language lead to the same Refresh.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>All weapons or all rings, and beside them the one that is looked at.</summary>
public sealed class HandGearPanel : Node, IGuided
{
    const float Edge = 14, SheetWidth = 340, PictureWidth = 464;

    readonly HandGear _gear;
    readonly GearGrid _grid;
    readonly HandGearStage _stage;
    readonly HandGearSheet _sheet;
    readonly MergeBar _merge;
    readonly ListPage<int> _page;
    readonly Refresher _refresher;

    public HandGearPanel(HandGear gear)
    {
        _gear = gear;
        Fills = true;
        // _page is still null here and is only read when a tile is clicked, after the constructor
        // has set it.
        _grid = new GearGrid(gear, item => _page!.Choose(item));
        _stage = new HandGearStage(gear, 540, new(.29f, .38f)) { Fills = true };
        _sheet = new HandGearSheet(gear, GearDesk.OfList) { Fills = true, Pad = new(16, 12, 16, 14) };
        _sheet.Done += _stage.Rejoice;
        _merge = new MergeBar(gear, AskToMerge) { Width = PictureWidth, Pin = new(0, 1, Edge, -Edge) };
        _page = Add(new ListPage<int>(_grid, Beside(), Look) { Listed = () => Enumerable.Range(0, gear.Count) });
        _refresher = this.Follows([.. gear.Changes, DataChanged.OnLanguageChanged], Refresh);
        // whoever changes a weapon elsewhere finds the worn one here
        GlobalEventModule.AddEvent(gear.Changed, _ => ChooseWorn(), this);
        // Needs _page and comes last, when all parts exist. A negative worn value becomes 0, the
        // first item.
        _page.Choose(Math.Max(0, gear.Worn.Value));
    }

    /// <summary>Which ring comes first is luck; the quest that wants one worn means any that is owned.</summary>
    public Node? GuideTarget
    {
        get
        {
            // Awakening goes before the quest. If the wanted item is already chosen there is no
            // tile left to point at, so the answer is null.
            if (_gear.ToAwaken is { } wanted) return wanted == _page.Chosen ? null : _grid.TileOf(wanted);
            if (!QuestManager.instance.Asks(EQuestType.EquipAccessory) || _gear.IsOwned(_page.Chosen)) return null;
            // Finds the first item with a level above 0, or -1 if there is none, which gives no
            // target.
            int owned = Array.FindIndex(_gear.Levels, static level => level.Value > 0);
            return owned < 0 ? null : _grid.TileOf(owned);
        }
    }

    Node Beside() => new()
    {
        Fills = true,
        Content =
        [
            _stage, _merge,
            new Button(Style.Pill, OpenDetail)
            {
                Name = "detail",
                Width = 56,
                Height = 56,
                Pin = new(0, 0, PictureWidth - 40, Edge),
                Content = [new IconView(Icon.Search, 38).Pinned(.5f, .5f)],
            },
            new Row
            {
                Fills = true,
                Pad = new(Edge),
                Along = Align.End,
                Items = Align.Stretch,
                Content = [new Panel(Style.Window) { Width = SheetWidth, Solid = true, Content = [_sheet] }],
            },
        ],
    };

    void Look(int item)
    {
        _stage.Show(item);
        _sheet.Show(item);
        // The refresher is created after the page, so it is still null if Look runs while the page
        // is being built.
        _refresher?.Ask();
    }

    void ChooseWorn()
    {
        // While the sheet is at work the choice stays, so the item is not swapped in the middle of
        // it.
        if (!_sheet.IsAtWork && _gear.Worn.Value != HandGear.Nothing) _page.Choose(_gear.Worn.Value);
    }

    void Refresh()
    {
        _grid.Show(_page.Chosen, Tell);
        _stage.ShowOwned();
        _merge.Show(_page.Chosen);
    }

    void Tell(ItemTile tile, int item)
    {
        int level = _gear.Levels[item].Value;
        tile.State = _gear.IsOwned(item) ? ItemState.Owned : ItemState.NotOwned;
        tile.IsEquipped = _gear.Worn.Value == item;
        tile.Mark = _gear.IsAwakened(item) ? IconPictures.Name(Icon.Star) : "";
        // EX things and common ones have different caps; from the cap on, the tile says full
        // instead of the level.
        tile.Show(_gear.PictureOf(item), level >= (HandGear.IsEx(item) ? HandGear.ExCap : HandGear.CommonCap) ? Scene.Terms["Kit/Full"] : Words.Level(level));
    }

    void OpenDetail() => PopupManager.instance.Popup(GameScenePopupIndex.EquipmentDetailPopup, new GearChoice(_gear, _page.Chosen));

    void AskToMerge()
    {
        // Merging waits for the player's yes. With nothing to merge, the gear gives its own notice
        // instead of the question.
        if (_gear.CanMergeAny) PopupManager.instance.Popup(GameScenePopupIndex.AllMergeTwoWayPopup, "New/Party_Equip_AllMerge", confirm: MergeAll);
        else _gear.TellWhatIsKept();
    }

    void MergeAll()
    {
        var merged = _gear.MergeAll();
        // If nothing was merged, sound, burst and reward window are all left out.
        if (merged.Copies == 0) return;
        SoundManager.instance.Play("Sounds/SFX/buff3");
        WordBurst.Play(_grid.Floor, "Gear/Merge", "Gear/Merged");
        MergeReward.Show(merged);
    }
}
