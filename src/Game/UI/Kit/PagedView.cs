using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>Pages side by side, turned by arrows, dots, drag or wheel.</summary>
public sealed class PagedView : Node
{
    const float DotSize = 18;

    static readonly Surface Here = new(Style.Honey, Style.Honey, DotSize, Style.PlumDeep, 3), Elsewhere = Here with { Top = Style.White, Bottom = Style.White };

    readonly Button _back, _on;
    readonly Button[] _dots;

    public PagedView(float corners, params IReadOnlyList<Node> pages)
    {
        Pages = new Pager { Fills = true, Content = pages };
        Pages.PageChanged += ShowPlace;
        _back = Arrow(Icon.Left, "back", 0, Pages.Previous);
        _on = Arrow(Icon.Right, "on", 1, Pages.Next);
        _dots = [.. pages.Select((_, page) => new Button(Elsewhere, () => Pages.TurnTo(page)) { Width = DotSize, Height = DotSize })];
        Content = [new RoundedView(corners) { Fills = true, Content = [Pages] }, _back, _on, new Row { Pin = new(.5f, 1, 0, -10), Gap = 8, Content = _dots }];
        ShowPlace();
    }

    public Pager Pages { get; }

    void ShowPlace()
    {
        (_back.Active, _on.Active) = (Pages.HasPrevious, Pages.HasNext);
        for (int page = 0; page < _dots.Length; page++) _dots[page].Surface = page == Pages.Page ? Here : Elsewhere;
    }

    static Button Arrow(Icon icon, string name, float side, Action turn) => new(Style.Hud with { Radius = 24 }, turn)
    {
        Name = name,
        Width = 48,
        Height = 48,
        Pin = new(side, .5f, side == 0 ? 10 : -10),
        Content = [new IconView(icon, 34)],
    };
}
