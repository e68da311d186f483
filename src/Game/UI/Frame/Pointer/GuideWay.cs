namespace Tarnwick.Game.UI;

/// <summary>
/// Finds what the present quest wants to be pressed next. Controls only carry the name of their place; the last place of the
/// way that can be reached is the one.
/// </summary>
/// <param name="screen">What floats on the fight.</param>
sealed class GuideWay(Node screen)
{
    const string Reward = "reward", WayOut = "close";

    public Node? Next()
    {
        if (PopupManager.instance.IsPlaying) return null;
        var quests = QuestManager.instance;
        if (!quests.IsDone && !GuideHand.Ins.Leads) return null;
        // who has left the guide behind does in a window what she likes
        var window = quests.IsPastGuide && !GuideHand.Ins.Leads ? null : Top is { Kind: not WindowKind.Side } top ? top : null;
        return Reached(window is null ? null : Gain(window))
            ?? (quests.IsDone ? Reached(Named(screen, Reward)) : Wanted(quests.Present))
            ?? Reached(window is null ? null : Named(window, WayOut));
    }

    /// <summary>The place of this name, if it shows.</summary>
    public static Node? Named(Node node, string name)
    {
        if (!node.Active) return null;
        if (node.Name == name) return node;
        for (int i = 0; i < node.Kids.Count; i++)
            if (Named(node.Kids[i], name) is { } found) return found;
        return null;
    }

    public static PopupObjectParent? Top => PopupManager.instance is { popupGoStack: [.., var top] } windows ? windows.Find(top) : null;

    Node? Wanted(Quest quest)
    {
        if (Top is { } top && Reached(Guided(top)?.GuideTarget) is { } target) return target;
        for (int i = quest.Way.Length - 1; i >= 0; i--)
        {
            if (Reached(At(quest.Way[i])) is not { } place) continue;
            var before = i > 0 ? At(quest.Way[i - 1]) : null;
            return before != null && IsStillToChoose(before, quest.Meant) ? before : place;
        }
        return null;
    }

    /// <summary>What has not opened yet leads nowhere; a price that can't be paid yet is still worth a look.</summary>
    Node? At(WayStep step)
    {
        if (step.Window is { } window) return PopupManager.instance.IsOpen(window) ? Named(PopupManager.instance.Find(window), step.Place) : null;
        return Named(screen, step.Place) is { } place and not Button { Interactable: false } ? place : null;
    }

    /// <summary>In a list the right thing has to be looked at before its buttons mean it.</summary>
    static bool IsStillToChoose(Node tile, int? meant)
    {
        for (var node = tile.Parent; node != null && meant != null; node = node.Parent)
            if (node is ListPage<int> page) return page.Chosen != meant;
        return false;
    }

    /// <summary>What is hers already comes before the rest of the way.</summary>
    static Node? Gain(PopupObjectParent window)
    {
        if (window.TakesBy is not { } name || Named(window, name) is not { } place) return null;
        return (place as Button ?? FirstButton(place)) is { Interactable: true } taking ? taking : null;
    }

    static Node? Reached(Node? place)
    {
        if (place is not { IsLive: true }) return null;
        var target = place as Button ?? FirstButton(place) ?? place;
        var box = target.BoundsOnCanvas;
        return place.Scene.Input.HitTest(new(box.MidX, box.MidY)) is { } hit && (IsWithin(hit, target) || IsWithin(target, hit)) ? target : null;
    }

    static bool IsWithin(Node? node, Node whole)
    {
        while (node != null && node != whole) node = node.Parent;
        return node != null;
    }

    static IGuided? Guided(Node node)
    {
        if (!node.IsLive) return null;
        if (node is IGuided guided) return guided;
        for (int i = 0; i < node.Kids.Count; i++)
            if (Guided(node.Kids[i]) is { } found) return found;
        return null;
    }

    static Button? FirstButton(Node node)
    {
        for (int i = 0; i < node.Kids.Count; i++)
            if (node.Kids[i] is { Active: true } kid && (kid as Button ?? FirstButton(kid)) is { } found) return found;
        return null;
    }
}
