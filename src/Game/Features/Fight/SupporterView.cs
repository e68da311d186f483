using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>A supporter: she dashes in behind a trail of blue images, strikes, and flies back.</summary>
sealed class SupporterView : Node
{
    const float Smallness = .72f, StrikesAfter = .26f, StrikeSeconds = .44f, TrailSeconds = .15f;
    const int NoOne = -1;

    readonly Lens _lens;
    readonly AfterImages _images;
    readonly FigureStand _stand = new() { Active = false };
    bool _hasStruck;

    public SupporterView(Lens lens, AfterImages images)
    {
        (_lens, _images) = (lens, images);
        Add(_stand);
    }

    /// <param name="character">Who holds this place of the party, so that she is painted before she comes.</param>
    public void Follow(SubAttack attack, int character, double now)
    {
        if (attack.isOut) character = attack.characterIndex;
        if (character != NoOne) _stand.Who = Heroines.NameOf(character);
        _stand.Put(_lens.Place(attack.X, attack.Y), _lens, Smallness);

        bool isSeen = attack is { isOut: true, isBack: false };
        _stand.Active = isSeen;
        if (!isSeen)
        {
            _hasStruck = false;
            return;
        }
        if (attack.isExit || attack.elapsedTime < TrailSeconds) _images.Leave(character, 0, AfterImageTint.Blue, attack.X, attack.Y, now, Smallness, .55f);
        if (!_hasStruck && !attack.isExit && attack.elapsedTime >= StrikesAfter) Strike();
    }

    void Strike()
    {
        _hasStruck = true;
        _stand.Figure?.PlayOnce("attack1", StrikeSeconds, "hover");
    }
}
