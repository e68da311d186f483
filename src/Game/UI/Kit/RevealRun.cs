namespace Tarnwick.Game.UI;

/// <summary>
/// Reveals what has been drawn: cards fall one after another, and those that lie face down are turned. A click while they fall
/// lays the rest at once. Everything is known from the start, so that nothing is lost whenever it ends.
/// </summary>
public sealed class RevealRun : Node
{
    const float BetweenTurns = .05f, AfterTheLast = .3f;

    readonly Node _stage = new() { Fills = true }, _foot;
    readonly LargePictures _large = new() { Fills = true };
    readonly Queue<RevealPlace> _toTurn = [];
    readonly Pad _room;
    RevealTable? _table;
    Moment? _dealing;
    RevealPlace? _awaited;
    float _wait;
    bool _isFaceUp;

    /// <param name="foot">Buttons and switches; they can be pressed while cards fall.</param>
    /// <param name="room">What the cards leave free at the edges.</param>
    public RevealRun(Node foot, Pad room)
    {
        (_foot, _room) = (foot, room);
        Fills = true;
        Add(_stage);
        Add(foot);
        Add(_large);
    }

    /// <summary>All cards lie there.</summary>
    public event Action? Laid;

    /// <summary>A card is open, and its large picture has gone.</summary>
    public event Action<int>? Opened;

    public bool IsLaid { get; private set; }

    /// <summary>False for cards that have to be watched: a click while they fall does nothing.</summary>
    public bool CanBeHurried { get; init; } = true;

    /// <summary>Some cards lie face down and nobody has asked for them.</summary>
    public bool HidesSome => Array.Exists(Places, static place => !place.IsTurned);

    /// <param name="aspect">A card's width for its height.</param>
    public void Deal(IReadOnlyList<RevealCard> cards, bool isFaceUp, float aspect) => Deal(cards, isFaceUp, new RevealTable(aspect) { Fills = true });

    /// <param name="table">Lays the cards.</param>
    internal void Deal(IReadOnlyList<RevealCard> cards, bool isFaceUp, RevealTable table)
    {
        Clear();
        _isFaceUp = isFaceUp;
        _table = table;
        _table.Lay(cards.Select(card => new RevealPlace(card, isFaceUp)));
        _dealing = new Moment(static () => { }) { CanBeHurried = CanBeHurried, Content = [new Node { Fills = true, Pad = _room, Content = [_table] }] };
        float at = 0;
        foreach (var place in Places)
        {
            Fall(place, at);
            at += Math.Max(place.Card.Pause, (float)GameClock.StepSeconds);
        }
        _dealing.Play(at + table.Falls, AfterTheLast, static _ => { });
        _stage.Add(_dealing);
    }

    /// <summary>Turns all that still lie face down, one after another.</summary>
    public void TurnAll()
    {
        foreach (var place in Places)
            if (!place.IsTurned && !_toTurn.Contains(place)) _toTurn.Enqueue(place);
    }

    /// <summary>Closes the large picture that shows; false where there is none.</summary>
    public bool MoveOn() => _large.MoveOn();

    public void Clear()
    {
        _toTurn.Clear();
        (_dealing, _table, _awaited, IsLaid) = (null, null, null, false);
        _large.Clear();
        _stage.DestroyKids();
        ShowTable(true);
    }

    RevealPlace[] Places => _table?.Places ?? [];

    protected override void OnHidden() => Clear();

    protected override void OnFrame()
    {
        if (_dealing is null) return;
        // pictures are painted ahead for the places that they will have
        Scene.Settle();
        ShowTable(!_large.IsShowing);
        _dealing.Rests = _large.IsBusy || _isFaceUp && Places.FirstOrDefault(static place => place.Alpha == 0) is { IsPainted: false };
        if (_large.IsBusy) return;
        var untold = Places.Where(static place => !place.IsOpen || !place.IsTold).Select(static place => place.Card.Large);
        _large.PrepareFirst(untold.OfType<LargePicture>().Where(picture => !_large.HasMet(picture)));
        if (!IsLaid && _dealing.IsOver) Lie();
        _wait -= Scene.Clock.RealDelta;
        if (IsLaid && _awaited is null && _wait <= 0 && _toTurn.TryDequeue(out var place)) TurnNext(place);
    }

    /// <summary>What a large picture hides isn't drawn, and no key presses its buttons.</summary>
    void ShowTable(bool isSeen)
    {
        _stage.Alpha = isSeen ? 1 : 0;
        _foot.Active = isSeen;
    }

    void Fall(RevealPlace place, float at)
    {
        place.Shone += Open;
        var table = _table!;
        _dealing!.Play(at, table.Falls, t => table.Fall(place, t));
        _dealing.Once(at + table.Falls, () =>
        {
            if (_isFaceUp) Open(place);
            else Sound(place);
        });
    }

    /// <summary>Whoever has hurried misses the lights of the rest, but no large picture.</summary>
    void Lie()
    {
        IsLaid = true;
        Laid?.Invoke();
        if (!_isFaceUp) return;
        foreach (var place in Places) Tell(place);
    }

    void TurnNext(RevealPlace place)
    {
        _wait = BetweenTurns;
        if (place.Card.Large is { } large && !_large.HasMet(large)) _awaited = place;
        place.Turn();
    }

    void Open(RevealPlace place)
    {
        Sound(place);
        _table!.Flash(place);
        Tell(place);
    }

    void Tell(RevealPlace place)
    {
        if (place.IsTold) return;
        place.IsTold = true;
        if (place.Card.Large is { } large && !_large.HasMet(large)) _large.Show(large, End);
        else End();

        void End()
        {
            if (_awaited == place) _awaited = null;
            Opened?.Invoke(Array.IndexOf(Places, place));
        }
    }

    static void Sound(RevealPlace place) => SoundManager.instance.Play(place.Card.Light.Sound, useRewind: true);
}
