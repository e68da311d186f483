/*
 * Shows the chosen item with its copies as pips, an arrow to what they become, and a button whose
 * action the owner supplies. Show reads everything anew from the gear and follows no changes
 * itself, so the owner has to call it after a merge as well as after a choice.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>What five of the chosen thing make, and the button that merges all there are.</summary>
sealed class MergeBar : Panel
{
    readonly HandGear _gear;
    readonly IconView _from = new("", 72), _into = new("", 84);
    readonly PipRow _copies = new(size: 15) { IsOnColour = true };
    readonly IconView _arrow = new(Icon.Right, 40);
    readonly Label _about = new(Style.NoteText with { Color = Style.Text }, Align.Center) { Term = "Gear/MakesNext" };
    readonly DeedButton _merge;

    public MergeBar(HandGear gear, Action merge) : base(Style.Window with { Shadow = 12, Radius = 20 })
    {
        _gear = gear;
        Height = 136;
        _merge = new DeedButton("New/Designated_Synthesis", Style.Violet, merge) { Name = "merge" };
        Add(new Row
        {
            Fills = true,
            Pad = new(14, 10),
            Gap = 10,
            Content = [new Column { Items = Align.Center, Gap = 4, Content = [_from, _copies] }, _arrow, _into, new Column { Grow = 1, Gap = 8, Content = [_about, _merge] }],
        });
    }

    public void Show(int item)
    {
        _from.Picture = _gear.PictureOf(item);
        // Surplus copies are cut off at ToMerge, the number of pips.
        _copies.Show(Math.Min(_gear.Copies[item].Value, GearKind.ToMerge), GearKind.ToMerge);
        _arrow.Active = _into.Active = !HandGear.IsEx(item);
        // Hidden by Alpha and not by Active, so the label keeps its room and the button below
        // stays where it is.
        _about.Alpha = _arrow.Active ? 1 : 0;
        // Has to follow the line that sets _into.Active, which ShowNext reads to leave early for
        // EX items.
        ShowNext(item);
        _merge.Corner = _gear.CanMergeAny ? "!" : "";
        // Also pressable when something is kept for a quest, though then without the "!" unless a
        // merge is possible.
        _merge.Interactable = _gear.CanMergeAny || _gear.KeptForQuest != null;
    }

    /// <summary>Nobody knows which of the EX things comes.</summary>
    void ShowNext(int item)
    {
        if (!_into.Active) return;
        // The secret case is tested first, so ownership of item + 1 isn't asked for the last
        // common item.
        bool isSecret = item == HandGear.LastCommon, isNew = !isSecret && !_gear.IsOwned(item + 1);
        _into.Picture = isSecret ? IconPictures.Name(Icon.Question) : _gear.PictureOf(item + 1);
        _into.Color = isNew ? Style.Unseen : default;
        _into.Alpha = isNew ? .6f : 1;
    }
}
