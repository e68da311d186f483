using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>3, 2, 1, Start: large in the middle, each with its sound.</summary>
sealed class GameCall : Node
{
    const float From = 1.6f, Seconds = .2f;

    readonly Label _call = new(Style.LogoLarge, Align.Center) { Name = "call", Pin = new(.5f, .5f) };
    string _shown = "";

    public GameCall()
    {
        Fills = true;
        Add(_call);
    }

    public void Show(string call)
    {
        if (_shown == call) return;
        _shown = call;
        _call.Active = call != "";
        if (call == "") return;
        _call.Text = char.IsDigit(call[0]) ? call : TD.Text(call);
        _call.KillTweens();
        _call.Scale = From;
        _call.ScaleTo(1, Seconds);
        SoundManager.instance.PlayAside(call == MiniGameRound.Go ? "Sounds/SFX/Fishing_get" : "Sounds/SFX/buff2");
    }
}
