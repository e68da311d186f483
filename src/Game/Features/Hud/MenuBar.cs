using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The lower edge: the chat, and ten places that lead into the game. A place stays empty until it opens.</summary>
public sealed class MenuBar : Panel
{
    public const float BarHeight = 112;

    public MenuBar(Node chat, IReadOnlyList<MenuPlace> places) : base(Style.Dock)
    {
        Height = BarHeight;
        Places = places;
        Solid = true;
        Add(new Row
        {
            Fills = true,
            Pad = new(24, 10, 14, 10),
            Gap = 10,
            Content = [chat.Sized(384, 92), .. places.Select(static place => place.Growing())],
        });
    }

    public IReadOnlyList<MenuPlace> Places { get; }
}
