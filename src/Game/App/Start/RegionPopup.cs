using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The regions whose servers are open. Each has accounts of its own.</summary>
public sealed class RegionPopup() : ChoicePopup<GameRegion>("Title/Region", WindowKind.SmallDialog, 2)
{
    const int FewRegions = 4;

    protected override float TileHeight => Start_Local_Select.OpenRegions.Count() > FewRegions ? 54 : 96;
    protected override IEnumerable<GameRegion> Choices => Start_Local_Select.OpenRegions;
    protected override bool IsChosen(GameRegion choice) => choice.Value == ZtServerAction.Ins.iServerRegion;
    protected override string Term(GameRegion choice) => $"Region/{choice.Name}";
    protected override void Choose(GameRegion choice) => Start_Local_Select.ButtonLocal(choice.Value);
}
