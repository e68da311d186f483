using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>How an item stands against the worn one: form, colour and word say the same.</summary>
sealed record Verdict(string Term, SKColor Color, Icon Icon)
{
    static readonly Verdict
        Better = new("Forge/Better", Style.Mint, Icon.Up), Weaker = new("Forge/Weaker", Style.Coral, Icon.Down),
        Mixed = new("Forge/Mixed", Style.Honey, Icon.Swap), Same = new("Forge/Same", Style.Sky, Icon.Minus);

    public static Verdict On(Comparison comparison) =>
        comparison.IsBetter ? Better : comparison.IsWeaker ? Weaker : comparison.IsSame ? Same : Mixed;

    /// <summary>The small form, for lists.</summary>
    public Panel AsPlate() => new(new(Color.Lit(.2f), Color, 20, Style.White, 3))
    {
        Width = 104,
        Height = 74,
        Content =
        [
            new Column
            {
                Pin = new(.5f, .5f),
                Width = 94,
                Items = Align.Center,
                Content = [new IconView(Icon, 34), Words.Term(Term, Style.BodyLight with { LineHeight = 1.1f }, Align.Center)],
            },
        ],
    };
}

/// <summary>The large form of a verdict, between two items.</summary>
sealed class VerdictMedal : Panel
{
    readonly IconView _icon = new("", 76);
    readonly Label _word = new(Style.HeadingLight, Align.Center) { Name = "verdict", Width = 112, Height = 34, Pin = new(.5f, .82f) };

    public VerdictMedal() : base(Surface.None)
    {
        Width = Height = 124;
        Content = [_icon.Pinned(.5f, .14f), _word];
    }

    public void Show(Verdict verdict)
    {
        Surface = new(verdict.Color.Lit(.25f), verdict.Color, 62, Style.White, 6, Shadow: 14);
        _icon.Picture = IconPictures.Name(verdict.Icon);
        _word.Text = Scene.Terms[verdict.Term];
    }
}
