namespace Tarnwick.Game.Features.Summon;

/// <summary>Draws that were paid together. They are the player's already; what is left is to show them.</summary>
public sealed class SummonBatch(SummonKind kind, int count, bool byDiamonds, IReadOnlyList<SummonCard> cards)
{
    readonly bool[] _isOpen = new bool[cards.Count];
    readonly int _target = kind.Target;
    int _closed = cards.Count;

    public SummonKind Kind => kind;
    public int Count => count;
    public IReadOnlyList<SummonCard> Cards => cards;

    public bool IsByDiamonds => byDiamonds;

    /// <summary>All cards are open.</summary>
    public bool IsOver => _closed == 0;

    /// <summary>Another one can follow by itself: it aims at the same heroine and is paid in the same way.</summary>
    internal bool CanRepeat => kind.Target == _target && kind.ClosedBy is null
        && kind.PriceOf(count) is { IsOwned: true } price && (byDiamonds || price.Kind == kind.Ticket);

    /// <summary>Somebody new, or of the highest rank, fills the screen, once.</summary>
    public bool HasLargePicture(int card)
    {
        var (index, rank, isNew, _) = cards[card];
        return kind is HeroineSummon && rank >= ZtGameSetting.Ins.i_character_illust_effect
            && (isNew || rank == (int)CharacterRank.UR && !cards.Take(card).Any(before => before.Index == index));
    }

    /// <summary>A card counts once, however it was opened.</summary>
    internal bool Open(int card)
    {
        if (_isOpen[card]) return false;
        _closed--;
        return _isOpen[card] = true;
    }

    internal void OpenAll()
    {
        Array.Fill(_isOpen, true);
        _closed = 0;
    }
}
