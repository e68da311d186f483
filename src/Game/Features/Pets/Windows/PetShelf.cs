/*
 * Lines up a button for each entry of PetFriend.All. A press hands the friend to the look callback
 * and changes nothing on the shelf; the owner then calls Show with the friend that is looked at,
 * and every place redraws itself from that and from its friend's state.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The grown pet and its eleven friends. Those who haven't joined are shadows with a sign of how they come.</summary>
sealed class PetShelf : Panel
{
    static readonly Surface Owned = new(Style.Mint.Lit(.82f), Style.Mint.Lit(.62f), 20), Shadow = Style.Well with { Radius = 20 };

    readonly Place[] _places;

    public PetShelf(Action<PetFriend> look) : base(Style.Window with { Shadow = 12, Radius = 22 })
    {
        Height = 128;
        _places = [.. PetFriend.All.Select(friend => new Place(friend, look))];
        Add(new Row { Fills = true, Pad = new(14, 0), Gap = 6, Content = [.. _places] });
    }

    public void Show(PetFriend looked)
    {
        foreach (var place in _places) place.Show(looked);
    }

    sealed class Place : Button
    {
        readonly PetFriend _friend;
        readonly IconView _picture;
        readonly Node _withHer, _sign, _badge = new Badge { Pin = new(1, 0, 6, -8) };

        /// <summary>
        /// Shadow is just a start, as the first Show replaces it.
        /// </summary>
        public Place(PetFriend friend, Action<PetFriend> look) : base(Shadow, () => look(friend))
        {
            _friend = friend;
            Name = $"friend{friend.Number}";
            Grow = 1;
            Height = 98;
            _picture = new IconView(friend.Picture, 66).Pinned(.5f, 0, 0, 8);
            _withHer = new Panel(Style.Ribbon with { BorderWidth = 0, Radius = 10 })
            {
                Pin = new(.5f, 1, 0, 2),
                Pad = new(8, 0),
                Content = [Words.Term("Pets/WithYou", Style.NoteLight)],
            };
            // The first match wins: a price in diamonds gives the diamond, then a friend without a
            // heroine gives the shop, and one with a heroine gives the star.
            _sign = new IconView(friend.Diamonds > 0 ? Icon.Diamond : friend.Heroine is null ? Icon.Shop : Icon.Star, 26).Pinned(.5f, 1, 0, -3);
            Content = [_picture, _withHer, _sign, _badge];
        }

        public void Show(PetFriend looked)
        {
            bool isOwned = _friend.IsOwned, isLooked = _friend == looked;
            // Ownership sets the ground, and the border tells two more things. Coral marks the one
            // looked at and wins over honey, which marks the one with her; a friend that is
            // neither gets width 0 and thus no border.
            Surface = (isOwned ? Owned : Shadow) with { Border = isLooked ? Style.Coral : Style.Honey, BorderWidth = isLooked || _friend.IsWithHer ? 5 : 0 };
            (_picture.Color, _picture.Alpha) = isOwned ? (default, 1) : (Style.Unseen, .55f);
            (_withHer.Active, _sign.Active, _badge.Active) = (_friend.IsWithHer, !isOwned, _friend.Waits);
        }
    }
}
