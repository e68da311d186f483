using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.SoulTower;

public sealed class KilledTowerTests : IDisposable
{
    const int Floors = 8, Keys = 100, Leader = 3, Friend = 1;

    readonly KeptSaves _saves = new();
    readonly HashSet<string> _whole = [];
    readonly Random _random = new(5);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Keys, records and goods.</summary>
    static string State => string.Join(' ', (int[])
    [
        Player.soulTowerKey.Value, Player.soulTowerFloor.Value, Player.soulTowerEnterCount.Value, Player.repeatBoxSoulTowerCnt.Value, Player.sevenSoulCnt.Value,
        Player.dailyClearSoulTower.Value, Player.weeklyClearSoulTower.Value, Player.warriorStone.Value, Player.commanderStone.Value, Player.wizardStone.Value,
    ]);

    public void Dispose() => _saves.Dispose();

    [Fact]
    public void Whatever_save_is_the_last_one_keys_floors_and_stones_agree()
    {
        using (var game = new HeadlessGame(new() { DataFolder = _saves.Played }))
        {
            ZtGameSetting.Ins.InitGameSettingAtClient();
            PlayerValues.Set($"fSelCha={Leader} equippedCharacter={Leader} equippedSubCharacterOne={Friend} questGuideNumber=60 soulTowerKey={Keys}");
            game.Game.Load(new GameScene());
            game.Run(1);
            _whole.Add(State);
            _saves.Begin();
            for (int floor = 0; floor < Floors; floor++)
            {
                Do(TowerRuns.Fight);
                game.Run(_random.NextDouble() * 3);
                Do(EnemySpawnManager.instance!.CompleteStage);
                game.Run(4);
                Do(() => SoulTowerSweep.Settle(3));
            }
            KeptSaves.End();
            Assert.Equal((Floors, Keys - 4 * Floors), (Player.soulTowerFloor.Value, Player.soulTowerKey.Value));
        }
        Assert.InRange(_saves.Count, 2 * Floors, 1000);
        for (int save = 0; save < _saves.Count; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
            Assert.Contains(State, _whole);
            Assert.Equal((Leader, Friend), (Player.equippedCharacter.Value, Player.equippedSubCharacterOne.Value));
        }
    }

    void Do(Action deed)
    {
        deed();
        _whole.Add(State);
    }
}
