using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

public sealed class RankingWindowTests : IDisposable
{
    const int Players = 100;

    static readonly string[] Names = ["Marzipan", "Juniper", "Nutmeg", "Olive", "Tamarind", "Peachy", "Clove", "나무늘보", "MissMint", "달빛토끼"];

    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();

    public RankingWindowTests() => _server.Serve(_game, "guest");

    static RankingPopup Window => PopupManager.instance.Find<RankingPopup>(GameScenePopupIndex.Ranking_Popup);

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_hundred_players_fill_every_board_in_each_language()
    {
        for (int player = 0; player < Players; player++) Join(player);
        Play();
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            foreach (var group in BoardKind.All.GroupBy(static kind => kind.Group))
            {
                _game.Click(Window.Find<GroupEntry>(group.Key));
                foreach (var kind in group)
                {
                    if (group.Count() > 1) _game.Click(Window.Find<Tabs>().Find<Panel>(kind.Name));
                    _game.Run(1.5);
                    if (!kind.ShowsLeaders) Assert.Equal(Players, kind.Board.Rows.Count);
                    Screens.Check(_game, Window, $"ranking-{kind.Number}-{language}", 1920, 1080);
                }
            }
            _game.Click(Window.Find<GroupEntry>("Ranking/MyPlaces"));
            _game.Run(.5);
            Screens.Check(_game, Window, $"ranking-mine-{language}", 1920, 1080);
        }
    }

    [Fact]
    public void A_click_on_a_name_copies_it_and_one_on_her_place_leads_to_its_board()
    {
        for (int player = 0; player < 5; player++) Join(player);
        string copied = "";
        _game.Scene.Input.WriteClipboard = text => copied = text;
        Play();
        _game.Run(1.5);
        _game.Click(Window.Find<Button>("place 1"));
        Assert.Equal(NameOf(0), copied);
        _game.Click(Window.Find<GroupEntry>("Ranking/MyPlaces"));
        _game.Run(.5);
        _game.Click(Window.Find<PlaceEntry>("72"));
        _game.Run(1.5);
        Assert.Contains(Window.Everything().OfType<Label>(), static label => label is { IsLive: true, Name: "name" } && label.Text == NameOf(0));
    }

    [Fact]
    public void Only_todays_rung_pays_and_only_once()
    {
        Play();
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            PopupManager.instance.Popup(GameScenePopupIndex.DailyRewardPopup);
            _game.Run(1);
            var ladder = PopupManager.instance.Find(GameScenePopupIndex.DailyRewardPopup);
            Screens.Check(_game, ladder, $"daily-reward-{language}", 1920, 1080);
            var buttons = ladder.Everything().OfType<Button>().Where(static button => button is { IsLive: true, Name: "claim" }).ToArray();
            Assert.Equal(language == "en" ? 1 : 0, buttons.Length);
            foreach (var button in buttons) _game.Click(button);
            PopupManager.instance.HidePopup(GameScenePopupIndex.ItemEarnPopup);
            _game.Close(GameScenePopupIndex.DailyRewardPopup);
        }
        Assert.Equal((500, 0), (DB_PlayerGameData.Ins.diamond.Value, DB_PlayerGameData.Ins.stgRewardCnt.Value));
    }

    [Fact]
    public void Her_first_look_gives_her_the_face_of_her_own_leader_whoever_fights_just_then()
    {
        var player = DB_PlayerGameData.Ins;
        player.equippedCharacter.Value = 28;
        player.equippedCharacter.Borrow(12);
        Play();
        Assert.Equal(28, player.equippedCharacterProfile.Value);
    }

    static string NameOf(int player) => player < Names.Length ? Names[player] : $"{Names[player % Names.Length][..3]}{player / Names.Length}";

    void Join(int player)
    {
        var she = _server.Neighbour($"player{player}");
        she.SignIn(NameOf(player));
        int level = 2000 - 17 * player;
        she.Save(1, [("eHeroIdx", player * 7 % 110), .. BoardKind.All.Where(static kind => kind.Personal != "").Select(static kind => kind.Personal).Distinct()
            .Select(key => (key, (object)(key is "bgTreasure" ? $"{level}000000000000" : $"{level}")))]);
    }

    /// <summary>She has come far enough to see it all.</summary>
    void Play()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        var player = DB_PlayerGameData.Ins;
        (player.stageClearIndex.Value, player.bfBestStgClear.Value, player.stgRewardCnt.Value, player.playerLevel.Value) = (342, 312, 1, 412);
        PopupManager.instance.Popup(GameScenePopupIndex.Ranking_Popup);
        _game.Run(2);
    }
}
