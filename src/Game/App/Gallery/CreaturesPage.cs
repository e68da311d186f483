/*
 * Lists the creature pictures in a recycled grid whose tiles all play one deed. The buttons set
 * the shared deed and have the list show its tiles anew, which brings each shown tile back through
 * Stage.Show. A stage builds a new figure only when its name changes, so a change of deed just
 * starts another motion.
 */
using Tarnwick.Art.Monsters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Raid bosses, pets and all enemies alive; they all show the deed that is chosen.</summary>
sealed class CreaturesPage : Column
{
    const float Side = 220;

    static readonly string[] Deeds = ["idle", "walk", "attack", "hit"];

    readonly RecycledList<string, Stage> _list;
    string _deed = Deeds[0];

    public CreaturesPage()
    {
        Fills = true;
        Gap = Style.Edge;
        _list = new(static () => new Stage(), (stage, name) => stage.Show(name, _deed))
        {
            Grow = 1,
            RowHeight = Side + 26,
            LeastTileWidth = Side,
            Items = [.. ((IFigureBook)new MonsterPictures()).Names.OrderBy(Family)],
        };
        Add(new PresetButtons(Deeds, Choose, each: 128));
        Add(_list);
    }

    /// <summary>
    /// Sorts names with "worldraid" first, then those starting with "BX_pet", then the rest;
    /// OrderBy is stable, so each group keeps the book's order.
    /// </summary>
    static int Family(string name) => name.Contains("worldraid") ? 0 : name.StartsWith("BX_pet") ? 1 : 2;

    void Choose(int deed)
    {
        _deed = Deeds[deed];
        _list.ShowAnew();
    }

    sealed class Stage : Node
    {
        readonly Label _name = new(Style.NoteText, Align.Center) { Plain = true, Pin = new(.5f, 1) };
        FigureView? _figure;

        public Stage() => Add(_name);

        public void Show(string name, string deed)
        {
            if (_figure?.Key != name)
            {
                _figure?.Destroy();
                _figure = Add(Standing(name));
            }
            // A creature without the chosen motion plays idle instead.
            _figure.Play(_figure.Figure!.Motions.ContainsKey(deed) ? deed : Deeds[0]);
            _name.Text = name.Replace("Sprites/Enemy/", "");
        }

        /// <summary>It is as large as its still picture fits, with room to move.</summary>
        FigureView Standing(string name)
        {
            var box = Scene.Pictures.Find(name)!.Box;
            // The longer side fills 80% of the tile: a box 440 wide and 300 high gets .8 * 220 /
            // 440 = .4 and is drawn 176 wide.
            float scale = .8f * Side / Math.Max(box.Width, box.Height);
            return new() { Key = name, Figure = GamePictures.Figure(name), Scale = scale, X = Side / 2 - box.MidX * scale, Y = Side / 2 - box.MidY * scale };
        }
    }
}
