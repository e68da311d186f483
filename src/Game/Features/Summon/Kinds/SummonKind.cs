using Tarnwick.Game.Features.Gear;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>One of the things that can be summoned: what it costs, how often it is offered, its odds and what counts it.</summary>
/// <param name="name">A term.</param>
/// <param name="window">Where it is revealed.</param>
/// <param name="ticket">Pays for one draw.</param>
public abstract class SummonKind(string name, GameScenePopupIndex window, GoodsType ticket)
{
    /// <summary>From so many draws at once on, one card stands for all copies of a thing.</summary>
    public const int ManyDraws = 300;

    const int DiamondsADraw = 100, LargeDraw = 30, MileageForMany = 3000;

    public static SummonKind Heroines { get; } = new HeroineSummon();

    public static PickUp PickUp1 { get; } = new(0);
    public static PickUp PickUp2 { get; } = new(1);
    public static PickUp EventPickUp { get; } = new EventPickUp();
    public static ChosenPickUp ChosenPickUp { get; } = new();

    /// <summary>The three that the server names, and the one that the player chooses.</summary>
    public static IReadOnlyList<PickUp> PickUps { get; } = [PickUp1, PickUp2, EventPickUp, ChosenPickUp];

    public static SummonKind Weapons { get; } = new HandGearSummon(HandGear.Weapons, HandGearCounts.OfWeapons);
    public static SummonKind Rings { get; } = new HandGearSummon(HandGear.Rings, HandGearCounts.OfRings);
    public static SummonKind ClassWeapons { get; } = new ClassGearSummon(ClassGear.Books);
    public static SummonKind ClassAccessories { get; } = new ClassGearSummon(ClassGear.Pendants);
    public static SummonKind Skills { get; } = new SkillSummon();

    public static IReadOnlyList<SummonKind> All { get; } = [Heroines, .. PickUps, Weapons, Rings, ClassWeapons, ClassAccessories, Skills];

    public string Name => name;
    public GameScenePopupIndex Window => window;
    public GoodsType Ticket => ticket;

    /// <summary>Draws that its page offers now.</summary>
    public virtual IEnumerable<int> PageCounts => AgainCounts.Where(static count => count < ManyDraws);

    /// <summary>Draws that are offered when others have been revealed.</summary>
    public IEnumerable<int> AgainCounts
    {
        get
        {
            yield return 1;
            yield return 10;
            if (DrawsEver >= LargeDraw) yield return LargeDraw;
            if (Player.vipAcc.Value >= MileageForMany) yield return ManyDraws;
        }
    }

    /// <summary>Why it can't be summoned yet, in the player's words.</summary>
    public abstract string? ClosedBy { get; }

    /// <summary>Percents for each rank, a row for each level.</summary>
    public abstract IReadOnlyList<decimal[]> Odds { get; }

    /// <summary>The row that holds now.</summary>
    public virtual int OddsNow => 0;

    /// <summary>Nothing for what never rises.</summary>
    public virtual SummonProgress? Progress => null;

    public virtual SummonRewards? Rewards => null;

    /// <summary>Draws that an ad pays.</summary>
    public virtual AdDraws? AdDraws => null;

    /// <summary>Cloud saves that follow from it tell this reason.</summary>
    internal virtual int SaveReason => CloudSaveReason.Summoned;

    /// <summary>Whom it aims at; a repeated summon ends when that has changed.</summary>
    internal virtual int Target => 0;

    /// <summary>What everybody hears once the player has seen all.</summary>
    internal abstract DataChanged[] Tells { get; }

    private protected abstract int DrawsEver { get; }

    private protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    private protected static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    public abstract string PictureOf(int index);

    public abstract string NameOf(int index);

    public abstract int RankOf(int index);

    /// <summary>Tickets if they are enough for all, else diamonds.</summary>
    public GoodsAmount PriceOf(int count) => new GoodsAmount(ticket, count) is { IsOwned: true } tickets ? tickets : new(GoodsType.Diamond, count * DiamondsADraw);

    /// <summary>Draws, in the order in which luck wants it, and writes everything down.</summary>
    internal SummonBatch Draw(int count, bool byDiamonds)
    {
        int[] drawn = Roll(count);
        var isNew = drawn.Distinct().Where(index => !IsOwned(index)).ToHashSet();
        var things = drawn.CountBy(static index => index);
        Record(count, byDiamonds, things);
        return new(this, count, byDiamonds, [.. count < ManyDraws
            ? drawn.Select(index => new SummonCard(index, RankOf(index), isNew.Remove(index), 1))
            : InOrder(things).Select(thing => new SummonCard(thing.Key, RankOf(thing.Key), isNew.Contains(thing.Key), thing.Value))]);
    }

    /// <summary>What follows when its window has closed.</summary>
    internal virtual void Leave()
    {
    }

    private protected abstract int[] Roll(int count);

    private protected abstract bool IsOwned(int index);

    private protected abstract void Record(int count, bool byDiamonds, IEnumerable<KeyValuePair<int, int>> things);

    /// <summary>In which order many draws are shown.</summary>
    private protected virtual IEnumerable<KeyValuePair<int, int>> InOrder(IEnumerable<KeyValuePair<int, int>> things) => things;

    /// <summary>Some goals stop counting.</summary>
    private protected static void CountUpTo(DB_PrefInt counter, int more, int most)
    {
        if (counter.Value < most) counter.Value = Math.Min(most, counter.Value + more);
    }
}
