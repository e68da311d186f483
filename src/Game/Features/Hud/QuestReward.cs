using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>What a quest pays: small while it is under way, on a green key once it waits to be taken.</summary>
sealed class QuestReward : Panel
{
    static readonly Surface Key = Style.Button(Style.Mint, 14);

    readonly IconView _icon = new("", 34);
    readonly Label _count = new(Style.NoteLight, Align.Center) { Plain = true };

    public QuestReward() : base(Surface.None)
    {
        Name = "reward";
        Height = 62;
        Add(new Column { Fills = true, Along = Align.Center, Items = Align.Center, Content = [_icon, _count] });
    }

    public void Show(GoodsAmount? reward, bool isDone)
    {
        Surface = isDone ? Key : Surface.None;
        Width = isDone ? 84 : 62;
        _icon.Picture = reward is { } goods ? GoodsKind.Of(goods.Kind).Icon : IconPictures.Name(Icon.Heart);
        _count.Active = reward != null;
        _count.Text = reward is { } paid ? GoodsLabel.Write(paid) : "";
    }
}
