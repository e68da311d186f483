namespace Tarnwick.Engine;

/// <summary>Who is to be written anew at the end of this step.</summary>
sealed class RefreshList
{
    readonly List<Refresher> _asked = [];
    readonly HashSet<Refresher> _done = [];

    public void Add(Refresher refresher) => _asked.Add(refresher);

    /// <summary>Who appears meanwhile gets its turn; who has had one and is asked again waits for the next step.</summary>
    public void Run(Scene scene)
    {
        int waiting = 0;
        for (int i = 0; i < _asked.Count; i++)
        {
            var refresher = _asked[i];
            if (_done.Add(refresher)) scene.Guard(static refresher => refresher.Run(), refresher);
            else _asked[waiting++] = refresher;
        }
        _asked.RemoveRange(waiting, _asked.Count - waiting);
        _done.Clear();
    }
}
