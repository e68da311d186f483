using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What automatic forging keeps, how many items it makes at one strike, and the button that lets it run.</summary>
sealed class AutomaticCard : Panel
{
    readonly WishSummary _summary = new(Align.End) { Grow = 1, Height = 26 };
    readonly GradeTrack _grades;
    readonly WishSlots _slots;
    readonly AtOnceRow _atOnce;
    readonly DeedButton _start;
    readonly Column _open, _closed;

    public AutomaticCard(Action openWishes, Action changed) : base(Style.Well)
    {
        _grades = new GradeTrack(changed);
        _slots = new WishSlots(openWishes, changed);
        _atOnce = new AtOnceRow(changed);
        _start = new DeedButton("Forge/Start", Style.Honey, Turn, ButtonForm.Large, Icon.Forge) { Name = "start", Width = 200, Height = 78 };
        _open = new Column
        {
            Fills = true,
            Pad = new(12, 10),
            Gap = 9,
            Content =
            [
                new Row { Height = 28, Gap = 10, Content = [Words.Term("Forge/Automatic", Style.HeadingText), _summary] }, _grades, _slots,
                new Row { Grow = 1, Gap = 12, Content = [new Column { Grow = 1, Gap = 4, Content = [Words.Term("Forge/AtOneStrike", Style.NoteText), _atOnce] }, _start] },
            ],
        };
        _closed = new Column
        {
            Fills = true,
            Along = Align.Center,
            Items = Align.Center,
            Gap = 6,
            Content =
            [
                new IconView(Icon.Lock, 60),
                Words.Term("Forge/Automatic", Style.HeadingText, Align.Center),
                Words.Term("New/Forge_Anvil_Auto_Level", Style.SoftText, Align.Center),
            ],
        };
        Content = [_open, _closed];
    }

    public void Show()
    {
        var forge = RandomEquipManager.instance;
        _open.Active = Hammer.StrikesByItself;
        _closed.Active = !_open.Active;
        _summary.Show(forge.Wishes);
        _grades.Show(forge.Wishes.Grade);
        _slots.Show(forge.Wishes);
        _atOnce.Show(forge.Wishes.AtOnce);
        _start.Deed.Term = forge.State == ForgeState.Running ? "Forge/Stop" : "Forge/Start";
        _start.Interactable = forge.State != ForgeState.Revealing && !forge.IsStopping;
    }

    static void Turn()
    {
        var forge = RandomEquipManager.instance;
        if (forge.State == ForgeState.Running) forge.StopAutomatic();
        else forge.StartCreateEquip();
    }
}
