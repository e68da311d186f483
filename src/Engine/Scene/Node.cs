namespace Tarnwick.Engine;

/// <summary>
/// One thing on the canvas. Woken once, when first active in the tree; started before its first frame; frames
/// only while it is active. See <see cref="Scene"/> for the order of a step.
/// </summary>
public partial class Node
{
    readonly List<Node> _kids = [];
    readonly NodeTraits _traits;
    Scene? _scene;
    bool _woken, _started;

    public Node() => _traits = NodeTraits.Of(GetType());

    public string Name { get; set; } = "";
    public Node? Parent { get; private set; }

    /// <summary>In drawing order, the last one on top.</summary>
    public IReadOnlyList<Node> Kids => _kids;

    /// <summary>For layouts that read as a list; a null is left out, so that a part can be optional.</summary>
    public IEnumerable<Node?> Content
    {
        init
        {
            foreach (var kid in value)
                if (kid != null) Add(kid);
        }
    }

    public Scene Scene => _scene ?? throw new InvalidOperationException($"{GetType().Name} is not in a scene.");
    public bool IsInScene => _scene != null;

    /// <summary>Its own wish; it is live when all above it are active too.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Parent?.Relayout();
            Parent?.Repaint();
            RefreshLife();
        }
    } = true;

    public bool IsLive { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>Among siblings the higher order is drawn later; equal ones as they were added.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            Parent?.Sort();
        }
    }

    public T Add<T>(T kid) where T : Node
    {
        if (kid.Parent == this) return kid;
        if (kid.IsDestroyed) throw new InvalidOperationException($"{kid.GetType().Name} '{kid.Name}' has been destroyed; it can't be added again.");
        kid.Detach();
        kid.Parent = this;
        int at = _kids.Count;
        while (at > 0 && _kids[at - 1].Order > kid.Order) at--;
        _kids.Insert(at, kid);
        kid.Join(_scene);
        Relayout();
        Repaint();
        kid.RefreshLife();
        return kid;
    }

    /// <summary>Takes the node out of the tree; it can be added again.</summary>
    public void Detach()
    {
        if (Parent is not { } parent) return;
        parent._kids.Remove(this);
        Parent = null;
        parent.Relayout();
        parent.Repaint();
        RefreshLife();
        Join(null);
    }

    public void Destroy()
    {
        if (IsDestroyed) return;
        Detach();
        End();
    }

    public void DestroyKids()
    {
        while (_kids.Count > 0) _kids[^1].Destroy();
    }

    /// <summary>Destroys what it held; a null is left out.</summary>
    public void Refill(params IEnumerable<Node?> kids)
    {
        DestroyKids();
        foreach (var kid in kids)
            if (kid != null) Add(kid);
    }

    public void BringToFront()
    {
        if (Parent is not { } parent) return;
        parent._kids.Remove(this);
        parent._kids.Add(this);
        parent.Sort();
        parent.Relayout();
        parent.Repaint();
    }

    /// <summary>Runs work spread over time; it ends when this node is hidden.</summary>
    public TimedTask Run(IEnumerator<Wait> steps) => Scene.Tasks.Run(steps, this);

    public IEnumerable<Node> Everything()
    {
        yield return this;
        foreach (var kid in _kids)
            foreach (var node in kid.Everything())
                yield return node;
    }

    /// <summary>The first node of this type, and name if one is given, below this one.</summary>
    public T Find<T>(string? name = null) where T : Node =>
        Everything().OfType<T>().FirstOrDefault(node => name is null || node.Name == name)
        ?? throw new InvalidOperationException($"No {typeof(T).Name} '{name}' in {GetType().Name}.");

    protected virtual void OnWake() { }
    protected virtual void OnStart() { }
    protected virtual void OnShown() { }
    protected virtual void OnHidden() { }
    protected virtual void OnDestroyed() { }

    protected internal virtual void OnFrame() { }
    protected internal virtual void OnFixedStep() { }
    protected internal virtual void OnLateFrame() { }

    void Sort()
    {
        bool moved = false;
        // insertion sort: stable, and the list is nearly sorted
        for (int i = 1; i < _kids.Count; i++)
            for (int j = i; j > 0 && _kids[j - 1].Order > _kids[j].Order; j--)
            {
                (_kids[j - 1], _kids[j]) = (_kids[j], _kids[j - 1]);
                moved = true;
            }
        if (!moved) return;
        Relayout();
        Repaint();
    }

    internal void Join(Scene? scene)
    {
        if (_scene == scene) return;
        _scene = scene;
        foreach (var kid in _kids) kid.Join(scene);
    }

    internal void RefreshLife()
    {
        bool live = Active && !IsDestroyed && _scene != null && (Parent?.IsLive ?? _scene.Root == this);
        if (live == IsLive) return;
        IsLive = live;
        if (live) Appear();
        else Disappear();
    }

    void Appear()
    {
        if (!_woken)
        {
            _woken = true;
            OnWake();
        }
        if (!IsLive) return;
        OnShown();
        if (!IsLive) return;
        _scene!.Enter(this, _traits, _started);
        AskRefreshers();
        ScheduleLayout();
        // who appears may add, take out or sort its siblings
        foreach (var kid in _kids.ToArray()) kid.RefreshLife();
    }

    void Disappear()
    {
        _scene!.Leave(this, _traits);
        foreach (var kid in _kids.ToArray().Reverse()) kid.RefreshLife();
        OnHidden();
    }

    internal void StartOnce()
    {
        if (_started || !IsLive) return;
        _started = true;
        OnStart();
    }

    void End()
    {
        IsDestroyed = true;
        DropPicture();
        OnDestroyed();
        DestroyKids();
    }
}
