using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Gifts;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The gift box of a new account with the time that it still takes. Once it can be opened, it hops.</summary>
sealed class GiftMark : RoundMark
{
    const float Hop = 12, HopsEvery = 1.5f, HopSeconds = .35f;

    long _shown = -1;

    public GiftMark() : base(Icon.Gift, "Hud/Gift", badge: null, GiftOpening.Press)
    {
        Name = "gift";
        Tip = TellContents;
    }

    static GiftBoxes Boxes => GameManager.instance.GiftBoxes;

    protected override void OnWake() => this.Follows([DataChanged.OnLanguageChanged], () => _shown = -1);

    protected override void OnFrame()
    {
        float way = (float)(Scene.Clock.RealTime % HopsEvery) / HopSeconds;
        ShiftY = Boxes.IsReady && way < 1 ? -Hop * MathF.Sin(MathF.PI * way) : 0;
        long left = (long)Math.Ceiling(Boxes.SecondsLeft);
        if (left != _shown) Write(left);
    }

    void Write(long left)
    {
        _shown = left;
        Below = left > 0 ? CountdownLabel.Write(left) : TD.Text("Gifts/Open");
        Count = left > 0 ? 0 : 1;
    }

    static Panel TellContents()
    {
        var gifts = Boxes.Present is { } box ? GiftOpening.Of(box).Select(static gift => new RewardLabel(gift, 40)) : [];
        return new(Style.Bubble)
        {
            Pad = new(18, 12),
            Content = [new Grid { Columns = 4, CellHeight = 40, Gap = Style.Gap, Width = 500, Content = gifts }],
        };
    }
}
