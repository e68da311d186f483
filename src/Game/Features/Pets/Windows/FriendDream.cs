using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The friend that is looked at: what it brings, and how it joins or comes along.</summary>
sealed class FriendDream : Column
{
    readonly IconView _picture = new("", 110);
    readonly Label _name = new(Style.HeadingText, Align.Center) { Name = "friend" };
    readonly Label _about = new(Style.NoteText, Align.Center) { Name = "about", Wraps = true, Width = 290 };
    readonly Label _effect = new(Style.NoteText with { Color = Style.TextGain }, Align.Center) { Name = "effect", Term = "Pets/Effect" };
    readonly Label _needs = new(Style.NoteText, Align.Center) { Name = "needs", Term = "Pets/Needs" };
    readonly PriceButton _price;
    readonly DeedButton _join, _take, _store;
    PetFriend _friend = PetFriend.All[0];

    public FriendDream()
    {
        (Width, Height) = (350, 270);
        Items = Align.Center;
        Along = Align.Center;
        Gap = 2;
        _price = new PriceButton(Ask, Style.Mint, repeats: false) { Name = "price", TooLittle = "New/Error_Material", Width = 190, Height = 48 };
        _join = new DeedButton("Pets/Join", Style.Mint, Join) { Name = "join", Width = 190, Height = 48 };
        _take = new DeedButton("Pets/TakeAlong", Style.Mint, () => _friend.TakeAlong()) { Name = "take", Width = 190, Height = 48 };
        _store = new DeedButton("", Style.Mint, () => _friend.Product?.Buy(), icon: Icon.Shop) { Name = "store", Deed = { Active = true }, Width = 190, Height = 48 };
        Content = [_picture, _name, _about, _effect, _needs, _price, _store, _join, _take];
    }

    public void Show(PetFriend friend)
    {
        _friend = friend;
        _picture.Picture = friend.Picture;
        _name.Term = friend.Name;
        _about.Term = friend.About;
        _effect.Active = friend.Percent > 0;
        if (_effect.Active) _effect.Values = [Scene.Terms[friend.Effect], friend.Percent];
        _take.Active = friend.IsOwned && !friend.IsWithHer;
        _price.Active = !friend.IsOwned && friend.Diamonds > 0;
        if (_price.Active) _price.Show(GoodsType.Diamond, friend.Diamonds);
        _store.Active = !friend.IsOwned && friend.Product != null;
        if (_store.Active) _store.Deed.Text = friend.Product!.Price.Text;
        _join.Active = friend.Waits;
        _needs.Active = !friend.IsOwned && friend.Heroine != null && !friend.Waits;
        if (_needs.Active) _needs.Values = [Scene.Terms[$"New/ChrName{friend.Heroine}"], friend.Awakening];
    }

    void Ask()
    {
        string question = Scene.Terms.Format("Pets/AskToBuy", Scene.Terms[_friend.Name], Words.Whole(_friend.Diamonds));
        UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["Party/Pets"], question, Join);
    }

    void Join()
    {
        if (_friend.Join()) SoundManager.instance.Play("Sounds/SFX/BuySound1");
    }
}
