using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>What a friend says beside the fight: her face, her name and a line.</summary>
public sealed class Remark : Panel
{
    readonly HeroFace _face = new(72, Style.Coral);
    readonly Label _name = new(Style.NoteText), _line = new(Style.BodyText) { Name = "line", Wraps = true };
    readonly CalmMoment _calm = new(mindsPresses: false);
    BattleRemark? _said;

    public Remark() : base(Style.Bubble)
    {
        Width = 420;
        Height = 96;
        Alpha = 0;
        Add(new Row { Fills = true, Pad = new(12, 8, 18, 8), Gap = Style.Gap, Content = [_face, new Column { Grow = 1, Along = Align.Center, Content = [_name, _line] }] });
    }

    protected override void OnFrame()
    {
        var remarks = GameManager.instance.soulmessage;
        // nobody talks over how a fight ended
        bool mustWait = GameEndManager.instance is { resultPanel.Shown: true };
        var now = mustWait ? null : remarks.Now;
        if (now is null && !mustWait && remarks.HasMore && _calm.HasCome(Scene.Clock.RealDelta) && PopupManager.instance.PopupActiveCount() == 0) remarks.SayNext();
        if (now == _said) return;
        _said = now;
        this.KillTweens();
        this.FadeTo(now is null ? 0 : 1, .2f);
        if (now is null) return;
        _face.Index = now.Heroine;
        _name.Term = now.NameTerm;
        _line.Term = now.TextTerm;
    }
}
