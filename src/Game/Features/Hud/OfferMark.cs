using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>How many limited offers run, and how long the next of them still does. It shines until a new one has been seen.</summary>
sealed class OfferMark : RoundMark
{
    const float Shine = 150, DegreesASecond = 24;

    readonly Node _light = new Painting(PaintLight) { Width = Shine, Height = Shine, Pin = new(.5f, 0, 0, (DiscSize - Shine) / 2), Order = -1 };
    readonly Badge _running = new(color: Style.Violet.Shaded(.3f)) { Pin = new(1, 0, -6, -6) };
    long _second;

    public OfferMark() : base(Icon.Offer, "Hud/Offers", null, Open)
    {
        Content = [_light, _running];
        this.Follows([LimitedOffers.Ins], Write);
    }

    protected override void OnFrame()
    {
        _light.Active = LimitedOffers.Ins.Unseen != null;
        _light.Rotation = (float)(Scene.Clock.RealTime * DegreesASecond % 360);
        if (ZtTime.Ins.GetEpochTime() != _second) Write();
    }

    /// <summary>The last one may have ended since the mark was drawn.</summary>
    static void Open()
    {
        if (LimitedOffers.Ins.Next != null) PopupManager.instance.Popup(GameScenePopupIndex.HotDealPopup);
        else LimitedOffers.Ins.Review();
    }

    void Write()
    {
        _second = ZtTime.Ins.GetEpochTime();
        Below = CountdownLabel.Write(LimitedOffers.Ins.Next?.SecondsLeft ?? 0);
        int count = LimitedOffers.Ins.Count;
        (_running.Active, _running.Text) = (count > 0, $"{count}");
    }

    static void PaintLight(Ink ink, SKSize size)
    {
        var middle = new SKPoint(size.Width / 2, size.Height / 2);
        ink.Glow(middle.X, middle.Y, size.Width * .42f, Style.Glare);
        using var beams = Beams.Around(middle, size.Width / 2, 9, .3f, .2f);
        ink.Canvas.DrawPath(beams, Pens.Glow(Style.Glare, middle.X, middle.Y, size.Width / 2));
    }
}
