using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Away;

/// <summary>Where the party waits: around a fire in the land where it fought, beside what it has won.</summary>
sealed class Camp : RoundedView
{
    const float Road = .86f, Corners = 18;

    /// <summary>The leader, then her supporters: where they stand, how large, and how near.</summary>
    static readonly (float Across, float Size, float Nearer)[] Places =
        [(.585f, .46f, 12), (.465f, .38f, 4), (.8f, .38f, 4), (.375f, .34f, -6), (.885f, .34f, -8)];

    public Camp(int stage) : base(Corners)
    {
        var view = Add(new StageView(StageManager.instance.GetWorldIndex(stage), Road, zoom: .6f) { Fills = true });
        foreach (var (place, heroine) in CharacterEquipManager.Members.Index().Where(static member => member.Item >= 0).Reverse())
        {
            var (across, size, nearer) = Places[place];
            view.Stand($"{heroine}_idle", across, size, nearer, "cheer");
        }
        Add(new CampFire { Pin = new(.71f, 1, 0, -8) });
        Add(new IconView("BX_ui_shop_box_06", 108) { Pin = new(1, 1, -12, -14) });
        Add(new IconView("coin", 38) { Pin = new(1, 1, -90, -8) });
        Add(new IconView("heroCoin", 36) { Pin = new(1, 1, -52, -4) });
        Add(new IconView("enchantStone", 36) { Pin = new(1, 1, -10, -10) });
    }
}
