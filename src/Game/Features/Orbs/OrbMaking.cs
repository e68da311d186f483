using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>
/// The orb that is being made. Ten tries raise its two sides, and its quality is what both have reached. Each step is
/// saved, so that it can be left and taken up again at any time.
/// </summary>
public sealed class OrbMaking
{
    public const int Tries = 10, PriceOfTry = 20, PriceOfDoubling = 15;

    const int NoSlot = -1, Doubled = 1, WasDoubled = 2;

    /// <summary>Nothing came of all tries. Only while she stays with it can it still get another one.</summary>
    bool _isInVain;

    public static OrbMaking Ins => RunningGame.Current.Get<OrbMaking>();

    public OrbSide Sun { get; } = new(Player.orbUpA, Player.orbASeedValue, Player.orbASeedCount);
    public OrbSide Moon { get; } = new(Player.orbUpB, Player.orbBSeedValue, Player.orbBSeedCount);

    public int Quality => Sun.Steps.Value + Moon.Steps.Value;
    public int TriesLeft => Player.orbUpCnt.Value;
    public bool IsUnderWay => TriesLeft > 0 || Quality > 0 || _isInVain;

    /// <summary>No orb could be better than those that are there.</summary>
    public static bool IsDone => OrbSlot.All.All(static slot => slot.IsPerfect);

    /// <summary>Where the orb shall go; nothing until that is chosen.</summary>
    public OrbSlot? Slot => IsUnderWay ? OrbSlot.All.ElementAtOrDefault(Player.orbSel.Value) : null;

    public bool HasMoreTries => Player.orbAddCnt.Value != 0;
    public bool IsDoubled => Player.orbAddPer.Value == Doubled;

    /// <summary>Doubling is offered once an orb, where it makes a difference.</summary>
    public bool CanDouble => Slot is { } slot && TriesLeft > 0 && Player.orbAddPer.Value == 0
        && Sides.Any(side => !side.IsFull && slot.ChanceAt(side.Steps.Value) < 1);

    /// <summary>One more try is offered once an orb, when there is none left.</summary>
    public bool CanAddTry => Slot != null && TriesLeft == 0 && !HasMoreTries && Quality < OrbSlot.BestQuality;

    public bool CanBePlaced => Slot is { } slot && Quality > slot.Quality.Value;

    /// <summary>What to follow to keep up with it, and with the slots.</summary>
    public Watched[] Changes =>
    [
        .. Player.orbSlot.Select(static quality => quality.Changes),
        Player.orbSel, Player.orbUpCnt, Player.orbUpA, Player.orbUpB, Player.orbAddCnt, Player.orbAddPer,
    ];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    OrbSide[] Sides => [Sun, Moon];

    /// <summary>Turns a stone into a new orb.</summary>
    public bool Begin() => !IsUnderWay && !IsDone && Pay(GoodsType.OrbStone, 1, static () =>
    {
        Player.orbReCnt.Value++;
        Player.orbUpCnt.Value = Tries;
        Player.orbSel.Value = NoSlot;
        Player.orbAddCnt.Value = Player.orbAddPer.Value = 0;
    });

    public bool Choose(OrbSlot slot)
    {
        if (!IsUnderWay || Slot != null || !slot.IsOpen || slot.IsPerfect) return false;
        Player.orbSel.Value = slot.Number;
        return true;
    }

    public float ChanceOf(OrbSide side) => ChanceAt(side.Steps.Value);

    /// <summary>That of the next try, if it were made at this step.</summary>
    public float ChanceAt(int step)
    {
        float chance = Slot?.ChanceAt(step) ?? 0;
        return IsDoubled ? Math.Min(chance * 2, 1) : chance;
    }

    public bool CanTry(OrbSide side) => Slot != null && TriesLeft > 0 && !side.IsFull;

    /// <summary>Tells whether the side has come a step further.</summary>
    public bool Try(OrbSide side)
    {
        if (!CanTry(side)) return false;
        bool succeeds = false;
        DB_Pref.SaveTogether(() =>
        {
            float chance = ChanceOf(side), drawn = side.Draw();
            // both move on, so that the way she takes changes no luck
            (side == Sun ? Moon : Sun).Draw();
            succeeds = chance >= 1 || drawn < chance;
            Player.orbUpCnt.Value--;
            if (succeeds) side.Steps.Value++;
            if (IsDoubled) Player.orbAddPer.Value = WasDoubled;
        });
        _isInVain = TriesLeft == 0 && Quality == 0;
        return succeeds;
    }

    /// <summary>The next try is twice as likely to succeed.</summary>
    public bool Double() => CanDouble && Pay(GoodsType.OrbDust, PriceOfDoubling, static () => Player.orbAddPer.Value = Doubled);

    public bool AddTry()
    {
        if (!CanAddTry || !Pay(GoodsType.OrbDust, PriceOfTry, static () => Player.orbAddCnt.Value = Player.orbUpCnt.Value = 1)) return false;
        _isInVain = false;
        return true;
    }

    /// <summary>The orb takes the place of a worse one.</summary>
    public bool Place()
    {
        if (!CanBePlaced) return false;
        GrowthShop.Ins.Grow(() =>
        {
            Slot!.Quality.Value = Quality;
            End();
        });
        return true;
    }

    /// <summary>Makes a piece of orb of it.</summary>
    public ItemEarnDataContainer? Dismantle()
    {
        if (!IsUnderWay) return null;
        ItemEarnDataContainer? left = null;
        DB_Pref.SaveTogether(() =>
        {
            End();
            left = new GoodsAmount(GoodsType.OrbDust, 1).Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return left;
    }

    /// <summary>She turns to something else. Of an orb whose tries were all in vain, nothing remains.</summary>
    public void Leave() => _isInVain = false;

    /// <summary>What an orb was worth never changes the luck of the next one: each uses up as many draws.</summary>
    void End()
    {
        for (int unused = TriesLeft + (HasMoreTries ? 0 : 1); unused > 0; unused--)
            foreach (var side in Sides) side.Draw();
        foreach (var saved in (ReadOnlySpan<DB_PrefInt>)[Player.orbUpCnt, Player.orbUpA, Player.orbUpB, Player.orbAddCnt, Player.orbAddPer]) saved.Value = 0;
        _isInVain = false;
    }

    static bool Pay(GoodsType goods, int price, Action gain)
    {
        bool isPaid = false;
        DB_Pref.SaveTogether(() =>
        {
            isPaid = GoodsKind.Of(goods).Take(price);
            if (isPaid) gain();
        });
        if (isPaid) GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return isPaid;
    }
}
