namespace Tarnwick.Engine;

/// <summary>How the items of a tree look, from those far away to the bought ones, and the lines to what they need.</summary>
public sealed record TreeLook(Surface PrevLocked, Surface PrevUnlocked, Surface CanBuy, Surface Bought, SKColor Activated, SKColor Unactivated);

/// <summary>Something to buy once all that it needs is bought.</summary>
public class TreeLineItem(TreeLook look, params IReadOnlyList<TreeLineItem> prevItems) : Button(look.PrevLocked)
{
    const float Faint = .5f;

    /// <summary>What must be bought before.</summary>
    public IReadOnlyList<TreeLineItem> PrevItems => prevItems;

    public Func<bool> GetIsBought { get; init; } = static () => false;
    public Func<bool> GetCanBuy { get; init; } = static () => false;

    /// <summary>It is its turn, and it can be paid.</summary>
    public bool CanBeBought => !GetIsBought() && IsUnlocked && GetCanBuy();

    bool IsUnlocked => prevItems.All(static item => item.GetIsBought());

    internal TreeLook Look => look;

    internal void Init()
    {
        bool isFar = !GetIsBought() && !IsUnlocked;
        Surface = GetIsBought() ? look.Bought : isFar ? look.PrevLocked : GetCanBuy() ? look.CanBuy : look.PrevUnlocked;
        foreach (var picture in Kids) picture.Alpha = isFar ? Faint : 1;
    }
}
