namespace Tarnwick.Engine;

/// <summary>Writes a node anew at the end of a step, once however often it was asked for, and only while the node shows.</summary>
public sealed class Refresher
{
    readonly Node _node;
    readonly Action _write;
    bool _isAsked;

    internal Refresher(Node node, Action write) => (_node, _write) = (node, write);

    /// <summary>A hidden node needn't be told: it is written anew when it appears.</summary>
    public void Ask()
    {
        if (_isAsked || !_node.IsLive) return;
        _isAsked = true;
        _node.Scene.RefreshLater(this);
    }

    internal void Run()
    {
        _isAsked = false;
        if (_node.IsLive) _write();
    }
}

// What brings a node up to date.
public partial class Node
{
    List<Refresher>? _refreshers;

    /// <summary>Runs at the end of the steps in which this node appears or the result is asked.</summary>
    public Refresher RefreshedBy(Action write)
    {
        var refresher = new Refresher(this, write);
        (_refreshers ??= []).Add(refresher);
        refresher.Ask();
        return refresher;
    }

    void AskRefreshers()
    {
        if (_refreshers is null) return;
        foreach (var refresher in _refreshers) refresher.Ask();
    }
}
