namespace Tarnwick.Game.UI;

/// <summary>Tells what a kind of goods is for and where it comes from.</summary>
public sealed class ItemInfoPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    readonly Panel _ground = new(Style.Patch(Style.Sky)) { Width = 168, Height = 168 };
    readonly IconView _icon = new("", 128);
    readonly Label _name = new(Style.TitleText) { Name = "name" };
    readonly Label _info = new(Style.BodyText) { Name = "info", Wraps = true };

    /// <summary>Opens the window for a kind of goods; one that nothing is known of keeps it closed.</summary>
    public static void SetItemInfo_Int(GoodsType index)
    {
        var kind = GoodsKind.Of(index);
        if (kind.Icon == "") return;
        PopupManager.instance.Find<ItemInfoPopup>(GameScenePopupIndex.ItemInfoPopup).Show(kind);
        PopupManager.instance.Popup(GameScenePopupIndex.ItemInfoPopup);
    }

    protected override Node Build()
    {
        _ground.Add(_icon.Pinned(.5f, .5f));
        var words = new Column { Grow = 1, Gap = Style.Tight, Along = Align.Center, Content = [_name, _info] };
        var picture = new Column { Along = Align.Center, Content = [_ground] };
        return new WindowFrame("Frame/AboutItem", new Row { Pad = new(6, 4), Gap = Style.Edge, Items = Align.Stretch, Content = [picture, words] }, Leave);
    }

    void Show(GoodsKind kind)
    {
        _ground.Surface = Style.Patch(Grounds.Of(kind.Ground));
        _icon.Picture = kind.Icon;
        _name.Term = kind.Name;
        _info.Term = kind.Info;
    }
}
