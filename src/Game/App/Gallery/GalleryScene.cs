/*
 * Holds a table of named pages and shows one at a time under rows of buttons. A button turns its
 * row and place into a page number and calls Show, which builds that page afresh, puts it in the
 * shared holder and marks the choice in each row. Waking shows the first page, and outside callers
 * can look up a number with PageOf and pass it to Show.
 */
using Tarnwick.Art.Effects;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Illustrations;
using Tarnwick.Art.Places;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Shows the pieces that screens are made of, page by page, moving and sounding.</summary>
public sealed class GalleryScene : Node
{
    /// <summary>
    /// The 22 pages make two full rows; Show and the buttons both reckon with this width.
    /// </summary>
    const int InRow = 11;

    /// <summary>
    /// Pages are kept as functions, so one is built only when it is shown and starts from its first
    /// state each time. The order here is the order of the buttons and of the page numbers.
    /// </summary>
    static readonly (string Name, Func<Node> Build)[] Pages =
    [
        ("Controls", static () => new ControlsPage()),
        ("Pieces", static () => new PiecesPage()),
        ("Shop", static () => new ShopPage()),
        ("Exchange", static () => new ExchangePage()),
        ("Fair", static () => new FairPage()),
        ("Goals", static () => new GoalsPage()),
        ("Ranking", static () => new RankingPage()),
        ("Rolls", static () => new RollsPage()),
        ("Reveal", static () => new RevealPage()),
        ("Windows", static () => new WindowsPage()),
        ("Heroines", static () => new HeroinesPage()),
        ("Party", static () => new PartyPage()),
        ("Portraits", static () => new PicturesPage(new IllustrationPictures(), 300)),
        ("Creatures", static () => new CreaturesPage()),
        ("Lands", static () => new BackdropsPage()),
        ("Places", static () => new PicturesPage(new PlacePictures(), 200)),
        ("Icons", static () => new PicturesPage(new IconPictures())),
        ("Numbers", static () => new PicturesPage(new EffectPictures(), 80)),
        ("Light", static () => new FilmsPage()),
        ("Sounds", static () => new SoundsPage()),
        ("Memory", static () => new MemoryPage()),
        ("Playground", static () => new PlaygroundPage()),
    ];

    readonly Node _shown = new() { Grow = 1 };
    readonly PresetButtons[] _choices;

    public GalleryScene()
    {
        Fills = true;
        _choices = [.. Pages.Select(static page => page.Name).Chunk(InRow).Select((names, row) => new PresetButtons(names, i => Show(row * InRow + i), each: 142))];
        Add(new Panel(Style.Window with { Radius = 0, BorderWidth = 0, Shadow = 0 }) { Fills = true });
        Add(new Column
        {
            Fills = true,
            Pad = new(Style.Edge),
            Gap = Style.Edge,
            Content =
            [
                new Row
                {
                    Gap = Style.Edge,
                    Content = [Words.Term("Gallery/Title", Style.TitleText).Growing(), new Column { Gap = Style.Tight, Content = _choices }],
                },
                _shown,
            ],
        });
    }

    public static int PageCount => Pages.Length;

    /// <summary>
    /// Gives -1 for an unknown name, which Show can't take, as it indexes the table directly. The
    /// case of the letters counts.
    /// </summary>
    public static int PageOf(string name) => Array.FindIndex(Pages, page => page.Name == name);

    public void Show(int page)
    {
        _shown.Refill(Pages[page].Build());
        // Each row is told the page relative to its own start: for page 13, row 0 gets 13, beyond
        // its 11 buttons, and row 1 gets 2, its third button.
        for (int row = 0; row < _choices.Length; row++) _choices[row].Mark(page - row * InRow);
    }

    protected override void OnWake() => Show(0);
}
