/*
 * Draws one world in the recycled list of the map, with a mark for its armour and one for its
 * evasion. WorldMap judges both from the player's present stats, and the marks turn the answer
 * into a colour and a word. A row is used for many worlds, so Show sets all that depends on the
 * world or on its being chosen.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Worlds;

/// <summary>One world of the map: its picture, its name, and how hard its enemies are to pierce and to hit.</summary>
sealed class WorldRow : Button
{
    public const float RowHeight = 88;

    /// <summary>
    /// Colours and words are both looked up by the number of the Difficulty, from Easy to TooHard.
    /// A new difficulty needs an entry in each, at the same place.
    /// </summary>
    static readonly SKColor[] Colors = [Style.Sky, Style.Mint, Style.Honey.Shaded(.1f), Style.Coral];
    static readonly string[] Names = ["New/Difficulty_Check_0", "New/StageNameFront_0", "New/Difficulty_Check_1", "New/Difficulty_Check_2"];

    readonly PlaceView _view = new(13);
    readonly Label _name = new(Style.BodyLight) { Name = "name" };
    readonly DifficultyMark _armor = new(Art.Icons.Icon.Shield), _evasion = new(Art.Icons.Icon.Boot);

    public WorldRow(Action<WorldRow> clicked) : base(Style.Card)
    {
        Clicked += () => clicked(this);
        Add(new Node { Fills = true, Pad = new(3), Content = [_view] });
        Add(new Column
        {
            Fills = true,
            Pad = new(14, 8),
            Along = Align.End,
            Items = Align.Start,
            Gap = 4,
            Content = [_name, new Row { Gap = 6, Content = [_armor, _evasion] }],
        });
    }

    /// <summary>
    /// Stays -1 until the first Show, so an unused row is not taken for world 0.
    /// </summary>
    public int World { get; private set; } = -1;

    public void Show(int world, bool chosen)
    {
        World = world;
        _view.Land = world;
        // Worlds that are not chosen get a greyish light, so the chosen one stands out along with
        // its thicker border.
        _view.Light = chosen ? default : new SKColor(150, 140, 160);
        _name.Text = $"{world + 1} {StageNames.World(world)}";
        Surface = new(Style.Plum, Style.Plum, 16, chosen ? Style.Honey : Style.PaperLine, chosen ? 5 : 2);
        // Judged only when the row is drawn, so stats that change while it stands show at the next
        // Show.
        _armor.Show(WorldMap.Armor(world));
        _evasion.Show(WorldMap.Evasion(world));
    }

    /// <summary>A short word on the colour of its difficulty.</summary>
    sealed class DifficultyMark : Panel
    {
        readonly Label _word = new(Style.NoteLight, Align.Center);

        public DifficultyMark(Art.Icons.Icon icon) : base(Surface.None)
        {
            Height = 26;
            Add(new Row { Pad = new(6, 0, 8, 0), Fills = true, Gap = 3, Content = [new IconView(icon, 20), _word] });
        }

        public void Show(Difficulty difficulty)
        {
            var color = Colors[(int)difficulty];
            Surface = new(color, color, 12);
            _word.Term = Names[(int)difficulty];
        }

        /// <summary>
        /// The size comes from the inner row, the only child added, so the mark grows with the
        /// length of its word.
        /// </summary>
        protected override SKSize MeasureContent(SKSize room) => Kids[0].Measure(room);
    }
}
