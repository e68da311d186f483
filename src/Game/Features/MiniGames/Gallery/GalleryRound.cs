using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// Ten stages, each shorter than the last one and, for a while, with more friends among the bats. Time that is left counts,
/// and so does each friend who is still up.
/// </summary>
public sealed class GalleryRound : MiniGameRound
{
    public const int Targets = 10, Lives = 3;

    /// <summary>Here a way is as long as in the fight.</summary>
    public const float Unit = 88.6f;

    /// <summary>For each who is still up when a stage is won.</summary>
    public const int ForAFriend = 100;

    const int ForASecond = 10, Columns = 5;
    const float BannerSeconds = 1.2f, ReadySeconds = 1;

    /// <summary>Where the middles of the targets stay.</summary>
    public static readonly SKRect Field = new(500, 236, 1744, 640);

    static readonly Stage[] Stages = GameTable.Open("shooting-gallery-stages.csv").Read(static row => new Stage(row.Int("seconds"), row.Int("friends"), row.Int("points")));

    readonly GalleryTarget[] _targets = [.. Enumerable.Range(0, Targets).Select(static _ => new GalleryTarget())];
    readonly Func<int> _times;
    readonly Random _dice;
    float _played;
    bool _isSetUp;

    readonly record struct Stage(int Seconds, int Friends, int Points);

    /// <param name="times">What a hit counts, asked at the beginning of each stage: more after the day's coins.</param>
    public GalleryRound(Func<int> times, Random dice) => (_times, _dice) = (times, dice);

    /// <summary>What was hit, before it is gone.</summary>
    public event Action<GalleryTarget>? Hit;

    public event Action? Cleared;

    public static int StageCount => Stages.Length;

    public IReadOnlyList<GalleryTarget> All => _targets;

    /// <summary>From 0; after the last one it is the number of all.</summary>
    public int StageNumber { get; private set; }

    public int LivesLeft { get; private set; } = Lives;
    public int ForHits { get; private set; }
    public int ForFriends { get; private set; }
    public int ForTime { get; private set; }

    /// <summary>What the stage that was cleared last has paid beside its hits.</summary>
    public (int Friends, int Time) LastBonus { get; private set; }

    public int BatsLeft => _targets.Count(static target => target is { IsUp: true, IsFriend: false });
    public int FriendsLeft => _targets.Count(static target => target is { IsUp: true, IsFriend: true });

    public override int Score => ForHits + ForFriends + ForTime;
    public override float SecondsLeft => Math.Max(0, Present.Seconds - _played);
    public override float TimeShare => SecondsLeft / Present.Seconds;

    Stage Present => Stages[Math.Min(StageNumber, Stages.Length - 1)];

    /// <summary>Bats fly in front of balloons, so that a shot at both hits the bat. A miss costs nothing.</summary>
    /// <returns>Who was hit.</returns>
    public GalleryTarget? Shoot(SKPoint at)
    {
        if (IsOver || Waits) return null;
        var target = _targets.Where(target => target.CanBeHit && SKPoint.Distance(target.At, at) <= GalleryTarget.Radius)
            .OrderBy(static target => target.IsFriend).ThenBy(target => SKPoint.Distance(target.At, at)).FirstOrDefault();
        if (target is null) return null;
        ForHits += target.Points;
        if (target.IsFriend) LivesLeft--;
        target.Fall();
        Hit?.Invoke(target);
        return target;
    }

    protected override void Play()
    {
        if (StageNumber == Stages.Length) End();
        else if (!_isSetUp) SetUp();
        else if (BatsLeft == 0) Clear();
        else if (_played >= Present.Seconds || LivesLeft == 0) End();
        else
        {
            _played += Step;
            foreach (var target in _targets) target.Advance(_dice);
        }
    }

    void SetUp()
    {
        _isSetUp = true;
        int times = _times(), bats = Targets - Present.Friends, points = Present.Points * times;
        int[] places = [.. Enumerable.Range(0, Targets)];
        _dice.Shuffle(places);
        for (int i = 0; i < Targets; i++)
        {
            bool isFriend = i >= bats;
            _targets[i].Rise(PlaceOf(places[i]), isFriend, isFriend ? 0 : points);
        }
    }

    /// <summary>They come spread over the field.</summary>
    SKPoint PlaceOf(int place)
    {
        float across = (place % Columns + Aside()) / Columns, down = (place / Columns + Aside()) / (Targets / Columns);
        return new(Field.Left + Field.Width * across, Field.Top + Field.Height * down);
    }

    float Aside() => .2f + .6f * _dice.NextSingle();

    void Clear()
    {
        LastBonus = (FriendsLeft * ForAFriend, (int)(SecondsLeft * ForASecond));
        ForFriends += LastBonus.Friends;
        ForTime += LastBonus.Time;
        StageNumber++;
        _played = 0;
        _isSetUp = false;
        Cleared?.Invoke();
        foreach (var target in _targets) target.Vanish();
        CallOut(("", BannerSeconds));
        if (StageNumber < Stages.Length) CallOut(("MiniGame/Ready", ReadySeconds), (Go, ReadySeconds));
    }
}
