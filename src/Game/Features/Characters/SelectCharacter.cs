using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The choice of the first heroine. Until it is built, the first of the three is taken.</summary>
public sealed partial class SelectCharacter
{
    const int FirstStarter = 1, LastStarter = 3, ChosenSave = 30;

    public static SelectCharacter instance => RunningGame.Current.Get<SelectCharacter>();

    public void OpenSelectCharacters() => SelectCharacterFnc(FirstStarter);

    /// <summary>All three join the player; the chosen one leads, and her first fight begins.</summary>
    public void SelectCharacterFnc(int chosen)
    {
        var player = DB_PlayerGameData.Ins;
        DB_Pref.SaveTogether(() =>
        {
            for (int starter = FirstStarter; starter <= LastStarter; starter++)
                player.characterUnlockArr[starter].Value = player.characterCount[starter].Value = player.characterLevelArr[starter].Value = 1;
            player.equippedCharacter.Value = player.characterPresetOne[0].Value = player.fSelCha.Value = chosen;
            player.questLogDone.Value = 0;
        });
        Player.instance!.SetCharacter(chosen);
        if (ZtGameSetting.Ins.i_box_reward_way == 0) EnemySpawnManager.instance!.StartFirstTalk();
        ZtServerAction.Ins.account_cloud_save_doing(ChosenSave, true);
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.FirstInitStage();
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
    }
}
