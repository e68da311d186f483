using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>One place of the hub: how far she has come there, and the runs that are left.</summary>
sealed class HubCard : Node
{
    const int RunsOfDay = 3;

    readonly DungeonPlace _place;
    readonly PlaceCard _card;
    readonly IconView _picture = new("", 30);
    readonly Label _line = new(Style.NoteLight) { Name = "line" };
    readonly PipRow _left;
    readonly Label _done = new(Style.NoteLight) { Term = "Dungeons/Done" };
    readonly Row _help = new() { Gap = Style.Tight, Content = [new HeroFace(38, Style.Honey) { Index = Affinity.Soleil }, Words.Term("Dungeons/Helped", Style.NoteLight)] };

    public HubCard(DungeonPlace place)
    {
        _place = place;
        Grow = 1;
        _left = place.Key is { } key ? new PipRow(key) : new PipRow(size: 16) { IsOnColour = true, Height = 40 };
        _card = Add(new PlaceCard(place.Name, place.Colour, () => PopupManager.instance.Popup(place.Window),
            new Row { Gap = 8, Content = [_picture, _line] }, new Row { Gap = 10, Content = [_left, _done, _help] })
        {
            Name = $"{place.Window}",
            Fills = true,
        });
        if (place.Badge is { } badge) Add(new BoundBadge(badge) { Pin = new(1, 0, 7, -9) });
        // the hub raises the second one after each step of the player's progress
        this.Follows([.. place.Changes, DataChanged.OnFishingChanged, DataChanged.OnLanguageChanged], Write);
    }

    void Write()
    {
        var look = _place.Look();
        bool isDone = look.Left <= 0;
        _card.Show(look.Land, look.Who, look.Size, _place.ClosedBy, isDone);
        (_picture.Picture, _line.Text) = (look.Picture, look.Line);
        _left.Show(Math.Max(0, look.Left), RunsOfDay);
        _done.Active = isDone;
        _help.Active = look.IsHelped && !isDone;
    }
}
