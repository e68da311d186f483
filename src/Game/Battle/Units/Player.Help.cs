using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// Help for those who are new to a kind of stage. It lasts until the next stage.
public sealed partial class Player
{
    readonly List<(BuffTypes Kind, int Id)> _help = [];
    int _rangeHelp = -1;

    /// <summary>The effect that shows the help on her; null without any.</summary>
    public string? helpEffect { get; private set; }

    public void OnBuffNormalBoss() => Help("Prefabs/SkillEffect/Char_buff_skill_00", (BuffTypes.MoveSpeed, 3));
    public void OnBuffSPNormalBoss() => Help("Prefabs/SkillEffect/Char_buff_skill_00", (BuffTypes.SkillDamage, 5));
    public void OnBuffGoodsDungeon() => Help("Prefabs/SkillEffect/Dungeon_Buff_00", (BuffTypes.MoveSpeed, 2));
    public void OnBuffTresDungeonF() => Help("Prefabs/SkillEffect/Dungeon_Buff_00", (BuffTypes.MoveSpeed, 2), (BuffTypes.AttackSpeed, 2));
    public void OnBuffExplore() => Help("Prefabs/SkillEffect/Char_buff_skill_00", (BuffTypes.MoveSpeed, 2), (BuffTypes.AttackSpeed, 2));

    public void OnBuffSoulTower()
    {
        Help("Prefabs/SkillEffect/Char_buff_skill_01", (BuffTypes.MoveSpeed, 5));
        // her range knows adding buffs only
        _rangeHelp = PlayerStatBuffManager.instance.AddBuff_Plus(BuffTypes.AttackRange, 5);
    }

    public void OffBuff()
    {
        var buffs = PlayerStatBuffManager.instance;
        foreach (var (kind, id) in _help) buffs.RemoveBuff(kind, id);
        buffs.RemoveBuff_Plus(BuffTypes.AttackRange, _rangeHelp);
        _help.Clear();
        (_rangeHelp, helpEffect) = (-1, null);
    }

    void Help(string effect, params ReadOnlySpan<(BuffTypes Kind, float Value)> buffs)
    {
        foreach (var (kind, value) in buffs) _help.Add((kind, PlayerStatBuffManager.instance.AddBuff(kind, value)));
        helpEffect = effect;
    }
}
