using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A team grows with its own coins. It helps while one of its heroines leads.</summary>
public sealed class TeamReinforcement(CharacterTeam team)
{
    const int HighestWithPet = 10000;

    public static TeamReinforcement[] All { get; } = [.. Enum.GetValues<CharacterTeam>().Select(static team => new TeamReinforcement(team))];

    public CharacterTeam Team => team;

    public DB_PrefInt Level => team switch
    {
        CharacterTeam.Forest => Player.forestTeamLevel,
        CharacterTeam.East => Player.eastTeamLevel,
        CharacterTeam.South => Player.southTeamLevel,
        CharacterTeam.Mercenary => Player.mercenaryTeamLevel,
        CharacterTeam.Empire => Player.empireTeamLevel,
        _ => Player.otherWorldTeamLevel,
    };

    public int Highest => Player.petTeamMaxOpen.Value == 0 ? TeamStats.FullLevels : HighestWithPet;
    public bool IsFull => Level.Value >= Highest;
    public int Price => NeedGoodsCount(Level.Value);

    /// <summary>The bonus that only this team gives ends before its levels do.</summary>
    public bool OwnBonusGrows => Level.Value < TeamStats.FullLevels;

    public bool CanRise => !IsFull && GoodsKind.Of(team.Coin()).Amount >= Price;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Coins for the level after this one: ten more at every tenth.</summary>
    public static int NeedGoodsCount(int level) => level / 10 * 10 + 10;

    public string DamageAt(int level) => $"+{Numbers.Percent(TeamStats.Damage(level))}";

    public string OwnBonusAt(int level) => $"+{Numbers.Grouped(TeamStats.OwnBonus((int)team, level) * 100, 2)}%";

    public bool Reinforce()
    {
        if (IsFull || !GrowthShop.Ins.Buy(team.Coin(), Price, () => Level.Value++, CloudSaveReason.TeamReinforced)) return false;
        LevelSums.TeamTotalLevelSet();
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnTeamReinforceChanged);
        return true;
    }
}
