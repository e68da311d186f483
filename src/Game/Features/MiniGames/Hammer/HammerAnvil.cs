/*
 * Draws the anvil, the piece on it, the flash of a strike, the pieces in flight and the shelf.
 * HammerWorld calls Play with a new round, Clear when that round begins, and Strike after each
 * strike the round accepts. OnFrame does the rest by the clock: it drops a new piece when the
 * round stops resting, and hands a throw that has run its time to PutAway. A shelf place holds a
 * piece number, or -1 while it is empty.
 */
using Tarnwick.Art.Smithy;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The piece that is worked on, the flash under the hammer, and all that was finished, on its shelf.</summary>
sealed class HammerAnvil : Node
{
    const float FlashSeconds = .24f, DropSeconds = .12f, DropHeight = 90;

    static readonly StillPicture Anvil = new("smithy/anvil", SmithyRoom.AnvilPicture);
    static readonly StillPicture[]
        Flashes = Film("play/flash", SmithySparks.Flash, 1), SmallFlashes = Film("play/flash", SmithySparks.Flash, .5f),
        Puffs = Film("play/puff", SmithySparks.Puff, 1);

    readonly List<HammerThrow> _thrown = [];
    readonly int[] _shelf = new int[SmithyRoom.Places];
    HammerRound? _round;
    float _time, _laid;
    int _made;
    bool _rested, _falls;

    /// <summary>Until she begins, the shelf shows what she has made before.</summary>
    public void Play(HammerRound round)
    {
        _round = round;
        _thrown.Clear();
        // With five pieces, steps of 3 give 0, 3, 1, 4, 2 and then repeat, so neighbours differ.
        for (int i = 0; i < _shelf.Length; i++) _shelf[i] = i * 3 % HammerRound.Pieces;
        _made = 0;
    }

    public void Clear()
    {
        Array.Fill(_shelf, -1);
        Lay();
    }

    public void Prepare()
    {
        HammerPieces.Prepare(Scene.Pictures, Density);
        StillPicture.Prepare([Anvil, .. Flashes, .. SmallFlashes, .. Puffs], Scene.Pictures, Density);
    }

    public void Strike(int piece, HammerStrike strike)
    {
        var to = strike == HammerStrike.Perfect ? SmithyRoom.PlaceOf(_made) : SmithyRoom.Barrel;
        _thrown.Add(new(piece, strike, to, _time));
        // The place is emptied while its piece is still in flight. Once all places are used the
        // count wraps round, and the oldest piece gives way.
        if (strike == HammerStrike.Perfect) _shelf[_made++ % _shelf.Length] = -1;
    }

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        bool rests = _round is { Rests: true };
        // The end of a rest means that the round has chosen the next piece, so that one drops from
        // above; when the round is over nothing follows.
        if (_rested && !rests && !_round!.IsOver) Lay();
        _rested = rests;
        if (_falls && _time - _laid >= DropSeconds) Land();
        // The round rests .6 seconds and a throw lasts .5, so looking at the first one is enough.
        if (_thrown is [var first, ..] && _time - first.Born >= HammerThrow.Seconds) PutAway(first);
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_round is null) return;
        var shelf = Scene.Pictures;
        using var stamps = new Stamps(canvas);
        for (int i = 0; i < _shelf.Length; i++)
            if (_shelf[i] >= 0) stamps.Put(HammerPieces.Small[_shelf[i]].On(shelf, Density), SmithyRoom.PlaceOf(i).X, SmithyRoom.PlaceOf(i).Y);
        // The newest throw also times the flash, which works because .24 seconds is less than a
        // throw stays in the list.
        if (_thrown is [.., var last]) DrawFlash(stamps, shelf, last.Strike, _time - last.Born);
        stamps.Put(Anvil.On(shelf, Density), SmithyRoom.Anvil.X, SmithyRoom.Anvil.Y);
        if (!_round.Rests && !_round.IsOver)
        {
            // It falls evenly: 90 above the anvil at first, 45 after .06 seconds, 0 from .12 on.
            float above = DropHeight * Math.Max(0, 1 - (_time - _laid) / DropSeconds);
            var piece = HammerPieces.Hot[_round.Piece].On(shelf, Density);
            stamps.Put(piece, SmithyRoom.Anvil.X, SmithyRoom.Anvil.Y - SmithyPieces.Lift(_round.Piece) - above);
        }
        foreach (var thrown in _thrown) thrown.Draw(stamps, shelf, _time);
    }

    void Lay() => (_laid, _falls) = (_time, true);

    void Land()
    {
        _falls = false;
        SoundManager.instance.PlayAside("Sounds/SFX/Mini_Iron");
    }

    void DrawFlash(in Stamps stamps, PictureShelf shelf, HammerStrike strike, float age)
    {
        if (age >= FlashSeconds) return;
        var film = strike switch { HammerStrike.Perfect => Flashes, HammerStrike.Good => SmallFlashes, _ => Puffs };
        // The return above keeps the index below Frames; at .12 seconds it is half of Frames.
        var picture = film[(int)(age / FlashSeconds * SmithySparks.Frames)];
        stamps.Put(picture.On(shelf, Density), SmithyRoom.Anvil.X + 24, SmithyRoom.Anvil.Y - 20, picture.Size);
    }

    void PutAway(HammerThrow thrown)
    {
        _thrown.RemoveAt(0);
        // Strike has already raised _made, so this piece's place is one back. That holds only if
        // no other perfect strike came in between.
        if (thrown.Strike == HammerStrike.Perfect) _shelf[(_made - 1) % _shelf.Length] = thrown.Piece;
    }

    static StillPicture[] Film(string name, Func<int, Picture> make, float size) =>
        [.. Enumerable.Range(0, SmithySparks.Frames).Select(frame => new StillPicture($"smithy/{name}/{frame}", make(frame), size))];
}
