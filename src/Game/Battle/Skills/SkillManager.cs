namespace Tarnwick.Game.Battle.Skills;

/// <summary>The player's equipped skills; there is none outside the main scene.</summary>
public sealed partial class SkillManager : Node
{
    public const int skillCount = 24, skillInventoryCount = 8, skillFateCount = 3, skillPresetCount = 3;

    /// <summary>The eight places of the preset in use, then the three of fate.</summary>
    readonly SkillCooldownContainer[] _places = [.. Enumerable.Range(0, skillInventoryCount + skillFateCount).Select(static _ => new SkillCooldownContainer())];

    public static SkillManager? instance => RunningGame.Current.Find<SkillManager>();

    public IReadOnlyList<SkillCooldownContainer> cooltimeSlots => _places;

    /// <summary>Puts a skill into a place of the preset in use, or empties it with -1.</summary>
    public void SetSkill(int inventoryIndex, int skillIndex) { }

    /// <summary>The same for one of the three places of fate.</summary>
    public void SetSkillFate(int inventoryIndex, int skillIndex) { }

    /// <summary>Asks first where the change would end a special fight.</summary>
    public void SetPreset(int presetIndex) { }

    /// <summary>Sets up every place. A new stage finds all skills ready.</summary>
    public void InitSkillAll(bool isCalledByStageInitializer) { }

    /// <summary>Ends what equipped skills give; whoever sets them up anew calls this first.</summary>
    public void DisposeSkillAll() { }

    public void ResetCooltimeAll() { }

    public void ResetCooltime(int index) { }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
