/*
 * Shows one PetLevel in two faces that fill the same space: an upgrade row once it is open, and a
 * well with a lock button before that. Show picks the face and fills in both from the level's
 * present state. Buy and Ask act on the level but redraw nothing themselves.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>One gift that grows by levels. Closed, it tells how many dice open it.</summary>
sealed class PetLevelRow : Node
{
    readonly PetLevel _level;
    readonly UpgradeRow _row;
    readonly PriceButton _open;
    readonly Panel _closed;

    public PetLevelRow(PetLevel level, Icon picture, SKColor ground)
    {
        _level = level;
        Height = 80;
        var price = new PriceButton(Buy, Style.Mint) { Name = "buy" };
        _row = new UpgradeRow(new PatchedIcon(picture, ground, UpgradeRow.PictureSize), level.Title, price) { Fills = true, Height = float.NaN };
        _open = new PriceButton(Ask, Style.Violet, repeats: false, icon: Icon.Lock) { Name = "open", TooLittle = "New/Error_Material", Width = 190, Height = 50 };
        _closed = new Panel(Style.Well)
        {
            Fills = true,
            Content =
            [
                new Row
                {
                    Fills = true,
                    Pad = new(8, 5),
                    Gap = Style.Gap,
                    Content = [new PatchedIcon(picture, ground, UpgradeRow.PictureSize) { Alpha = .6f }, Words.Term(level.Title, Style.SoftText).Growing(), _open],
                },
            ],
        };
        Add(_row);
        Add(_closed);
    }

    public void Show()
    {
        (_row.Active, _closed.Active) = (_level.IsOpen, !_level.IsOpen);
        // The price in dice belongs to PetLevel as a whole, so it is the same for each row.
        _open.Show(GoodsType.Dice, PetLevel.Dice);
        int level = _level.Level.Value;
        string now = PetLevel.Effect(level);
        // A full level has no next step, so neither a price nor the effect of level + 1 is asked
        // for. Otherwise level 4 shows the effects of 4 and 5.
        if (_level.IsFull) _row.Show(Words.Level(level), null, new Gain(now));
        else _row.Show(Words.Level(level, PetLevel.Highest), (_level.Goods, _level.Price), new Gain(now, PetLevel.Effect(level + 1)));
    }

    void Buy()
    {
        if (_level.Buy()) SoundManager.instance.Play("Sounds/SFX/Buff 3");
    }

    /// <summary>
    /// Opening waits for the OK of the popup. The question is put together at the press, and so
    /// uses the terms as they are then.
    /// </summary>
    void Ask()
    {
        string question = Scene.Terms.Format("Pets/AskToOpen", Scene.Terms[_level.Title], Words.Whole(PetLevel.Dice));
        UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["Party/Pets"], question, () => _level.Open());
    }
}
