using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>
/// The player's equipped skills: eight places that belong to a preset and three that fate has opened. There is none
/// outside the main scene.
/// </summary>
public sealed partial class SkillManager : Node
{
    public const int skillCount = 24, skillInventoryCount = 8, skillFateCount = 3;

    const int Empty = -1;

    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;
    readonly SkillCooldownContainer[] _places = [.. Enumerable.Range(0, skillInventoryCount + skillFateCount).Select(static _ => new SkillCooldownContainer())];

    // a skill can work for the preset and for fate at once, each with a state of its own
    readonly SkillCastable[] _equipped = [.. EquipableSkill.All.Select(SkillCastable.Of)], _fated = [.. EquipableSkill.All.Select(SkillCastable.Of)];
    readonly TimedSkill[] _timed;

    public SkillManager() => _timed = [.. _equipped.Concat(_fated).OfType<TimedSkill>()];

    public static SkillManager? instance => RunningGame.Current.Find<SkillManager>();

    /// <summary>The eight places of the preset in use, then the three of fate.</summary>
    public IReadOnlyList<SkillCooldownContainer> cooltimeSlots => _places;

    /// <summary>Puts a skill into a place of the preset in use, or empties it with -1.</summary>
    public void SetSkill(int inventoryIndex, int skillIndex) => Exchange(inventoryIndex, skillIndex);

    /// <summary>The same for one of the three places of fate.</summary>
    public void SetSkillFate(int inventoryIndex, int skillIndex) => Exchange(skillInventoryCount + inventoryIndex, skillIndex);

    /// <summary>Sets up every place. A new stage finds all skills ready; otherwise they cool down first.</summary>
    public void InitSkillAll(bool isCalledByStageInitializer)
    {
        foreach (var place in _places) Clear(place);
        for (int place = 0; place < _places.Length; place++) SetUp(place, isCalledByStageInitializer);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
    }

    /// <summary>Ends what equipped skills give.</summary>
    public void DisposeSkillAll()
    {
        foreach (var place in _places) Clear(place);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
    }

    protected override void OnWake()
    {
        RunningGame.Current.Put(this);
        GlobalEventModule.AddEvent(InGameEvent.OnPlayerAttackBefore, CheckAndCastSkills);
        GlobalEventModule.AddEvent(InGameEvent.OnEnemyKilled, OnEnemyKilled);
    }

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    void Exchange(int place, int skill)
    {
        Clear(_places[place]);
        Saved(place).Value = skill;
        SetUp(place, isReady: false);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillDataChanged);
    }

    void SetUp(int place, bool isReady)
    {
        int number = Saved(place).Value;
        var slot = _places[place];
        slot.Skill = number == Empty ? null : (place < skillInventoryCount ? _equipped : _fated)[number];
        if (slot.Skill is not { } skill) return;
        slot.maxCooldown = skill.Skill.Cooldown;
        slot.cooldown = isReady ? 0 : slot.maxCooldown;
        skill.OnInit();
    }

    static void Clear(SkillCooldownContainer place)
    {
        place.Skill?.OnDispose();
        place.Skill = null;
    }

    DB_PrefInt Saved(int place) => place < skillInventoryCount
        ? _player.skillInventory[_player.skillPresetIndex.Value][place]
        : _player.fateSkill[place - skillInventoryCount];
}
