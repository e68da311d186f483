using Tarnwick.Game.Data;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>What a mission asks for. Several days ask for the same, and each time for more of it.</summary>
/// <param name="Name">A term with a place for the goal.</param>
/// <param name="Counted">The names of what is added up.</param>
/// <param name="Unit">So many of the counted make one of the goal: seconds of a minute.</param>
sealed record MissionKind(string Name, string Picture, SKColor Ground, Func<long> Progress, string[] Counted, int Unit)
{
    static readonly Dictionary<string, MissionKind> Kinds = GameTable.Open("seven-day-kinds.csv").Rows.ToDictionary(
        static row => row.Text("kind"),
        static row => new MissionKind(
            row.Text("name"), row.Text("icon"), Grounds.Of(row.Text("ground")), PlayerProgress.Of(row, "progress"), row.Text("progress").Split('+'),
            row.Int("unit", 1)));

    public static MissionKind Of(string name) => Kinds[name];

    public IEnumerable<Watched> Changes => Counted.SelectMany(ChangesOf);

    static IEnumerable<Watched> ChangesOf(string name)
    {
        var player = DB_PlayerGameData.Ins;
        var all = name switch
        {
            "levels" => player.characterLevelArr,
            "awakenings" => player.characterAwakeningArr,
            "weaponAwakening" => player.weaponAwakening,
            "ringAwakening" => player.ringAwakening,
            _ => null,
        };
        return all?.Select(static value => value.Changes) ?? [new NamedAmount(name).Value!.Changes];
    }
}
