using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Tests.Game.Features;

/// <summary>The hand in the real window.</summary>
public sealed class GuideHandTests : IDisposable
{
    const int FirstSteps = 30;
    const double LongestWait = 900;

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static QuestManager Quests => QuestManager.instance;

    Node? Target => _game.Find<PointerLayer>().Target;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_leads_to_the_very_button_of_each_quest()
    {
        Begin();
        // things to wear and work on, but nothing to pay with
        foreach (var owned in (DB_PrefInt[])[.. Player.weaponLevel, .. Player.ringLevel, .. Player.skillLevel, .. Player.characterUnlockArr]) owned.Value = 1;
        // and a friend
        Player.npcDialogueCnt.Value = 10;
        foreach (var quest in Quests.Guide.Where(static quest => quest.HasHand).DistinctBy(static quest => quest.Kind))
        {
            Player.questGuideNumber.Value = quest.Number - 1;
            SeeNews();
            if (Quests.IsReplaced || Quests.IsDone) continue;
            PopupManager.instance.HidePopupAll();
            Follow(quest);
        }
    }

    [Fact]
    public void It_waits_at_the_reward_or_at_the_way_out_and_rests_when_it_is_not_needed()
    {
        Begin();
        Player.questGuideNumber.Value = 8;
        SeeNews();
        _game.Run(.5);
        Assert.Equal("menu1", Target!.Name);
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup);
        Player.usedStatPoints.Value = 1;
        _game.Run(.8);
        Assert.Equal("close", Target!.Name);
        _game.Click(Target);
        _game.Run(.8);
        _game.Click(Target!);
        Assert.Equal(9, Player.questGuideNumber.Value);

        _game.Run(.3);
        _game.Click(Target!);
        _game.Run(.3);
        Assert.Null(Target);
    }

    /// <summary>A newcomer who does nothing of her own accord: she presses what the hand shows, and Enter and Space.</summary>
    [Fact]
    public void It_is_all_that_a_newcomer_needs()
    {
        Begin();
        for (int quest = 0; quest < FirstSteps; quest++)
        {
            double begun = _game.Scene.Clock.Time;
            while (Player.questGuideNumber.Value == quest)
            {
                Assert.True(_game.Scene.Clock.Time - begun < LongestWait, $"Quest {quest + 1}, {Quests.Present.Kind.Type}: {Quests.Now} of {Quests.Goal}, the hand on '{Target?.Name}'.");
                PressNext();
                _game.Run(1);
            }
        }
    }

    void PressNext()
    {
        if (PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup) || UI_NpcPopUp.Current != null || UnlockEffectManager.instance.Waiting.Count > 0) _game.Press(Key.Enter);
        else if (Target is { } target) _game.Click(target);
        else _game.Press(Key.Space);
    }

    void Begin()
    {
        _game.Game.Load(new MainScene());
        _game.Run(.5);
    }

    /// <summary>Banners come first, and the hand after them.</summary>
    void SeeNews()
    {
        GameManager.instance.UpdateUI();
        while (UnlockEffectManager.instance.Waiting.Count > 0)
        {
            _game.Run(.6);
            _game.Press(Key.Escape);
        }
    }

    void Follow(Quest quest)
    {
        string goal = quest.Way[^1].Place;
        for (int presses = 0; presses < 6; presses++)
        {
            _game.Run(.6);
            Assert.True(Target != null, $"{quest.Number} {quest.Kind.Type}: no hand after {presses} presses.");
            for (var node = Target; node != null; node = node.Parent)
                if (node.Name == goal || node is HeroinesPanel) return;
            _game.Click(Target!);
        }
        Assert.Fail($"{quest.Number} {quest.Kind.Type}: the hand never came to '{goal}' but rests on '{Target?.Name}'.");
    }
}
