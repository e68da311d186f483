/*
 * Puts the merge gate above its text and its buttons, and switches between a merge that the owner
 * carries out and joining, which this class does itself. Show has to run before a press, as Join
 * works on the item stored there. It reads copies and tickets from the gear and follows no changes
 * itself.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>The gate to the next thing with its deeds: a merge, or copies that are only joined.</summary>
sealed class MergePlace : Column
{
    readonly HandGear _gear;
    readonly MergeGate _gate;
    readonly Label _about = new(Style.HeadingLight, Align.Center);
    readonly DeedButton _merge, _join, _joinAll;
    readonly Row _joining;
    int _item;

    /// <param name="merge">A merge that counts.</param>
    public MergePlace(HandGear gear, Action merge)
    {
        _gear = gear;
        Width = MergeGate.Side;
        Gap = 10;
        _gate = new MergeGate(gear);
        _merge = new DeedButton("Gear/Merge", Style.Honey, merge, ButtonForm.Large) { Name = "merge" };
        _join = new DeedButton("Gear/Merge", Style.Honey, null) { Name = "join", Grow = 1 };
        // The action for one copy group goes in as the third of SetActions, which is why the
        // constructor gets null.
        _join.SetActions(null, null, () => Join(1));
        // int.MaxValue sets no practical limit, so the gear decides how much is joined.
        _joinAll = new DeedButton("New/Designated_Synthesis", Style.Violet, () => Join(int.MaxValue)) { Name = "join all", Grow = 1 };
        _joining = new Row { Gap = Style.Gap, Content = [_join, _joinAll] };
        Content = [_gate, _about, new Node { Height = 96, Content = [new Column { Width = 420, Pin = new(.5f, 0), Content = [_merge, _joining] }] }];
    }

    public void Show(int item, bool joins)
    {
        _item = item;
        bool isSecret = item == HandGear.LastCommon, hasFive = _gear.CanMerge(item);
        int tickets = _gear.TicketsOf(item);
        _gate.Show(item);
        // The first match wins: the last common item speaks of EX even while joining, then comes
        // joining, then a merge with tickets.
        _about.Term = isSecret ? "Gear/MakesEx" : joins ? "Gear/OnlyMerges" : tickets > 0 ? "Gear/MakesNextAndTickets" : "Gear/MakesNext";
        _about.Values = [tickets];
        _merge.Deed.Term = isSecret ? "New/Synthesis" : "Gear/Merge";
        _merge.Second.Text = $"{Words.Whole(_gear.Copies[item].Value)} / {GearKind.ToMerge}";
        // The last common item keeps the merge button on the joining page too. The joining row
        // takes the place whenever that button is hidden.
        _merge.Active = !joins || isSecret;
        _joining.Active = !_merge.Active;
        _merge.Interactable = _join.Interactable = _joinAll.Interactable = hasFive;
        // A press still held when the copies run out is ended here.
        if (!hasFive) _join.PointerUp();
    }

    void Join(int most)
    {
        // Zero means that nothing was joined: the press ends and the player is told what is kept,
        // without sound or film.
        if (_gear.Join(_item, most) == 0)
        {
            _join.PointerUp();
            _gear.TellWhatIsKept();
            return;
        }
        SoundManager.instance.Play("Sounds/SFX/buff3", useRewind: true);
        FilmBurst.Play(_gate, "Gear/Merge");
    }
}
