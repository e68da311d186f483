/*
 * Plays every team dungeon with a fight and two sweeps while KeptSaves gathers copies of the save,
 * then starts a game from each copy. State puts tries, records and goods into one line, and _whole
 * collects that line after each finished deed. A loaded save whose line is not among them was
 * written halfway through a deed.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.TeamDungeon;

public sealed class KilledTeamTests : IDisposable
{
    const int Leader = 28, Friend = 12, FarFloor = 500;

    readonly KeptSaves _saves = new();
    readonly HashSet<string> _whole = [];
    /// <summary>
    /// The fixed seed varies the pauses between deeds but repeats them in each run of the test.
    /// </summary>
    readonly Random _random = new(7);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Tries, records and goods.</summary>
    static string State => string.Join(' ',
        [Player.diamond.Value, Player.dailyDungeonEnterCount.Value, Player.sevenDailyCnt.Value, Player.allDailyFloor.Value, .. DungeonOfTeam.All.SelectMany(StateOf)]);

    /// <summary>
    /// The place in DungeonOfTeam.All, handed in by SelectMany, is also the index into the save's
    /// arrays of clears.
    /// </summary>
    static int[] StateOf(DungeonOfTeam dungeon, int place) =>
    [
        dungeon.Floor,
        Player.dailyDungeonClearCount[place].Value,
        Player.dailyDungeonClearSumCount[place].Value,
        (int)GoodsKind.Of(dungeon.Coins.Kind).Amount,
    ];

    public void Dispose() => _saves.Dispose();

    [Fact]
    public void Whatever_save_is_the_last_one_tries_records_and_goods_agree_and_her_own_party_is_back()
    {
        using (var game = new HeadlessGame(new() { DataFolder = _saves.Played }))
        {
            ZtGameSetting.Ins.InitGameSettingAtClient();
            PlayerValues.Set($"questGuideNumber=253 stageClearIndex=350 petGrade=0 petEquip=0 fSelCha={Leader} equippedCharacter={Leader} subCharacterEquipArr[1]={Friend}");
            foreach (var heroine in Player.characterUnlockArr) heroine.Value = 1;
            foreach (var floor in DailyDungeonRun.Floors) floor.Value = FarFloor;
            Today.Ins.whatDay = DungeonOfTeam.DayOfAll;
            game.Game.Load(new MainScene());
            game.Run(1);
            foreach (var dungeon in DungeonOfTeam.All) dungeon.Party.Form();
            // A copy made before the first deed must be found as well, so the starting state
            // counts as whole.
            _whole.Add(State);
            _saves.Begin();
            foreach (var dungeon in DungeonOfTeam.All)
            {
                Do(dungeon.Fight);
                game.Run(_random.NextDouble() * 3);
                Do(EnemySpawnManager.instance!.CompleteStage);
                game.Run(_random.NextDouble() * 3);
                Do(() => dungeon.Settle(1, 500));
                Do(() => dungeon.Settle(1));
            }
            KeptSaves.End();
            // Six dungeons with three tries each make 18, and each win lifts a floor from 500 to
            // 501, 3006 in all.
            Assert.Equal((18, 6 * (FarFloor + 1)), (Player.dailyDungeonEnterCount.Value, Player.allDailyFloor.Value));
        }
        // With no copies the loop below would pass without checking anything.
        Assert.InRange(_saves.Count, 18, 1000);
        for (int save = 0; save < _saves.Count; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
            Assert.Contains(State, _whole);
            // The dungeon's party takes these places during a fight, so each save has to lead back
            // to her own.
            Assert.Equal((Leader, -1, Friend), (Player.equippedCharacter.Value, Player.subCharacterEquipArr[0].Value, Player.subCharacterEquipArr[1].Value));
        }
    }

    /// <summary>
    /// The state is noted only after the deed has returned; whatever lies between two notes is not
    /// whole.
    /// </summary>
    void Do(Action deed)
    {
        deed();
        _whole.Add(State);
    }
}
