using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Friend;

/// <summary>The friends come with what they have to say, one after the other.</summary>
public sealed class FriendTalks
{
    Node? _scene;
    Asides _asides = new();

    public FriendTalks() => UnlockEffectManager.instance.Seen += LookForNext;

    public static FriendTalks instance => RunningGame.Current.Get<FriendTalks>();

    static bool IsSilent => (Affinity.IsSecondGauge ? ZtGameSetting.Ins.i_lock_npc_guide_2 : ZtGameSetting.Ins.i_lock_npc_guide) != 0;

    /// <summary>What has opened is announced before anybody talks about it.</summary>
    static bool IsFree => UI_NpcPopUp.Current is null && UnlockEffectManager.instance.Waiting.Count == 0;

    /// <summary>The main scene begins. Where nobody is there to answer, nobody is asked.</summary>
    public void Begin(Node scene)
    {
        _asides = new();
        _scene = GameOptions.Current.PlaysByItself ? null : scene;
        _scene?.Run(LookSoon());
    }

    /// <summary>To be called when a quest was claimed, after the menu has been brought in line with it.</summary>
    public void LookForNext()
    {
        if (_scene is not { IsLive: true } || IsSilent || !IsFree || _asides.Tell()) return;
        if (TalkBook.After(DB_PlayerGameData.Ins.npcDialogueCnt.Value) is { IsDue: true } talk) Hold(talk);
    }

    /// <summary>An answer was given, and all that it brings has been seen.</summary>
    internal void End(UI_NpcPopUp talk)
    {
        talk.Close();
        GameManager.instance.UpdateUI();
        LookForNext();
    }

    internal void Run(IEnumerator<Wait> steps) => _scene!.Run(steps);

    void Hold(FriendTalk talk)
    {
        if (talk.Answers is [])
        {
            LastWords.Begin();
            return;
        }
        TalkLog.Begun();
        var answers = Array.ConvertAll(talk.Answers, answer => FriendLine.Answer(answer.Caption, () => Take(talk, answer)));
        UI_NpcPopUp.MakePopUp(FriendLine.Of(talk.Speaker, talk.Words) with { Ok = answers[0], Cancel = answers.ElementAtOrDefault(1) });
    }

    void Take(FriendTalk talk, FriendAnswer answer)
    {
        TalkPay.Give(talk, answer);
        Run(TalkPay.Show(talk, answer));
    }

    IEnumerator<Wait> LookSoon()
    {
        yield return Wait.Frame;
        LookForNext();
    }
}
