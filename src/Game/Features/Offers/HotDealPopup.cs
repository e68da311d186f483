using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Offers;

/// <summary>One limited offer large, the others that run beside it. Opened with a slot, or on the one that ends first.</summary>
public sealed class HotDealPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const float StageWidth = 520, OthersWidth = 240;

    readonly OfferStage _stage = new() { Width = StageWidth };
    readonly OfferSheet _sheet = new() { Grow = 1 };
    readonly Column _others = new() { Gap = Style.Gap };
    readonly Node _beside = new() { Width = OthersWidth };
    LimitedOffer? _shown;
    Refresher _refresher = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        LimitedOffers.Ins.Seen();
        Choose(myArgs is int slot ? LimitedOffer.Of(slot) : LimitedOffers.Ins.Next);
    }

    public override void StepItem(int way)
    {
        LimitedOffer[] running = [.. LimitedOffers.Ins.Running];
        if (running.Length > 0) Choose(running[(Array.IndexOf(running, _shown) + way + running.Length) % running.Length]);
    }

    protected override Node Build()
    {
        _beside.Add(new Column
        {
            Fills = true,
            Gap = Style.Gap,
            Content =
            [
                Words.Term("Offers/Others", Style.SoftText, Align.Center),
                new ScrollView(_others) { Grow = 1 },
                Buttons.Make("Menu/Shop", Style.Violet, OpenShop, Icon.Shop),
            ],
        });
        _refresher = this.Follows([LimitedOffers.Ins, DataChanged.OnLanguageChanged], Write);
        return new WindowFrame("Offers/Title", new Row { Gap = Style.Margin, Items = Align.Stretch, Content = [_stage, _sheet, _beside] }, Leave);
    }

    void Choose(LimitedOffer? offer)
    {
        _shown = offer;
        _refresher.Ask();
    }

    /// <summary>When one has run out, the next takes its place; a bought one closes the window.</summary>
    void Write()
    {
        if (_shown is { Runs: false, Bought.Value: > 0 } || !LimitedOffers.Ins.Running.Any())
        {
            Leave();
            return;
        }
        if (_shown is not { Runs: true }) _shown = LimitedOffers.Ins.Next!;
        _stage.Show(_shown);
        _sheet.Show(_shown);
        _others.Refill(LimitedOffers.Ins.Running.Where(offer => offer != _shown).Select(other => new OfferCard(other, () => Choose(other))));
        _beside.Active = _others.Kids.Count > 0;
    }

    void OpenShop()
    {
        Leave();
        PopupManager.instance.Popup(GameScenePopupIndex.ShopPopup);
    }
}
