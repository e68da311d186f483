using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Chat;

/// <summary>All whom the player has blocked, and the places that are left.</summary>
public sealed class ChatBlockedPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const float PlaceHeight = 74;

    readonly Grid _places = new() { Columns = 2, Gap = Style.Gap };
    readonly Label _count = new(Style.BodyLight) { Plain = true };

    public override void PopupStart()
    {
        base.PopupStart();
        Write();
    }

    protected override Node Build() => new WindowFrame("Chat/Blocked", new Column
    {
        Gap = Style.Gap,
        Content = [Words.Term("Chat/BlockedAbout", Style.SoftText, Align.Center), new ScrollView(_places) { Grow = 1 }],
    }, Leave, _count);

    void Write()
    {
        var blocked = BlockedPlayers.All;
        _count.Text = $"{blocked.Length} / {BlockedPlayers.Most}";
        _places.DestroyKids();
        foreach (var (id, name) in blocked) _places.Add(Taken(id, name));
        for (int free = blocked.Length; free < BlockedPlayers.Most; free++) _places.Add(new Panel(Style.Well) { Height = PlaceHeight });
    }

    Panel Taken(string id, string name) => new(Style.Card)
    {
        Height = PlaceHeight,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(Style.Margin, 0, 10, 0),
                Gap = Style.Gap,
                Content =
                [
                    new Label(name, Style.HeadingText) { Plain = true, Grow = 1, Name = "who" },
                    Buttons.Make("Chat/Unblock", Style.Sky, () => Release(id)).Named("unblock").Sized(140, 50),
                ],
            },
        ],
    };

    void Release(string id)
    {
        BlockedPlayers.Remove(id);
        Write();
    }
}
