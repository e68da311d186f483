using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>Tells how a challenge ended, below the place where a new level is told.</summary>
public sealed class FightResult : Node
{
    const float Middle = .463f;

    readonly Panel _ribbon = new(Style.Ribbon) { Active = false, Width = 480, Height = 120 };
    readonly Label _word = new(Style.DisplayLight, Align.Center) { Name = "result", Pin = new(.5f, .5f) };

    public FightResult()
    {
        Fills = true;
        _ribbon.Add(_word);
        Add(_ribbon);
    }

    /// <summary>What a side window takes from the right.</summary>
    public float Covered { set => _ribbon.Pin = new(.5f, Middle, -value / 2); }

    protected override void OnFrame()
    {
        if (GameEndManager.instance is not { } end) return;
        bool isShown = end.resultPanel.Shown && UnlockEffectManager.instance.Waiting.Count == 0;
        if (isShown == _ribbon.Active) return;
        _ribbon.Active = isShown;
        if (_ribbon.Active) Show(end.isVictory);
    }

    void Show(bool victory)
    {
        _word.Term = victory ? "New/Victory" : "New/Defeat";
        _ribbon.Surface = victory ? new(Style.Honey.Lit(.25f), Style.Honey, 30, Style.White, 4, Shadow: 20) : new(Style.Violet, Style.Plum, 30, Style.White, 4, Shadow: 20);
        _ribbon.KillTweens();
        _ribbon.Scale = .4f;
        _ribbon.ScaleTo(1, .35f, Ease.OutBack);
    }
}
