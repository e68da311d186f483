using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The player names the heroine herself.</summary>
public sealed class ChosenPickUp : PickUp
{
    internal ChosenPickUp() : base(3)
    {
    }

    public override bool Runs => Served >= FirstChosen;

    public override int Heroine => Runs && Player.selectSummonNum.Value is > 0 and var chosen ? chosen : Nobody;

    /// <summary>Whom she can choose from.</summary>
    public static IEnumerable<int> Candidates => SummonPool.Released.Where(IsHighest);

    protected override int Place => 1;

    public bool Choose(int heroine)
    {
        if (!Runs || !Candidates.Contains(heroine)) return false;
        Player.selectSummonNum.Value = heroine;
        GlobalEventModule.EmitEvent(DataChanged.OnSummonRewardChanged);
        return true;
    }

    protected override int Other(DrawRow own, DrawRow common) => URDraw.Of("any").Next(own);
}
