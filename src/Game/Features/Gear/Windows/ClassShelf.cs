/*
 * Shows one kind of class gear as a grid, with a card below it for the chosen item: picture, name,
 * copies, effect and two buttons. A tap on a tile stores the item in Chosen and then calls the
 * owner's callback; the shelf does not redraw itself at that point. Refresh does the drawing: it
 * reads names, copies and effects anew from Gear and lets the grid call Tell for each tile. The
 * owner therefore has to call Refresh after a tap and whenever the data behind Gear changes.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>All books or all pendants, and below them the chosen one.</summary>
sealed class ClassShelf : Column
{
    readonly GearGrid _grid;
    readonly Panel _patch = new(Surface.None) { Width = 92, Height = 92 };
    readonly IconView _picture = new IconView("", 82).Pinned(.5f, .5f);
    readonly Label _name = new(Style.TitleText) { Name = "name" }, _copies = new(Style.NoteText), _effect = new(Style.BodyText) { Plain = true };
    readonly DeedButton _equip, _summon;

    /// <param name="offer">The chosen one is to be worn.</param>
    public ClassShelf(ClassGear gear, Action<int> clicked, Action offer)
    {
        Gear = gear;
        Gap = 8;
        _grid = new GearGrid(gear, item =>
        {
            // Stored before the callback runs, so a callback that reads Chosen or calls Refresh
            // already works with the new item.
            Chosen = item;
            clicked(item);
        }) { Grow = 1 };
        _patch.Add(_picture);
        _equip = new DeedButton("New/Party_Equip_Button_On", Style.Honey, offer, ButtonForm.Tall) { Name = "equip", Width = 250 };
        _summon = new DeedButton("Menu/Summon", Style.Violet, Summon, ButtonForm.Tall) { Name = "summon", Width = 250 };
        Add(_grid);
        Add(new Panel(Style.Card)
        {
            Height = 112,
            Content =
            [
                new Row
                {
                    Fills = true,
                    Pad = new(12, 6, 14, 6),
                    Gap = 14,
                    Content =
                    [
                        _patch,
                        new Column
                        {
                            Grow = 1,
                            Along = Align.Center,
                            Content =
                            [
                                new Row { Gap = Style.Gap, Content = [_name, _copies] },
                                new Row
                                {
                                    Gap = 8,
                                    Content =
                                    [
                                        new IconView(gear == ClassGear.Books ? Icon.Power : Icon.Heart, 30),
                                        Words.Term(gear.EffectTerm, Style.SoftText),
                                        _effect,
                                    ],
                                },
                            ],
                        },
                        _equip,
                        _summon,
                    ],
                },
            ],
        });
    }

    public ClassGear Gear { get; }

    /// <summary>
    /// Starts at 0, so the card shows the first item until a tile is tapped.
    /// </summary>
    public int Chosen { get; private set; }

    public Node Floor => _grid.Floor;

    /// <param name="offers">The classes are asked who wants the chosen one.</param>
    public void Refresh(bool offers)
    {
        _grid.Show(Chosen, Tell);
        _patch.Surface = Style.Patch(RankMarks.Color(GearKind.RankOf(Chosen)));
        _picture.Picture = Gear.PictureOf(Chosen);
        _name.Term = Gear.NameOf(Chosen);
        // One flag drives both the words and the buttons: with 3 copies the card shows the count
        // and offers to equip, with 0 it says the item comes from summoning and offers that
        // instead. Exactly one of the two buttons is active.
        bool isOwned = Gear.Copies[Chosen].Value > 0;
        (_copies.Term, _copies.Values) = (isOwned ? "Gear/Copies" : "Gear/FromSummon", [Words.Whole(Gear.Copies[Chosen].Value)]);
        _effect.Text = Gear.Write(Gear.PercentOf(Chosen));
        _equip.Deed.Term = offers ? "Gear/ChooseClass" : "New/Party_Equip_Button_On";
        (_equip.Active, _summon.Active) = (isOwned, !isOwned);
    }

    /// <summary>Main windows take each other's place.</summary>
    static void Summon()
    {
        PopupManager.instance.HidePopupAll();
        PopupManager.instance.Popup(GameScenePopupIndex.GachaPopup, "Party/ClassGear");
    }

    void Tell(ItemTile tile, int item)
    {
        // FindIndex gives -1 when nobody wears the item. Otherwise the position is used again in
        // ClassPlace.All below, so Gear.Worn and ClassPlace.All must keep the same order of
        // classes.
        int wearer = Array.FindIndex(Gear.Worn, worn => worn.Value == item);
        // A worn item counts as owned even with no copies left.
        tile.State = Gear.Copies[item].Value > 0 || wearer >= 0 ? ItemState.Owned : ItemState.NotOwned;
        tile.Mark = wearer >= 0 ? $"{(int)ClassPlace.All[wearer].Class}c" : "";
        tile.Show(Gear.PictureOf(item), Gear.Copies[item].Value == 0 ? Scene.Terms["Kit/Equipped"] : "");
    }
}
