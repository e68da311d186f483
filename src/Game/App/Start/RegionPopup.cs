using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The regions whose servers are open. Each has accounts of its own.</summary>
public sealed class RegionPopup : PopupObjectParentStartScene
{
    const int FewRegions = 4;

    readonly ChoiceGrid<GameRegion> _regions;
    readonly Label _about = new(Style.SoftText, Align.Center) { Term = "Title/RegionAbout", Wraps = true };

    public RegionPopup() : base(WindowKind.SmallDialog) => _regions = new(2, static region => $"Region/{region.Name}", region =>
    {
        Start_Local_Select.ButtonLocal(region.Value);
        Leave();
    });

    public override void PopupStart(object? arguments, Action? confirm, Action? decline)
    {
        base.PopupStart(arguments, confirm, decline);
        var open = Start_Local_Select.OpenRegions.ToArray();
        _about.Active = open.Length <= FewRegions;
        _regions.Show(open, open.Length > FewRegions ? 54 : 96, static region => region.Value == SignedIn.Ins.iServerRegion);
    }

    protected override Node Build() => new WindowFrame("Title/Region", new Column { Gap = Style.Margin, Along = Align.Center, Content = [_regions, _about] }, Leave);
}
