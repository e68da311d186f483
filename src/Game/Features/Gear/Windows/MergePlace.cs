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
        _join.SetActions(null, null, () => Join(1));
        _joinAll = new DeedButton("New/Designated_Synthesis", Style.Violet, () => Join(int.MaxValue)) { Name = "join all", Grow = 1 };
        _joining = new Row { Gap = Style.Gap, Content = [_join, _joinAll] };
        Content = [_gate, _about, new Node { Height = 96, Content = [new Column { Width = 420, Pin = new(.5f, 0), Content = [_merge, _joining] }] }];
    }

    public void Show(int item, bool joins)
    {
        _item = item;
        bool isSecret = item == HandGear.LastCommon, hasFive = _gear.CanMerge(item);
        _gate.Show(item);
        _about.Term = isSecret ? "Gear/MakesEx" : "Gear/MakesNext";
        _merge.Deed.Term = isSecret ? "New/Synthesis" : "Gear/Merge";
        _merge.Second.Text = $"{Words.Whole(_gear.Copies[item].Value)} / {GearKind.ToMerge}";
        _merge.Active = !joins;
        _joining.Active = joins;
        _join.Interactable = _joinAll.Interactable = hasFive;
        if (!hasFive) _join.PointerUp();
    }

    /// <summary>Its light shows whether or not there was anything to join.</summary>
    void Join(int most)
    {
        _gear.Join(_item, most);
        SoundManager.instance.Play("Sounds/SFX/buff3", useRewind: true);
        FilmBurst.Play(_gate, "Gear/Merge");
    }
}
