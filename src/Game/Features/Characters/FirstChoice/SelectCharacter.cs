using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A newcomer is welcomed by her guide, chooses her first heroine, and fights. <see cref="FirstChoiceView"/> shows it.</summary>
public sealed class SelectCharacter
{
    const int Guide = 31, Lines = 5;
    const int ChooseAtOnce = 2, ChooseForHer = 3;
    const int TalkBegun = -2, TalkEnded = -1, Chosen = 0;
    const string NobodyOffered = "000";

    int _line;

    public event Action? Changed;

    public static SelectCharacter instance => RunningGame.Current.Get<SelectCharacter>();

    /// <summary>The guide's words that are spoken now, counted from 0; nothing while nobody speaks.</summary>
    public int? Line { get; private set; }

    public bool IsChoosing { get; private set; }

    public static IEnumerable<Starter> Offered => Starter.All.Where(static starter => IsOffered(ZtGameSetting.Ins.s_first_cha_list, starter.Switch));

    static int UsualStarter => 1;

    public void Begin()
    {
        int way = GameOptions.Current.PlaysByItself ? ChooseForHer : ZtGameSetting.Ins.i_tutorial_story_skip;
        if (way == ChooseForHer)
        {
            SelectCharacterFnc(UsualStarter);
            return;
        }
        BGMPlayer.PlayMainBGM_Select();
        if (way == ChooseAtOnce) OpenSelectCharacters();
        else Welcome();
    }

    public void OpenSelectCharacters()
    {
        DB_PlayerGameData.Ins.questLogDone.Value = TalkEnded;
        Line = null;
        UI_NpcPopUp.Current?.Close();
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.HeroinesOffered, true);
        if (ZtGameSetting.Ins.s_first_cha_list == NobodyOffered)
        {
            SelectCharacterFnc(UsualStarter);
            return;
        }
        IsChoosing = true;
        Changed?.Invoke();
    }

    /// <summary>All three join the player; the chosen one leads, and her first fight begins.</summary>
    public void SelectCharacterFnc(int chosen)
    {
        var player = DB_PlayerGameData.Ins;
        DB_Pref.SaveTogether(() =>
        {
            foreach (var starter in Starter.All)
                player.characterUnlockArr[starter.Character].Value = player.characterCount[starter.Character].Value = player.characterLevelArr[starter.Character].Value = 1;
            player.equippedCharacter.Value = player.characterPresetOne[0].Value = player.fSelCha.Value = chosen;
            player.questLogDone.Value = Chosen;
        });
        IsChoosing = false;
        Player.instance!.SetCharacter(chosen);
        if (ZtGameSetting.Ins.i_box_reward_way == 0) GameManager.instance.GiftBoxes.Begin();
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.HeroineChosen, true);
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.FirstInitStage();
        GameManager.instance.StartBGM();
        ZtServerAction.Ins.AnnounceWaitingMail();
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        ZtAppServices.Ins.LogEvent_TutorialBegin();
        ZtAppServices.Ins.LogEvent("GQUEST", "START", 0);
        Changed?.Invoke();
    }

    static bool IsOffered(string list, int place) => place >= list.Length || list[place] != '0';

    void Welcome()
    {
        DB_PlayerGameData.Ins.questLogDone.Value = TalkBegun;
        Line = _line = 0;
        UI_NpcPopUp.MakePopUp(Words());
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.Welcomed, true);
        Changed?.Invoke();
    }

    void Next()
    {
        if (_line == Lines - 1)
        {
            OpenSelectCharacters();
            return;
        }
        Line = ++_line;
        UI_NpcPopUp.Current?.ChangeNpcPopup(Words());
        Changed?.Invoke();
    }

    NpcLine Words()
    {
        var terms = RunningGame.Current.Get<Scene>().Terms;
        return new(terms[$"New/ChrName{Guide}"], terms[$"New/Talk_Opening{_line}"], NpcLine.PortraitOf(Guide))
        {
            Ok = new(terms["New/Talk_Quest_Button_Done"], Next),
            Cancel = _line < Lines - 1 ? new(terms["Party/SkipTalk"], OpenSelectCharacters, Skips: true) : null,
            IsTyped = true,
            HidesAffinity = true,
        };
    }
}
