/*
 * Shows one stat with its level and effect, and spends free level points on it by one or by as
 * many as it takes. Both buttons end in Spend, which leaves the limits to the StatPoint and plays
 * a sound only if something was spent. The panel follows no events, so its owner has to call
 * UpdateUI after a change.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>Spends level points on one stat: one at a time, held for more, or all at once.</summary>
public sealed class StatUpgradePanel : Node
{
    /// <summary>
    /// Picked by the index given to the constructor, so the order has to match that of
    /// StatPoint.All.
    /// </summary>
    static readonly (Icon Icon, SKColor Color)[] Pictures =
        [(Icon.Sword, Style.Coral), (Icon.Target, Style.Sky), (Icon.Shield, Style.Violet), (Icon.Tome, Style.Mint), (Icon.Gold, Style.Honey), (Icon.Boot, Style.Mint)];

    readonly StatPoint _stat;
    readonly UpgradeRow _row;
    readonly HoldableButton _one;
    readonly Button _all;

    public StatUpgradePanel(StatPoint stat, int index)
    {
        _stat = stat;
        Name = stat.TitleTerm;
        Height = 76;
        _one = new HoldableButton(Style.Button(Style.Mint), UpgradeStatLevel)
        {
            Name = "one", Width = 96, Height = 52, IdleSurface = Style.Button(Style.Idle),
            Content = [Words.Plain("+1", Style.BodyLight, Align.Center).Pinned(.5f, .5f)],
        };
        _all = Buttons.Make("New/All", Style.Violet, ClickMaxUpgrade).Named("all").Sized(96, 52);
        var (icon, color) = Pictures[index];
        _row = Add(new UpgradeRow(new PatchedIcon(icon, color, 56), stat.TitleTerm, _one, _all) { Fills = true });
    }

    public void UpgradeStatLevel() => Spend(1);

    /// <summary>
    /// Asks for more than there can be; the StatPoint answers with what it really spent.
    /// </summary>
    public void ClickMaxUpgrade() => Spend(int.MaxValue);

    public void UpdateUI()
    {
        int level = _stat.Level.Value;
        // The effect of the next level is left out at the cap, since there is no such level.
        _row.Show(Words.Level(level, _stat.Cap), null, new Gain(_stat.Effect(level), _stat.IsFull ? null : _stat.Effect(level + 1)));
        _one.Interactable = _all.Interactable = PlayerLevel.FreePoints > 0 && !_stat.IsFull;
        // A finger may still be on the button when the last point goes. Letting go for it ends the
        // hold, so it does not carry on with a button that is switched off.
        if (!_one.Interactable) _one.PointerUp();
    }

    void Spend(int most)
    {
        if (_stat.Spend(most) > 0) SoundManager.instance.Play("Sounds/SFX/buff7", useRewind: true);
    }
}
