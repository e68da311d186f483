/*
 * Draws one stage in the recycled list of the map, with its place in the world, its number on the
 * whole map and a lock while it is closed. Show sets everything that differs between stages, since
 * one row serves many.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Worlds;

/// <summary>One stage of the chosen world.</summary>
sealed class StageRow : Button
{
    public const float RowHeight = 54;

    readonly Label _name = new(Style.BodyText) { Name = "name", Plain = true, Grow = 1 }, _number = new(Style.NoteText, Align.End) { Plain = true };
    readonly IconView _lock = new(Icon.Lock, 24);

    public StageRow(Action<StageRow> clicked) : base(Style.Card)
    {
        // Passes the row rather than a number, so the listener reads the stage it shows at the
        // press.
        Clicked += () => clicked(this);
        Add(new Row { Fills = true, Pad = new(14, 0, 12, 0), Gap = 8, Content = [_name, _number, _lock] });
    }

    public int Stage { get; private set; }

    /// <param name="place">Its number inside the world, from 1.</param>
    public void Show(int stage, int place, bool chosen)
    {
        bool open = WorldMap.IsStageOpen(stage);
        Stage = stage;
        Surface = chosen ? Style.ChosenCard : Style.Card;
        _name.Text = $"{place}";
        _name.Style = open ? Style.BodyText : Style.SoftText;
        // Stages count from 0 inside the game, so stage 105 reads (106).
        _number.Text = $"({stage + 1})";
        _lock.Active = !open;
    }
}
