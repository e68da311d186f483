using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Collaboration;

public sealed class CollaborationTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public CollaborationTests() => _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Heroines_come_once_however_often_the_question_is_answered()
    {
        Player.pickEvtPoint0.Value = 700_000;
        Open();
        _game.Click(_game.Find<Button>("choose"));
        _game.Run(.5);
        _game.Click(_game.Find<CharacterTile>($"heroine {ChosenPickUp.Candidates.First()}"));
        var answer = RunningGame.Current.Get<MessageBoxes>().Open[^1];
        Assert.True(HeroineForPoints.OfEvent.Buy(ChosenPickUp.Candidates.Last()));
        RunningGame.Current.Get<MessageBoxes>().Press(answer, answer.Buttons.First(static button => button.Pressed != null));
        Assert.Equal((1, 550_000), (Player.pickEvtBuyCnt0[0].Value, Player.pickEvtPoint0.Value));
        Assert.Equal((true, false), (HeroineOfLuck.Buy(), HeroineOfLuck.Buy()));
        Assert.Equal((1, 520_000), (Player.pickEvtBuyCnt0[1].Value, Player.pickEvtPoint0.Value));
    }

    [Fact]
    public void Goods_are_sold_in_their_amounts()
    {
        Player.pickEvtPoint0.Value = 32_600;
        (Player.pickEvtBuyCnt0[2].Value, Player.pickEvtBuyCnt0[7].Value, Player.pickEvtBuyCnt0[9].Value, Player.pickEvtBuyCnt0[3].Value) = (12, 3, 210, 10);
        Assert.True(ExchangeGood.Of(ExchangeShop.Collaboration, 2).Exchange(10));
        Assert.Equal((100_000, 12_600, 22), (Player.abilityDice.Value, Player.pickEvtPoint0.Value, Player.pickEvtBuyCnt0[2].Value));
        Player.pickEvtPoint0.Value = 32_600;
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            Open();
            _game.Run(1);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.SpecialEvent), $"collaboration-{language}", 1920, 1080);
            ExchangePopup.Open(ExchangeShop.Collaboration, 9);
            _game.Run(.5);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.EventMultiplyBuyPopup), $"collaboration-amount-{language}", 1920, 1080);
            PopupManager.instance.HidePopupAll();
            _game.Run(.5);
        }
    }

    [Fact]
    public void Days_are_claimed_in_turn()
    {
        (Player.hundredEventCnt.Value, Player.hundredRwdCnt.Value) = (4, 2);
        _game.Scene.Root.Add(new Node { Width = 1872, Height = 938, X = 24, Y = 16, Content = [new WindowFrame("Menu/Events", new CollaborationDaysPage(), null)] });
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            GlobalEventModule.EmitEvent(DataChanged.OnLanguageChanged);
            _game.Run(1);
            Screens.Check(_game, _game.Find<CollaborationDaysPage>(), $"collaboration-days-{language}", 1920, 1080);
        }
        CollaborationDays.Claim(3);
        Assert.Equal(2, Player.hundredRwdCnt.Value);
        PopupManager.instance.HidePopupAll();
        _game.Run(.5);
        _game.Click(_game.Find<RewardTile>("day 3").Find<Button>("claim"));
        Assert.Equal((3, 100), (Player.hundredRwdCnt.Value, Player.accessorySummonTicket.Value));
    }

    void Open() => _game.Open(GameScenePopupIndex.SpecialEvent);
}
