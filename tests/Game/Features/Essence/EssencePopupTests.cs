using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

public sealed class EssencePopupTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public EssencePopupTests()
    {
        (Player.questGuideNumber.Value, Player.stageClearIndex.Value, Player.currentStageIndex.Value) = (800, 1450, 1437);
        _game.EnterQuietly();
        _game.Open(GameScenePopupIndex.EssencePopup);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static Node Window => PopupManager.instance.Find(GameScenePopupIndex.EssencePopup);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_held_button_fills_a_world_whose_tickets_are_then_claimed()
    {
        Player.vardolinItemCount[1].Value = 250;
        double before = PlayerStatManager.statData.GetDamage();
        Press("0");
        Press("bottle0");
        _game.Hold(Window.Find<Node>("main"), 5);
        Assert.Equal((10, 0), (Player.essenceLevel[1].Value, Player.vardolinItemCount[1].Value));
        Assert.True(PlayerStatManager.statData.GetDamage() > before);
        Press("claim");
        Assert.Equal((11, 300), (Player.essenceLevel[1].Value, Player.characterSummonTicket.Value));
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup));
    }

    [Fact]
    public void It_opens_at_the_present_world_and_leads_to_others()
    {
        Assert.Equal(StageNames.World(14), Window.Find<Label>("world").Text);
        Press("2");
        Assert.Equal((StageNames.World(14), "Unlocks at stage 2,600."), (Window.Find<Label>("world").Text, UI_Controller.Ins.LastToast));
        Press("0");
        Press("bottle3");
        Press("go");
        Assert.Equal((300, false), (Player.currentStageIndex.Value, PopupManager.instance.IsOpen(GameScenePopupIndex.EssencePopup)));
        _game.Open(GameScenePopupIndex.EssencePopup);
        Assert.False(Window.Find<Button>("go").Interactable);
    }

    [Fact]
    public void Every_world_fits()
    {
        Player.stageClearIndex.Value = 9000;
        foreach (var essence in WorldEssence.All) (Player.essenceLevel[essence.World + 1].Value, Player.vardolinItemCount[essence.World + 1].Value) = (essence.World % 12, 1_999_999_999);
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            for (int world = 0; world < WorldEssence.All.Count; world += 5)
            {
                Press($"{world / 13}");
                Press($"bottle{world % 13}");
                Screens.Check(_game, Window, $"essence-{world}-{language}", 1280, 720);
            }
        }
    }

    void Press(string name) => _game.Press(name, GameScenePopupIndex.EssencePopup);
}
