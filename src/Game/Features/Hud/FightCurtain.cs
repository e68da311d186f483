using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>Darkens the fight between two stages and tells how a challenge ended.</summary>
public sealed class FightCurtain : Node
{
    readonly Panel _result = new(Style.Ribbon) { Active = false, Width = 620, Height = 130, Pin = new(.5f, .36f) };
    readonly Label _word = new(Style.DisplayLight, Align.Center) { Name = "result", Pin = new(.5f, .5f) };
    float _darkness;

    public FightCurtain()
    {
        Fills = true;
        _result.Add(_word);
        Add(_result);
    }

    protected override void OnFrame()
    {
        if (GameEndManager.instance is not { } end) return;
        if (end.Darkness != _darkness)
        {
            _darkness = end.Darkness;
            Repaint();
        }
        if (end.resultPanel.Shown == _result.Active) return;
        _result.Active = end.resultPanel.Shown;
        if (_result.Active) ShowResult(end.isVictory);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_darkness > 0) canvas.DrawRect(Bounds, Pens.Fill(Style.PlumDeep.Shaded(.6f).WithAlpha((byte)(_darkness * 255))));
    }

    void ShowResult(bool victory)
    {
        _word.Term = victory ? "New/Victory" : "New/Defeat";
        _result.Surface = victory ? new(Style.Honey.Lit(.25f), Style.Honey, 30, Style.White, 4, Shadow: 20) : new(Style.Violet, Style.Plum, 30, Style.White, 4, Shadow: 20);
        _result.KillTweens();
        _result.Scale = .4f;
        _result.ScaleTo(1, .35f, Ease.OutBack);
    }
}
