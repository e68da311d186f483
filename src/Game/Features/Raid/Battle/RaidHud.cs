using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What a world raid has on the screen in place of stage, quest and anvil: its grade, and three skills.</summary>
public sealed class RaidHud : Node
{
    const float BannerDown = 292;

    readonly RaidSkillPlace[] _places = [.. RaidSkillLook.All.Select(static (look, skill) => new RaidSkillPlace(look, skill + 1, () => RaidFight.Ins.Cast(skill)))];
    readonly bool[] _used = new bool[RaidSkillLook.All.Length];

    /// <param name="aboveMenu">Where the places of the skills stand, seen from the lower edge.</param>
    public RaidHud(float aboveMenu)
    {
        Fills = true;
        Add(new RaidPanel { X = 530, Y = 20 });
        Add(new Row { Gap = Style.Gap, Pin = new(0, 1, Style.Edge, aboveMenu), Content = _places });
    }

    protected override void OnFrame()
    {
        var fight = RaidFight.Ins;
        for (int i = 0; i < _places.Length; i++)
        {
            var skill = fight.Skills[i];
            _places[i].Show(skill, fight.HasBegun);
            if (skill.IsUsed && !_used[i]) Add(new SkillBanner(DB_PlayerGameData.Ins.equippedCharacter.Value, RaidSkillLook.All[i]) { Y = BannerDown });
            _used[i] = skill.IsUsed;
        }
    }
}
