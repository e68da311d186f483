namespace Tarnwick.Engine;

/// <summary>The one thread that writes a preference file. What the disk refuses waits for the next save.</summary>
sealed class PreferenceWriter : IDisposable
{
    readonly object _gate = new();
    readonly PreferenceFile _file;
    readonly Thread _thread;
    Dictionary<string, StoredValue?> _waiting = [], _writing = [];
    readonly Queue<StorageProblem> _problems = [];
    long _asked, _done;
    bool _failing, _closing;

    public PreferenceWriter(string path)
    {
        _file = new(path, Tell);
        _thread = new(Run) { IsBackground = true, Name = "preferences" };
    }

    /// <summary>Reads the file once, before the first write.</summary>
    public Dictionary<string, StoredValue> ReadAll()
    {
        var all = new Dictionary<string, StoredValue>(_file.Open());
        _failing = _problems.Contains(StorageProblem.NotSaved);
        _thread.Start();
        return all;
    }

    public void Take(Dictionary<string, StoredValue?> changes)
    {
        lock (_gate)
        {
            foreach (var (key, value) in changes) _waiting[key] = value;
            if (_waiting.Count == 0) return;
            _asked++;
            Monitor.PulseAll(_gate);
        }
    }

    public bool Finish()
    {
        lock (_gate)
        {
            long mine = _asked;
            while (_done < mine && !_closing) Monitor.Wait(_gate);
            return _waiting.Count == 0;
        }
    }

    public StorageProblem? TakeProblem()
    {
        lock (_gate) return _problems.TryDequeue(out var problem) ? problem : null;
    }

    void Tell(StorageProblem problem)
    {
        lock (_gate) _problems.Enqueue(problem);
    }

    public void Dispose()
    {
        lock (_gate)
        {
            _closing = true;
            Monitor.PulseAll(_gate);
        }
        _thread.Join();
        _file.Dispose();
    }

    void Run()
    {
        while (WaitForWork(out long pass))
        {
            bool written = TryWrite();
            lock (_gate)
            {
                if (!written)
                    foreach (var (key, value) in _writing) _waiting.TryAdd(key, value);
                if (!written && !_failing) _problems.Enqueue(StorageProblem.NotSaved);
                _failing = !written;
                _writing.Clear();
                _done = pass;
                Monitor.PulseAll(_gate);
            }
        }
    }

    bool WaitForWork(out long pass)
    {
        lock (_gate)
        {
            while (_asked == _done && !_closing) Monitor.Wait(_gate);
            pass = _asked;
            if (_asked == _done) return false;
            (_waiting, _writing) = (_writing, _waiting);
            return true;
        }
    }

    bool TryWrite()
    {
        try
        {
            _file.Write(_writing);
            return true;
        }
        catch (Exception refused) when (PreferenceFile.IsRefusal(refused))
        {
            return false;
        }
    }
}
