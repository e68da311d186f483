namespace Tarnwick.Game.Features.Forge;

/// <summary>A picture and a card about it: one above the other, or beside each other where there is much to tell.</summary>
sealed class DetailBox : Node
{
    const float Between = 10, PictureWidth = 250;

    readonly Node _picture, _card;
    bool _isBeside;

    public DetailBox(Node picture, Node card) => (_picture, _card) = (Add(picture), Add(card));

    public void Show(bool hasCard, bool hasMuchToTell)
    {
        _card.Active = hasCard;
        _isBeside = hasMuchToTell;
        Relayout();
    }

    protected override void LayOut(SKRect room)
    {
        if (_isBeside)
        {
            _picture.Arrange(room.Left, room.Top, PictureWidth, room.Height);
            _card.Arrange(room.Left + PictureWidth + Between, room.Top, room.Width - PictureWidth - Between, room.Height);
            return;
        }
        float card = _card.Active ? _card.Measure(room.Size).Height + Between : 0;
        _picture.Arrange(room.Left, room.Top, room.Width, room.Height - card);
        _card.Arrange(room.Left, room.Bottom - card + Between, room.Width, card - Between);
    }
}
