namespace Tarnwick.Game.UI;

/// <summary>
/// The places of a party on a road, the leader before the others. A party that nobody forms can stand at ease: closer
/// together, without rings and names.
/// </summary>
public sealed class PartyLine : Node
{
    const float SecondsBetween = .08f, MoveSeconds = .25f;

    /// <summary>Where the leader and her supporters stand, from the left, how far below the leader, and how large.</summary>
    static readonly (float X, float Nearer, float Size)[] Spots = [(562, 0, .86f), (334, -8, .66f), (788, -8, .66f), (140, -18, .66f), (974, -18, .66f)];

    /// <summary>At ease: the leader, then whoever supports her, the next one first.</summary>
    static readonly (float X, float Nearer)[] Together = [(514, 0), (392, -18), (296, -40), (200, -18), (102, -40)];

    readonly PartyForming _forming;
    readonly PartyPlace[] _places;
    readonly float _share;
    bool _isAtEase;

    /// <param name="share">How much of their usual room and size the five take.</param>
    public PartyLine(PartyForming forming, float share = 1)
    {
        (_forming, _share) = (forming, share);
        _places = [.. Spots.Select((spot, place) => new PartyPlace(forming, place, spot.Size * share, share).Placed(spot.X * share, spot.Nearer))];
        foreach (var place in _places.Reverse()) Add(place);
        this.RefreshedBy(Write);
    }

    /// <summary>Nobody stands at ease without a leader: there are places to fill.</summary>
    public bool IsAtEase
    {
        get => _isAtEase && _forming.Party.Leader != ModeParty.Nobody;
        set
        {
            if (_isAtEase == value) return;
            _isAtEase = value;
            if (IsLive) Write();
        }
    }

    protected override void OnShown() => _forming.Changed += Write;

    protected override void OnHidden() => _forming.Changed -= Write;

    /// <summary>New ones come one after another.</summary>
    void Write()
    {
        float after = 0;
        foreach (var place in _places)
        {
            place.IsAtEase = IsAtEase;
            if (place.Show(after)) after += SecondsBetween;
        }
        Move();
    }

    void Move()
    {
        int next = 0;
        for (int place = 0; place < _places.Length; place++)
        {
            bool closesUp = IsAtEase && _forming.Party.Places[place].Value != ModeParty.Nobody;
            var (x, nearer) = closesUp ? Together[next++] : (Spots[place].X * _share, Spots[place].Nearer);
            Put(_places[place], x - Spots[place].X * _share, nearer - Spots[place].Nearer);
        }
    }

    static void Put(PartyPlace place, float x, float y)
    {
        if (place.ShiftX == x && place.ShiftY == y) return;
        place.KillTweens();
        place.ShiftTo(x, y, MoveSeconds);
    }
}
