/*
 * Lists the player's stats beside her combat power, with two cards that lead to other windows of
 * growth. The rows are made once from StatLine.All; after that only their texts change. When stats
 * or the language change, Refresh hands the current stats to each row, and the row asks its
 * StatLine for the lasting text and the text of the buffs.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>Every stat of the player and her combat power, and where else she grows. What buffs add for a while stands in green.</summary>
public sealed class StatInfoTabView : Node
{
    const float RowHeight = 38;

    /// <summary>
    /// Row means the nested class here. The layout row of the engine is therefore written
    /// Engine.Row throughout this class.
    /// </summary>
    readonly Row[] _rows = [.. StatLine.All.Select(static line => new Row(line))];
    readonly Label _power = new(Style.TitleText, Align.End) { Name = "power", Plain = true };

    public StatInfoTabView()
    {
        Fills = true;
        Add(new Column
        {
            Fills = true,
            Gap = Style.Gap,
            Content =
            [
                new Panel(Style.Card)
                {
                    Height = 64,
                    Content = [new Engine.Row { Fills = true, Pad = new(18, 0), Content = [Words.Term("Hud/Power", Style.HeadingText).Growing(), _power] }],
                },
                new Engine.Row { Gap = Style.Gap, Content = [Abilities(), Boards()] },
                new ScrollView(new Column { Content = _rows, Pad = new(0, 0, 22, 0) }) { Grow = 1 },
            ],
        });
        this.Follows([PlayerStat.OnStatChanged, DataChanged.OnLanguageChanged], Refresh);
    }

    /// <summary>
    /// The title and the gate have different keys: the card reads Party/Abilities but is opened by
    /// Heroines/Abilities. It passes no badge, so none is added.
    /// </summary>
    static LinkCard Abilities() => new(Icon.Abilities, Style.Violet, "Party/Abilities", "Heroines/Abilities",
        static () => PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup, "Party/Abilities"));

    /// <summary>
    /// One key serves as the title, the gate and the badge, so renaming it touches all three.
    /// </summary>
    static LinkCard Boards() => new(Icon.Tree, Style.Mint, "Menu/GrowthBoards", "Menu/GrowthBoards",
        static () => PopupManager.instance.Popup(GameScenePopupIndex.GrowthPopup), "Menu/GrowthBoards");

    void Refresh()
    {
        // The stats are fetched on each refresh and passed down, so no row holds on to an older
        // object.
        foreach (var row in _rows) row.Refresh(PlayerStatManager.statData);
        _power.Text = PlayerStatManager.instance.PowerText;
    }

    sealed class Row : Panel
    {
        readonly StatLine _line;
        /// <summary>
        /// The width of the second label is fixed, so the lasting values stay in one column whether
        /// or not a buff adds something.
        /// </summary>
        readonly Label _lasting = new(Style.BodyText, Align.End) { Plain = true }, _more = new(Style.GainText, Align.End) { Plain = true, Width = 130 };

        public Row(StatLine line) : base(Surface.None)
        {
            _line = line;
            Name = line.Term;
            Height = RowHeight;
            Add(new Engine.Row { Fills = true, Pad = new(18, 0, 8, 0), Gap = Style.Gap, Content = [Words.Term(line.Term, Style.SoftText).Growing(), _lasting, _more] });
        }

        public void Refresh(PlayerStatData stats)
        {
            _lasting.Text = _line.Lasting(stats);
            _more.Text = _line.ForAWhile(stats);
        }
    }
}
