using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Skills;

/// <summary>The eight places for skills. While one waits for its place, the open ones glow.</summary>
public sealed class PlaceRow : Row
{
    readonly SkillPlace[] _places;

    public PlaceRow()
    {
        Height = 72;
        Gap = 10;
        Along = Align.Center;
        _places = [.. Enumerable.Range(0, SkillManager.skillInventoryCount).Select(place =>
            new SkillPlace(SkillPlaces.LevelFor(place), () => Click(place)) { Name = $"place{place}" })];
        foreach (var place in _places) Add(place);
    }

    /// <summary>The skill that was chosen and waits for a place; -1 for none.</summary>
    public int Waiting { get; set; } = -1;

    /// <summary>Raised when a place has taken or given a skill.</summary>
    public event Action? Changed;

    protected override void OnFrame()
    {
        if (SkillManager.instance is not { } manager) return;
        for (int i = 0; i < _places.Length; i++)
        {
            var slot = manager.cooltimeSlots[i];
            _places[i].Show(SkillPlaces.IsOpen(i), SkillPlaces.SkillAt(i), slot.cooldown, slot.maxCooldown);
            _places[i].Scale = Waiting >= 0 && SkillPlaces.IsOpen(i) ? 1 + .05f * MathF.Sin((float)Scene.Clock.RealTime * 6) : 1;
        }
    }

    void Click(int place)
    {
        SoundManager.instance.Play("Sounds/SFX/ButtonClick");
        if (!SkillPlaces.IsOpen(place)) TellLock(place);
        else NormalStage.AskFirst(() => Put(place), "New/Skill_Change_Boss", "New/Skill_Change_Con");
    }

    void Put(int place)
    {
        SkillPlaces.Put(place, Waiting);
        Waiting = -1;
        Changed?.Invoke();
    }

    void TellLock(int place) => UI_Controller.Ins.ShowToast(
        place == 0 || !SkillPlaces.HasBegun ? Scene.Terms["New/Skill_Lock"] : Scene.Terms.Format("Skills/LevelOpens", SkillPlaces.LevelFor(place)));
}
