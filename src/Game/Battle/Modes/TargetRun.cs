using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>A collecting run among chests, rocks or dummies, which stand in a row, pay for each hit and refill instead of dying.</summary>
abstract class TargetRun(CsvRow row) : CollectingRun(row)
{
    const float Distance = 2.3f;
    const int Hp = 5, IconsOfRefill = 10;

    public override bool PaysPerHit => true;

    internal override bool EndsInCrowd => true;

    internal override EnemyStrength Strength => new(Hp);

    /// <summary>Commoner leaders reach fewer hits; each of theirs pays more.</summary>
    protected static int HelpOfRank => CharacterInfoManager.instance.Leader.characterRank switch
    {
        CharacterRank.UR => 1,
        CharacterRank.SR => 2,
        _ => 3,
    };

    internal override bool IsElite(bool isLastWave) => true;

    internal override float PlaceOf(int enemy, bool isLastWave) => Distance * enemy;

    internal override void HelpBeginner(Player heroine)
    {
        bool isCommon = CharacterInfoManager.instance.Leader.characterRank is CharacterRank.C or CharacterRank.R;
        if (isCommon && !QuestManager.instance.IsPastGuide) Help(heroine);
    }

    internal override void Refilled(Enemy target) => target.Pop(Goods, IconsOfRefill);

    private protected virtual void Help(Player heroine) => heroine.OnBuffGoodsDungeon();

    /// <summary>What so many hits are worth in goods that enemies drop.</summary>
    protected static long ItemsOf(int hits) =>
        (long)(PlayerStatManager.statData.GetEarnItem() * (Saved.stageClearIndex.Value * 3 + 10)) * hits * HelpOfRank;
}
