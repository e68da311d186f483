using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.UI;

/// <summary>One tab and what it shows. A closed one stays visible under a lock and says what opens it.</summary>
/// <param name="ClosedBy">The reason why it is closed, or null when it is open.</param>
/// <param name="Badge">The badge that tells when something waits on the page.</param>
/// <param name="IsHidden">Whether there is no such tab at present.</param>
public sealed record TabPage(string Name, Func<Node> Build, Func<string?>? ClosedBy = null, string? Badge = null, Func<bool>? IsHidden = null);

/// <summary>Tabs and the page of the chosen one. A page is built when it is first shown and keeps its place.</summary>
public sealed class TabPages : Column
{
    /// <summary>Where a badge stands on the words of a tab.</summary>
    public static readonly Pin WordsEnd = new(1, 0, 28, -13);

    readonly IReadOnlyList<TabPage> _pages;
    readonly Node?[] _built;
    readonly IconView[] _locks;
    readonly BoundBadge?[] _badges;
    readonly Node _shown = new() { Grow = 1 };
    int _chosen = -1;

    /// <param name="inTitle">The tabs stand in the window's title bar instead of above the pages.</param>
    public TabPages(IReadOnlyList<TabPage> pages, bool inTitle = false)
    {
        _pages = pages;
        _built = new Node?[pages.Count];
        Gap = Style.Gap;
        Tabs = new Tabs(Looks.Tabs, pages.Select(static page => page.Name)) { IsClosed = IsClosed };
        Tabs.Changed += Show;
        _locks = [.. pages.Select((_, i) => Tabs.PutBefore(i, new IconView(Icon.Lock, 24) { Active = false }))];
        _badges = [.. pages.Select(static page => page.Badge is { } badge ? new BoundBadge(badge) { Pin = WordsEnd } : null)];
        for (int i = 0; i < pages.Count; i++)
            if (_badges[i] is { } badge) Tabs.PinToWords(i, badge);
        if (!inTitle) Add(Tabs);
        Add(_shown);
        // the hub raises this one after each step of the player's progress
        Tabs.Follows([DataChanged.OnFishingChanged], Review);
    }

    public Tabs Tabs { get; }

    /// <summary>Raised when another page shows.</summary>
    public event Action<int>? Changed;

    public int Chosen => Math.Max(0, _chosen);

    public void Show(int index)
    {
        if (_pages[index].ClosedBy?.Invoke() is { } why)
        {
            UI_Controller.Ins.ShowToast(why);
            Tabs.Chosen = Chosen;
            return;
        }
        if (_chosen == index) return;
        if (_chosen >= 0) _built[_chosen]!.Active = false;
        _chosen = index;
        Tabs.Chosen = index;
        var page = _built[index] ??= _shown.Add(new Node { Fills = true, Content = [_pages[index].Build()] });
        page.Active = true;
        Changed?.Invoke(index);
    }

    /// <summary>Begins anew, with the first page that is open.</summary>
    public void ShowFirst() => Show(Enumerable.Range(0, _pages.Count).FirstOrDefault(page => !IsClosed(page)));

    /// <summary>Begins anew, with the first page on which something waits; else with the first that is open.</summary>
    public void ShowWaiting()
    {
        int waiting = Enumerable.Range(0, _pages.Count).FirstOrDefault(Waits, -1);
        if (waiting >= 0) Show(waiting);
        else ShowFirst();
    }

    bool Waits(int page) =>
        _pages[page].Badge is { } badge && Tabs[page].Active && !IsClosed(page) && GameManager.instance.redDotManager[badge].status;

    /// <summary>Tabs that have opened, closed, come or gone since.</summary>
    public void Review()
    {
        for (int i = 0; i < _pages.Count; i++)
        {
            _locks[i].Active = IsClosed(i);
            if (_badges[i] is { } badge) badge.Active = !IsClosed(i);
            Tabs[i].Active = _pages[i].IsHidden?.Invoke() != true;
        }
    }

    /// <param name="name">That of a tab; others change nothing.</param>
    public void Show(string name)
    {
        int index = IndexOf(name);
        if (index >= 0) Show(index);
    }

    /// <summary>She finds the page that her quest asks for.</summary>
    protected override void OnShown()
    {
        if (LedTo is >= 0 and var led) Show(led);
        else if (_chosen < 0) ShowFirst();
    }

    int LedTo
    {
        get
        {
            if (QuestManager.instance.IsDone) return -1;
            foreach (var step in QuestManager.instance.Present.Way)
                if (IndexOf(step.Place) is >= 0 and var page && !IsClosed(page)) return page;
            return -1;
        }
    }

    int IndexOf(string name)
    {
        for (int i = 0; i < _pages.Count; i++)
            if (_pages[i].Name == name) return i;
        return -1;
    }

    bool IsClosed(int index) => _pages[index].ClosedBy?.Invoke() != null;
}
