using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>The forge's own pass, as the forge shows it.</summary>
public sealed class ForgingPassPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    PassPage? _page;

    public override void PopupStart()
    {
        base.PopupStart();
        _page?.Enter(PassBook.Forge);
    }

    public override void StepItem(int way) => _page?.Walk(way);

    protected override Node Build()
    {
        _page = new PassPage();
        _page.Enter(PassBook.Forge);
        this.Follows(PassBook.Forge.Changes, _page.Show);
        return new WindowFrame("Product/ForgePass", _page, Leave, new GoodsPill(GoodsType.EquipMaterial) { Width = 170 });
    }
}
