using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>A quest that was just paid. It stays for a moment and goes by itself.</summary>
sealed class PaidQuest : Panel
{
    const float Stays = 2, Fades = .4f;

    public PaidQuest(string title, GoodsAmount? reward) : base(Style.HudDone with { Radius = 18 })
    {
        Width = QuestBar.BarWidth;
        Height = 54;
        Add(new Row
        {
            Fills = true,
            Pad = new(16, 0, 6, 0),
            Gap = Style.Gap,
            Content =
            [
                new Label(title, Style.BodyLight) { Grow = 1 },
                new Panel(new Surface(Style.Mint.Lit(.18f), Style.Mint, 13))
                {
                    Width = 130,
                    Height = 42,
                    Content = [new Row { Pin = new(.5f, .5f), Gap = 4, Content = [new IconView(Icon.Check, 26), new GoodsLabel(reward, 30, Style.BodyLight)] }],
                },
            ],
        });
    }

    protected override void OnStart() => Run(Leave());

    IEnumerator<Wait> Leave()
    {
        yield return Wait.RealSeconds(Stays);
        this.FadeTo(0, Fades).Then(Destroy);
    }
}
