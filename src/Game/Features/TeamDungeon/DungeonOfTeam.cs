using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Sweeps;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.TeamDungeon;

/// <summary>The dungeon of one team, where only its own heroines fight. It opens on the team's day, and on the last of the week.</summary>
sealed class DungeonOfTeam(CharacterTeam team)
{
    public const int RunsOfDay = 3, DayOfAll = 6;

    readonly int _number = (int)team;

    public static readonly DungeonOfTeam[] All = [.. Enum.GetValues<CharacterTeam>().Select(static team => new DungeonOfTeam(team))];

    /// <summary>The open one; of several the first with runs left.</summary>
    public static DungeonOfTeam OfToday => Array.Find(All, static dungeon => dungeon.RunsLeft > 0) ?? Array.Find(All, static dungeon => dungeon.IsOpen)!;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public CharacterTeam Team => team;

    public int Land => BattleMode.Of(DungeonType.DAILY_DUNGEON).Background!.Value + _number;

    public bool IsOpen => Today.Ins.whatDay == _number || Today.Ins.whatDay == DayOfAll;

    /// <summary>Floors that are won.</summary>
    public int Floor => DailyDungeonRun.Floors[_number].Value;

    public int RunsLeft => IsOpen ? Math.Max(0, RunsOfDay - Player.dailyDungeonClearCount[_number].Value) : 0;

    /// <summary>What the next floor pays, besides diamonds.</summary>
    public GoodsAmount Coins => DailyDungeonRun.Coins(_number, Floor + 1);

    public ModeParty Party => new(Places, she => she.characterTeam == team) { FormsItself = true };

    public Watched[] Changes => [DailyDungeonRun.Floors[_number], Player.dailyDungeonClearCount[_number], DataChanged.OnAttendance, DataChanged.OnDungeonChanged];

    /// <summary>A run under way counts when it is won.</summary>
    int SweepsLeft => Floor > 0 ? RunsLeft - (IsFought ? 1 : 0) : 0;

    static EnemySpawnManager Enemies => EnemySpawnManager.instance!;

    bool IsFought => CurrentFight.Ins.dungeonType == DungeonType.DAILY_DUNGEON && Enemies.currentDailyIndex == _number;

    DB_PrefInt[] Places => new[]
    {
        Player.forestFormingArr, Player.eastFormingArr, Player.southFormingArr, Player.mercenaryFormingArr, Player.empireFormingArr, Player.otherWorldFormingArr,
    }[_number];

    /// <summary>Her party of this team takes the field, and her own comes back after the run.</summary>
    public void Fight()
    {
        int[] party = Party.Members;
        if (party[0] == ModeParty.Nobody || RunsLeft < 1 || !RunStart.IsFree()) return;
        Enemies.currentDailyIndex = _number;
        RunParty.Ins.Send(party[0], party.AsSpan(1));
        RunStart.Enter(DungeonType.DAILY_DUNGEON, stage: 1);
    }

    public Sweep Sweep => new(team.Term(), null, () => SweepsLeft, Worth, runs => Settle(runs), Changes)
    {
        Choices = [1, RunsOfDay],
        Note = static () => TextTable.Fill(TD.Text("TeamDungeon/SweepPays"), DailyDungeonRun.Diamonds),
    };

    public GoodsAmount Worth(int runs) => DailyDungeonRun.Coins(_number, Floor, runs);

    public bool CanSweep(int runs = 1) => runs >= 1 && runs <= SweepsLeft;

    /// <param name="diamonds">Only the sweep beside the party pays any.</param>
    /// <returns>What was paid; nothing where that can't be done.</returns>
    public List<ItemEarnDataContainer>? Settle(int runs, int diamonds = 0) => CanSweep(runs) ? DailyDungeonRun.Sweep(_number, runs, diamonds) : null;
}
