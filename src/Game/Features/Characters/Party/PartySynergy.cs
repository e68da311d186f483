using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Characters;

/// <summary>What each supporter adds who shares her class, or any team, with the leader.</summary>
/// <param name="Kind">The leader's class that it is for; none is for her team.</param>
public sealed record PartySynergy(CharacterClass? Kind, string Icon, string Name, string Effect, float Each, bool IsPercent)
{
    public static readonly PartySynergy[] All =
    [
        .. Enum.GetValues<CharacterClass>().Select(static kind =>
        {
            var (stat, amount) = SupporterStat.ClassGift(kind);
            return new PartySynergy(kind, $"{(int)kind}c", kind.Term(), EffectOf(stat), amount, true);
        }),
        new(null, "Icon.Teams", "Party/SameTeam", "New/Defense_Penetration", SupporterStat.TeamGift, false),
    ];

    /// <summary>Supporters to whom it applies now.</summary>
    public int Friends
    {
        get
        {
            var book = CharacterInfoManager.instance.characters;
            int[] party = CharacterEquipManager.Members;
            var leader = book[party[CharacterEquipManager.LeaderPlace]];
            if (Kind is { } kind && leader.characterClass != kind) return 0;
            return party.Skip(1).Count(supporter => supporter >= 0 && Shares(leader, book[supporter]));
        }
    }

    public string Write(int friends) => IsPercent ? $"+{Numbers.Percent(Each * friends)}" : $"+{Numbers.Text(Each * friends)}";

    bool Shares(CharacterInfo leader, CharacterInfo supporter) =>
        Kind is null ? supporter.characterTeam == leader.characterTeam : supporter.characterClass == leader.characterClass;

    static string EffectOf(Stat stat) => stat switch
    {
        Stat.multiplyStaminaSize => "New/Max_Stamina",
        Stat.plusEarnItem => "New/Item_Gain",
        _ => "New/Final_Attack_Power",
    };
}
