using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.UI;

/// <summary>Tells that combat power has changed, and by how much. It shows itself whenever that happens.</summary>
public sealed class PowerToastPopup : Node
{
    const float MarkSize = 30, SecondsShown = 1.2f, BelowStage = 150, AboveCards = 18;

    readonly Label _now = new(Style.TitleLight with { Color = Style.PowerText.Color });
    readonly Label _change = new(Style.HeadingLight);
    readonly IconView _arrow = new(Icon.Better, MarkSize);
    double _told;

    public PowerToastPopup()
    {
        Alpha = 0;
        Add(new Panel(Style.Pill)
        {
            Pad = new(Style.Edge, Style.Tight),
            Content = [new Row { Gap = Style.Gap, Content = [new IconView(Icon.Power, MarkSize + Style.Gap), _now, _arrow, _change] }],
        });
    }

    /// <summary>A change that rounds to nothing isn't worth a word, nor is the first power of all.</summary>
    public void OpenPopup()
    {
        double before = _told, change = (_told = PlayerStatManager.instance.Power) - before;
        if (Math.Abs((float)change) < 1 || before == 0) return;
        bool better = change > 0;
        _now.Text = PlayerStatManager.instance.PowerText;
        _change.Text = (better ? "" : "-") + ToStringWithUnit.GetValueWithUnit(Math.Abs(change), 1);
        _change.Color = (better ? Style.Mint : Style.Coral).Lit(.35f);
        _arrow.Picture = IconPictures.Name(better ? Icon.Better : Icon.Worse);
        Appear();
    }

    protected override void OnWake()
    {
        _told = PlayerStatManager.instance.Power;
        GlobalEventModule.AddEvent(PlayerStat.OnPowerChanged, OnPowerChanged);
    }

    static PopupObjectParent? TopWindow => PopupManager.instance is { popupGoStack: [.., var top] } windows ? windows.Find(top) : null;

    static bool IsSecret => PopupManager.instance is var windows && windows.popupGoStack.Exists(index => windows.Find(index).KeepsSecret);

    void OnPowerChanged(object? _)
    {
        if (!IsSecret) OpenPopup();
    }

    void Appear()
    {
        this.KillTweens();
        Pin = new(.5f, 0, Y: TopWindow is { CoversAll: true } ? AboveCards : BelowStage);
        Scale = .8f;
        ShiftY = 0;
        this.FadeTo(1, .12f);
        this.ScaleTo(1, .3f, Ease.OutBack);
        this.FadeTo(0, .35f).After(SecondsShown);
        this.ShiftTo(0, -24, .35f).After(SecondsShown);
    }
}
