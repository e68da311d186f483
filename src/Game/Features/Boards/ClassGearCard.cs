using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>The classes' gear among the boards: it grows by levels, too.</summary>
sealed class ClassGearCard : Button
{
    const float Radius = 20;

    readonly BoardPicture _picture = new("ClassGear", BoardCard.Zoom, BoardCard.Raised, Radius) { Fills = true };
    readonly IconView _lock = new IconView(Icon.Lock, 60).Pinned(.5f, .3f);
    readonly Label _below = new(Style.NoteLight) { Name = "level" };

    public ClassGearCard() : base(new Surface(Style.PaperLine, Style.PaperLine, Radius, Lip: 5))
    {
        Name = "ClassGear";
        Clicked += Open;
        Content =
        [
            _picture,
            new PictureFoot(88, Radius),
            new Panel(Surface.None with { Border = Style.White, BorderWidth = 3, Radius = Radius }) { Fills = true },
            _lock,
            new Column { Fills = true, Along = Align.End, Pad = new(14, 0, 12, 11), Gap = 3, Content = [Words.Term("Party/ClassGear", Style.HeadingLight), _below] },
        ];
    }

    static bool IsOpen => ClassGear.Books.IsOpen || ClassGear.Pendants.IsOpen;

    public void Show()
    {
        _lock.Active = !IsOpen;
        _picture.Shade = IsOpen ? default : Style.Idle;
        _picture.Show(0);
        if (IsOpen) (_below.Term, _below.Values) = ("New/ClassEquipTotalLV", [ClassPlace.TotalLevel]);
        else _below.Term = ClassGear.Books.OpensWith;
    }

    static void Open()
    {
        if (IsOpen) PopupManager.instance.Popup(GameScenePopupIndex.ClassEquipPopup);
        else UI_Controller.Ins.ShowToastForScene(ClassGear.Books.OpensWith);
    }
}
