/*
 * Tests the settings window and what hangs on it: sound, links, account page, logging out,
 * deleting, cloud saves, language and reminders. The constructor connects the game to an in-memory
 * server and loads the main scene, so the message boxes and popups are those of a running game.
 * Steps that ask the player something are driven with Answer, and requests to the server are
 * checked through the actions it has recorded.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using Window = Tarnwick.Game.Core.GameScenePopupIndex;

namespace Tarnwick.Game.Features.Settings;

public sealed class SettingsTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();

    public SettingsTests()
    {
        _server.Serve(_game, "guest");
        _game.Game.Load(new MainScene());
        _game.Run(.1);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static MessageBoxes Boxes => RunningGame.Current.Get<MessageBoxes>();

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void What_is_switched_off_stays_silent_until_it_is_switched_on()
    {
        _game.Open(Window.SettingPopup);
        var row = _game.Find<SoundRow>("Settings/Effects");
        static float Heard() => SoundManager.instance.GetUserVolumeByGroup("SFX");
        // The slider is moved while the sound is off. Its new value of .5 must be stored although
        // nothing is heard, and must take effect once the toggle is clicked again.
        _game.Click(row.Find<Toggle>());
        _game.Click(row.Find<Slider>());
        Assert.Equal((false, 0f), (Player.playSFX.Value, Heard()));
        Assert.Equal(.5f, Player.playSFXNum.Value, .01f);
        _game.Click(row.Find<Toggle>());
        Assert.Equal(.5f, Heard(), .01f);
    }

    [Theory]
    [InlineData("Settings/Community")]
    [InlineData("Settings/Support")]
    public void No_link_is_silent(string link)
    {
        _game.Open(Window.SettingPopup);
        _game.Find<TabPages>().Show(1);
        _game.Run(.1);
        _game.Click(_game.Find<Button>(link));
        // A link must leave some message behind, whatever the message says.
        Assert.NotEqual("", UI_Controller.Ins.LastToast);
    }

    [Fact]
    public void The_account_page_fits_and_tells_who_plays()
    {
        Player.nickname.Value = "Irina";
        Player.questGuideNumber.Value = 200;
        _game.Open(Window.SettingPopup);
        _game.Find<TabPages>().Show(1);
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            Screens.Check(_game, PopupManager.instance.Find(Window.SettingPopup), $"Account-{language}", 1280, 720);
        }
        Assert.Equal(("Irina", SignedIn.Ins.PlayerCode), (_game.Find<Label>("nickname").Text, _game.Find<Label>("player").Text));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Logging_out_waits_for_the_servers_yes(bool saves)
    {
        // Makes the cloud save fail with status 500; null leaves other requests to the server's
        // usual answer.
        if (!saves) _server.Instead = static request => request["action"] == "account_cloud_save" ? new(HttpState.Finished, 500) : null;
        ZtAuth.beforeLoginType = ZtAuth.Guest;
        SettingPopup.LogOut();
        // LogOut by itself only asks; the player is still signed in until the box is answered and
        // the save has gone through.
        Assert.True(SignedIn.Ins.bLogined);
        Answer(0);
        _game.Run(.1);
        Assert.Contains("account_cloud_save", _server.Actions);
        Assert.Equal(!saves, SignedIn.Ins.bLogined);
        // A failed save keeps the login type as well as the session, while a successful one resets
        // it to 0.
        Assert.Equal(saves ? 0 : ZtAuth.Guest, ZtAuth.beforeLoginType);
    }

    [Fact]
    public void An_account_is_deleted_only_after_two_questions()
    {
        SettingPopup.ClickDeleteAccount();
        Answer(0);
        // Declining the second question must stop the deletion even though the first was accepted.
        Answer(1);
        _game.Run(.1);
        Assert.DoesNotContain("account_delete", _server.Actions);
        SettingPopup.ClickDeleteAccount();
        Answer(0);
        Answer(0);
        _game.Run(.1);
        Assert.Contains("account_delete", _server.Actions);
    }

    [Fact]
    public void Saving_by_hand_has_to_wait_in_between()
    {
        int Saves() => _server.Actions.Count(static action => action == "account_cloud_save");
        int before = Saves();
        SettingPopup.CloudSaveJust();
        // The first press comes too soon: no save is sent and one message box explains it.
        Assert.Equal((before, 1), (Saves(), Boxes.Open.Count));
        // With 61 on the timer a save is due. Of the two presses that follow just one may reach
        // the server, so the first must start the wait again.
        GameManager.instance.settingCloudTime = 61;
        SettingPopup.CloudSaveJust();
        SettingPopup.CloudSaveJust();
        Assert.Equal(before + 1, Saves());
    }

    [Fact]
    public void A_new_language_is_read_at_once_and_saved_before_the_game_ends()
    {
        bool quits = false;
        // Subscribed before the click, since choosing a language ends the game.
        _game.Game.Quits += () => quits = true;
        _game.Open(Window.SettingPopup);
        _game.Open(Window.SelectLanguagePopup);
        _game.Click(_game.Find<Button>("Language/KOR"));
        // The titles are read before the game runs on, so the new language has to show at once.
        Assert.Equal(("설정", "한국어"), (_game.Find<Label>("title").Text, _game.Find<Label>("language").Text));
        _game.Run(.1);
        Assert.True(quits);
        Assert.Equal("Korean", TD.GetLanguageType().PackageName);
    }

    [Theory]
    [InlineData(true, true, 1, 1)]
    [InlineData(true, false, 1, 0)]
    [InlineData(false, true, 0, 0)]
    public void Reminders_begin_as_chosen_beside_the_terms(bool notice, bool night, int isPush, int isNight)
    {
        // Starts from 9, a value no row expects, so the assertion proves that FirstSetting has
        // written its own. The last row shows that night reminders need the general consent:
        // chosen alone they give 0.
        Player.isPush.Value = 9;
        (Player.startIsNotice, Player.startIsNight) = (notice, night);
        AlramOptionPopup.FirstSetting();
        Assert.Equal((isPush, isNight), (Player.isPush.Value, Player.isNightPush.Value));
    }

    [Fact]
    public void Who_declines_reminders_is_asked_again_next_time()
    {
        ZtGameSetting.Ins.i_agree_alram = 1;
        _game.Open(Window.AlramOptionPopup);
        var push = _game.Find<Toggle>("push");
        push.Turn();
        // Declining turns the toggle back off and must not be remembered as an answer, so the next
        // Turn asks again.
        Answer(1);
        Assert.Equal((false, 0), (push.IsOn, Player.isPush.Value));
        push.Turn();
        Answer(0);
        // Once accepted, switching off and on again needs no further question: the push ends at 1
        // with no box open.
        push.Turn();
        push.Turn();
        Assert.Equal((1, 0), (Player.isPush.Value, Boxes.Open.Count));
    }

    /// <summary>
    /// Presses a button of the box opened last, by its index; it fails if no box is open.
    /// </summary>
    static void Answer(int button)
    {
        var box = Boxes.Open[^1];
        Boxes.Press(box, box.Buttons[button]);
    }
}
