namespace Tarnwick.Game.UI;

/// <summary>Shows large pictures one after another, each as soon as it is painted.</summary>
sealed class LargePictures : Node
{
    /// <summary>So many are painted before somebody asks for them; more would only take memory.</summary>
    const int Ahead = 2;

    readonly Queue<LargePicture> _waiting = [];
    readonly HashSet<LargePicture> _met = [];
    LargePicture? _shown;

    /// <summary>One shows or is about to.</summary>
    public bool IsBusy => _shown != null || _waiting.Count > 0;

    public bool IsShowing => _shown != null;

    public bool HasMet(LargePicture picture) => _met.Contains(picture);

    public void Prepare(LargePicture picture)
    {
        if (!picture.IsDestroyed && picture.Parent is null) Add(picture);
    }

    /// <param name="coming">Those whose cards aren't open yet, in their order.</param>
    public void PrepareFirst(IEnumerable<LargePicture> coming)
    {
        foreach (var picture in coming)
        {
            if (Kids.Count >= Ahead) return;
            Prepare(picture);
        }
    }

    public void Show(LargePicture picture, Action over)
    {
        _met.Add(picture);
        _waiting.Enqueue(picture);
        Prepare(picture);
        picture.Over += () =>
        {
            _shown = null;
            over();
        };
    }

    /// <summary>Closes the one that shows; false where there is none.</summary>
    public bool MoveOn()
    {
        if (_shown is null) return false;
        _shown.Close();
        return true;
    }

    public void Clear()
    {
        _shown = null;
        _waiting.Clear();
        _met.Clear();
        DestroyKids();
    }

    protected override void OnFrame()
    {
        foreach (var kid in Kids) _ = ((LargePicture)kid).IsPainted;
        if (_shown != null || !_waiting.TryPeek(out var next) || !next.IsPainted) return;
        _shown = _waiting.Dequeue();
        _shown.BringToFront();
        _shown.Begin();
    }
}
