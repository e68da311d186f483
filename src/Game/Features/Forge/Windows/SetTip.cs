using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>All steps of a set, with so many of its pieces worn.</summary>
sealed class SetTip : Panel
{
    public SetTip(ForgeSet set, ForgeItem[] worn) : base(Style.Bubble)
    {
        var steps = new SetSteps { Width = 380 };
        steps.Write(set, worn);
        Pad = new(18, 12);
        Add(steps);
    }

    /// <summary>Tells of its set as it would be with this item; nothing where that has no set.</summary>
    public static Func<Node>? With(ForgeItem item) => item is { IsThere: true, Set: { } set } ? () => new SetTip(set, RandomEquipManager.WornWith(item)) : null;
}
