using Tarnwick.Game.App;
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Exploration;

public sealed class KilledExplorerTests : IDisposable
{
    const int Keys = 12, Won = 95, Leader = 5, Friend = 2;

    readonly KeptSaves _saves = new();

    /// <summary>What she owned after so many keys.</summary>
    readonly List<(int Won, int Map, int Weapons, int Diamonds)> _after = [];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static (int Won, int Map, int Weapons, int Diamonds) Owned =>
        (Explorer.Won, Player.exploreMapIndex.Value, Player.weaponCount.Sum(static weapon => weapon.Value), Player.diamond.Value);

    public void Dispose() => _saves.Dispose();

    [Fact]
    public void Whatever_save_is_the_last_one_keys_stages_and_boxes_agree()
    {
        using (var game = new HeadlessGame(new() { DataFolder = _saves.Played }))
        {
            ZtGameSetting.Ins.InitGameSettingAtClient();
            PlayerValues.Set($"questGuideNumber=253 petGrade=0 petEquip=0 exploreStageClearData={Won} exploreKey={Keys} equippedCharacter={Leader} equippedSubCharacterOne={Friend}");
            game.Game.Load(new MainScene());
            game.Run(.2);
            _saves.Begin();
            _after.Add(Owned);
            while (Explorer.Key.Value > 0)
            {
                Explorer.Fight();
                game.Run(1);
                EnemySpawnManager.instance!.CompleteStage();
                _after.Add(Owned);
                game.Run(6);
                if (ExplorationSweep.Settle() is { } box)
                {
                    _after.Add(Owned);
                    ExploreReward.instance.Show(box);
                }
                game.Run(1);
            }
            KeptSaves.End();
        }
        Assert.Equal((Won + Keys / 2, 1), (_after[^1].Won, _after[^1].Map));
        Assert.InRange(_saves.Count, Keys, 1000);
        for (int save = 0; save < _saves.Count; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
            Assert.Equal(_after[Keys - Explorer.Key.Value], Owned);
            Assert.Equal((Leader, Friend), (Player.equippedCharacter.Value, Player.equippedSubCharacterOne.Value));
        }
    }
}
