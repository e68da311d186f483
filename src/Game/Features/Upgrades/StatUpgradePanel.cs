using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The row that spends level points on one stat: one at a time, held for more, or all at once.</summary>
public sealed class StatUpgradePanel : Panel
{
    static readonly (Icon Icon, SKColor Color)[] Pictures =
        [(Icon.Sword, Style.Coral), (Icon.Target, Style.Sky), (Icon.Shield, Style.Violet), (Icon.Tome, Style.Mint), (Icon.Gold, Style.Honey), (Icon.Boot, Style.Mint)];

    readonly StatPoint _stat;
    readonly Label _level = new(Style.NoteText) { Name = "level", Plain = true, Grow = 1 };
    readonly Label _now = new(Style.SoftText) { Plain = true };
    readonly Label _next = new(Style.GainText) { Plain = true, Grow = 1 };
    readonly GrowthArrow _arrow = new();
    readonly HoldableButton _one;
    readonly Button _all;

    public StatUpgradePanel(StatPoint stat, int index) : base(Style.Card)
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
        Add(new Row
        {
            Fills = true,
            Pad = new(10, 6),
            Gap = Style.Gap,
            Content =
            [
                new Panel(Style.Patch(color)) { Width = 56, Height = 56, Content = [new IconView(icon, 46).Pinned(.5f, .5f)] },
                new Column
                {
                    Grow = 1,
                    Along = Align.Center,
                    Content =
                    [
                        new Row { Gap = 10, Content = [Words.Term(stat.TitleTerm, Style.BodyText), _level] },
                        new Row { Gap = Style.Tight, Content = [_now, _arrow, _next] },
                    ],
                },
                _one,
                _all,
            ],
        });
    }

    public void UpgradeStatLevel() => Spend(1);

    public void ClickMaxUpgrade() => Spend(int.MaxValue);

    public void UpdateUI()
    {
        int level = _stat.Level.Value;
        _level.Text = $"Lv. {level}/{_stat.Cap}";
        _now.Text = _stat.Effect(level);
        _arrow.Active = _next.Active = !_stat.IsFull;
        _next.Text = _stat.Effect(level + 1);
        _one.Interactable = _all.Interactable = PlayerLevel.FreePoints > 0 && !_stat.IsFull;
        if (!_one.Interactable) _one.PointerUp();
    }

    void Spend(int most)
    {
        if (_stat.Spend(most) > 0) SoundManager.instance.Play("Sounds/SFX/buff7", useRewind: true);
    }
}
