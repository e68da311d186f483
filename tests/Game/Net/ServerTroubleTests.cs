/*
 * Checks how the client behaves when an in-memory server refuses, times out, sends unusable
 * answers or recovers. A test sets _server.Instead to replace replies, where null leaves the
 * server to answer as usual, then calls an action on the shared ZtServerAction and steps the game,
 * which takes the reply in. The outcome is read from the player's data, the open message boxes,
 * the count of quits and the requests that the server recorded. The helpers at the end join an
 * action with the step it needs.
 */
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Features.Shop;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Net;

/// <summary>What the game does when the server refuses, stops or doesn't answer.</summary>
public sealed class ServerTroubleTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();
    /// <summary>
    /// xUnit builds the class anew for each case, so this starts at 0 for each row of a theory too.
    /// </summary>
    int _quits;

    public ServerTroubleTests()
    {
        _game.Game.Quits += () => _quits++;
        _server.Serve(_game, "guest");
    }

    static ZtServerAction Client => ZtServerAction.Ins;
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static MessageBoxes Boxes => RunningGame.Current.Get<MessageBoxes>();

    /// <summary>
    /// The number is how often the game has quit after she gave up the failed save: quitting goes
    /// ahead without it, logging out does not.
    /// </summary>
    [Theory]
    [InlineData(ZtGameSetting.CLOUD_SAVE_AND_QUIT, 1)]
    [InlineData(ZtGameSetting.CLOUD_SAVE_AND_QUIT_LOGOUT, 0)]
    public void Quitting_and_logging_out_wait_for_a_save_that_the_server_accepted(int reason, int quitsWithoutSave)
    {
        Player.diamond.Value = 5;
        _server.Instead = static _ => new(HttpState.TimedOut);
        Client.account_cloud_save_doing(reason, true);
        _game.Step();
        Assert.Equal(0, _quits);
        // The retry meets the same timeout, so a box is open again, and its second button gives
        // the save up.
        Press("Retry");
        Press(1);
        Assert.Equal((quitsWithoutSave, true), (_quits, SignedIn.Ins.bLogined));
        // What the server didn't take is still kept on the device.
        Assert.Equal(5, DB_Pref.GetPrefInt("dia", 0));

        _server.Instead = null;
        Client.account_cloud_save_doing(reason, true);
        _game.Step();
        bool logsOut = reason == ZtGameSetting.CLOUD_SAVE_AND_QUIT_LOGOUT;
        // After an accepted save the logout shows a box first, and the quit is counted once its
        // first button is pressed.
        if (logsOut) Press(0);
        Assert.Equal(quitsWithoutSave + 1, _quits);
        Assert.Equal(!logsOut, DB_Pref.Store.Has("7guestdia"));
    }

    [Fact]
    public void Closing_the_window_saves_first_unless_the_player_insists()
    {
        Client.Close();
        // The save is sent within Close itself, but the quit has to wait for the answer, which
        // comes with the next step.
        Assert.Equal(("account_cloud_save", 0), (_server.Actions.Last(), _quits));
        _game.Step();
        Assert.Equal(1, _quits);
        // No step follows this time, so the second attempt quits without waiting for an answer.
        Client.Close();
        Assert.Equal(2, _quits);
    }

    /// <summary>
    /// Lost ones count in a row. Two errors are followed by a good answer, which sets the count
    /// back, so the next two lost ones still leave the clock running although four are lost in all.
    /// A finished reply without a payload counts as lost, just like an error.
    /// </summary>
    [Fact]
    public void The_third_lost_heartbeat_stops_the_game()
    {
        _server.Instead = static _ => new(HttpState.Error);
        for (int i = 0; i < 2; i++) Heartbeat();
        _server.Instead = null;
        Heartbeat();
        _server.Instead = static _ => new(HttpState.Finished, 200, "no payload");
        for (int i = 0; i < 2; i++) Heartbeat();
        Assert.Equal(1, _game.Scene.Clock.TimeScale);
        for (int i = 0; i < 2; i++) Heartbeat();
        Assert.Equal(GameClock.Paused, _game.Scene.Clock.TimeScale);
        // Four in a row are lost by now, one more than needed, and still there is only one box on
        // top.
        Assert.Single(Boxes.Open, static box => box.OnTop);
        Press("Confirm");
        Assert.Equal(1, _quits);
    }

    /// <summary>
    /// The first reply claims success and carries nothing else; the second has a bare number ahead
    /// of the result and a number as its gameData.
    /// </summary>
    [Theory]
    [InlineData("""[{"RESULT":true}]""")]
    [InlineData("""[7,{"RESULT":true,"gameData":3,"reDay":"x"}]""")]
    public void Answers_without_their_data_hurt_nothing(string reply)
    {
        _server.Instead = _ => _server.Reply(reply);
        Client.ranking_get_list_doing(1);
        Client.ranking_get_personal_doing();
        Client.mail_recovery_doing();
        Client.account_cloud_save_doing(1, true);
        Heartbeat();
        // An unusable reply must still end the save and the waiting, or she would be held up for
        // good.
        Assert.Equal((0, false, false), (RankingBoards.Ins[1].Rows.Count, Client.isCloudSavingNow, UI_Controller.Ins.IsWaitingForServer));
    }

    /// <summary>
    /// The countdown shows 3725 seconds as 1 hour, 2 minutes and 5 seconds. With -1 the message
    /// begins with the server's own notice instead.
    /// </summary>
    [Theory]
    [InlineData("""[{"RESULT":"GM_SERVER_MAINTAINANCE","scd":3725}]""", "● 01:02:05s")]
    [InlineData("""[{"RESULT":"GM_SERVER_MAINTAINANCE","scd":-1,"ntmsg":"Back soon"}]""", "Back soon\n")]
    [InlineData("""[{"RESULT":"NEW_SAVE_VERSION"}]""", "updated")]
    public void The_server_can_stop_the_game(string reply, string message)
    {
        _server.Instead = request => request["action"] == "game_main_check_all" ? _server.Reply(reply) : null;
        Heartbeat();
        _game.Step();
        // The picture is thrown away; drawing the game with the box open only has to succeed.
        _game.Picture(320, 180).Dispose();
        Assert.Contains(message, Boxes.Open[^1].Message);
        Assert.Equal(GameClock.Paused, _game.Scene.Clock.TimeScale);
        Press(0);
        Assert.Equal(1, _quits);
    }

    [Fact]
    public void Who_signs_in_elsewhere_ends_this_game_with_one_word_and_keeps_its_newer_state()
    {
        Save();
        int version = DB_Pref.GetPrefInt("saveVer", 0);
        _server.SignInElsewhere();
        Save();
        // Another save and a heartbeat leave together from the login that has ended, and still one
        // box must remain the only one.
        Client.account_cloud_save_doing(1, true);
        Client.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        _game.Step();
        Assert.Equal(TD.CLOSE_MULTIPLE_LOG_INS, Assert.Single(Boxes.Open).Message);
        Assert.Equal((false, version), (SignedIn.Ins.bLogined, DB_Pref.GetPrefInt("saveVer", 0)));
        // Once the login is over, a further save must not even reach the server.
        int sent = _server.Requests.Count;
        Save();
        Assert.Equal(sent, _server.Requests.Count);
        Press(0);
        Assert.Equal(1, _quits);
    }

    /// <summary>
    /// A timeout leaves open whether the server stored the save, so its number stays used. From 4,
    /// the timed-out save leaves 5, three refused ones end at 5 again, and the accepted one makes
    /// it 6. The player is told of the refusals once, not three times.
    /// </summary>
    [Fact]
    public void Only_a_refused_save_gives_its_number_back()
    {
        int before = DB_Pref.GetPrefInt("saveVer", 0);
        _server.Instead = static _ => new(HttpState.TimedOut);
        Save();
        _server.Instead = _ => _server.Reply("""[{"RESULT":false,"MESSAGE":"server_data_not_kept:"}]""");
        for (int i = 0; i < 3; i++) Save();
        Assert.Equal(before + 1, DB_Pref.GetPrefInt("saveVer", 0));
        Assert.Single(Boxes.Open, static box => box.Message == TD.Text("Server/NotKept"));
        _server.Instead = null;
        Save();
        Assert.Equal(before + 2, DB_Pref.GetPrefInt("saveVer", 0));
    }

    /// <summary>
    /// The second call comes before the first is answered and is dropped, so only one price is
    /// paid: 15,000 less 10,000 leaves 5,000. After the answer a new rename goes through.
    /// </summary>
    [Fact]
    public void Two_renames_at_once_are_one()
    {
        Player.nickname.Value = "Irina";
        Player.diamond.Value = 15_000;
        Client.account_nickname_change_doing("Lumi", isPaid: true);
        Client.account_nickname_change_doing("Mira", isPaid: true);
        _game.Step();
        Assert.Equal(("Lumi", 5_000), (Player.nickname.Value, Player.diamond.Value));
        Client.account_nickname_change_doing("Mira", isPaid: true);
        _game.Step();
        Assert.Equal("Mira", Player.nickname.Value);
    }

    [Fact]
    public void A_newer_version_is_told_once()
    {
        // Only the heartbeat gets this reply, whose result stands second in the array, behind an
        // empty list.
        _server.Instead = request => request["action"] == "game_main_check_all" ? _server.Reply("""[[],{"RESULT":true,"nup":1,"epoTime":1800000000}]""") : null;
        for (int i = 0; i < 2; i++) Heartbeat();
        Assert.Equal(TD.Text("Server/NewerVersion"), Assert.Single(Boxes.Open).Message);
        // Closing the box must not make the next heartbeat open it again.
        Press(1);
        Heartbeat();
        Assert.Empty(Boxes.Open);
    }

    /// <summary>
    /// The part behind the colon belongs to the code before it: a ban carries its end, and the
    /// length error carries 9 while the text names 8 as the most. For an unknown code the text
    /// shows the code itself.
    /// </summary>
    [Theory]
    [InlineData("account_login_check_validation_ban:2027-01-01 12:30:00", "Suspension ends on : 2027-01-01 12:30:00", true)]
    [InlineData("account_login_check_validation_error_3", "no log-in", true)]
    [InlineData("account_register_nickname_length_error:9", "at most 8", false)]
    [InlineData("something_new:secret detail", "ERROR CODE : something_new", false)]
    public void A_refusal_tells_why_and_only_some_end_the_game(string message, string shown, bool ends)
    {
        var (_, text, action) = ZtServerAction_Error.Instance.GetErrorText(default, message);
        Assert.Contains(shown, text);
        Assert.Equal(ends, action == ZtServerAction_Error.ACTION_GAME_EXIT);
    }

    /// <summary>
    /// From Claim until the answer is taken in, the letter counts as being claimed. An error has to
    /// clear that mark, the general one and the waiting, or she could not try again.
    /// </summary>
    [Fact]
    public void A_failed_claim_leaves_the_mail_claimable()
    {
        IMailbox box = Mailbox.Ins;
        box.Receive(new(1, 102, 5, "", ""));
        _server.Instead = request => request["action"] == "mail_get_reward" ? new(HttpState.Error) : null;
        var letter = Mailbox.Ins.Letters[0];
        Mailbox.Ins.Claim(letter);
        Assert.True(Mailbox.Ins.IsClaiming(letter));
        _game.Step();
        Assert.Equal((false, false, false), (Mailbox.Ins.IsClaiming(letter), Client.isMailRewardReceving, UI_Controller.Ins.IsWaitingForServer));
    }

    /// <summary>Or the server would open the letter again, once it is no longer among the last ones that she got.</summary>
    [Fact]
    public void A_lost_confirmation_of_a_letter_follows_with_the_next_heartbeat()
    {
        const string confirmation = "mail_get_reward_check";
        // This heartbeat brings the letter that is claimed below.
        Heartbeat();
        // Only the confirmation is lost; the claim itself is answered as usual.
        _server.Instead = static request => request["action"] == confirmation ? new(HttpState.TimedOut) : null;
        Mailbox.Ins.Claim(Mailbox.Ins.Letters[0]);
        _game.Run(.1);
        _server.Instead = null;
        for (int i = 0; i < 2; i++) Heartbeat();
        // One was lost and one was repeated. The second heartbeat adds none, so a confirmation
        // that got through is not sent again.
        Assert.Equal(2, _server.Actions.Count(static action => action == confirmation));
    }

    [Fact]
    public void An_answer_for_another_product_starts_no_purchase()
    {
        var store = new TestStore();
        Client.MoneyStore = store;
        // The answer names another product than the one asked for, so the store must not be called
        // and Started stays null.
        _server.Instead = _ => _server.Reply("""[{"RESULT":true,"sku":"vardolin_dia_06"}]""");
        Client.payload_generate_doing("vardolin_dia_01");
        _game.Step();
        Assert.Equal((null, false), (store.Started, UI_Controller.Ins.IsPaying));
        Assert.Contains("900SK", Assert.Single(Boxes.Open).Message);
    }

    [Fact]
    public void A_purchase_is_completed_only_once_the_server_has_seen_it()
    {
        var store = new TestStore();
        Client.MoneyStore = store;
        Client.payload_generate_doing("vardolin_dia_01");
        _game.Step();
        Assert.Equal("vardolin_dia_01", store.Started);

        _server.Instead = static _ => new(HttpState.TimedOut);
        // The store filled in Order when the purchase was started, so this can only follow the
        // step above.
        Client.payload_verify_doing("vardolin_dia_01", store.Order!);
        _game.Step();
        Assert.Null(store.Confirmed);

        _server.Instead = null;
        // The heartbeat takes up the unverified purchase again; the store may complete it only
        // after that answer.
        Heartbeat();
        _game.Run(.1);
        Assert.Equal("vardolin_dia_01", store.Confirmed);
        Assert.Equal((4, false), (Player.mailCount, UI_Controller.Ins.IsPaying));
    }

    /// <summary>
    /// Five Hangul syllables are too long for a limit of 8 and four are not, which fits a count of
    /// two for each syllable: 10 against 8.
    /// </summary>
    [Theory]
    [InlineData("", "at least 1")]
    [InlineData("다섯글자임", "at most 8")]
    [InlineData("b*d", "word")]
    [InlineData("a b", "only letters")]
    [InlineData("네글자명", null)]
    public void Only_names_that_stand_a_chance_are_sent(string name, string? objection)
    {
        Client.account_nickname_change_doing(name);
        // A name that passes is sent within the call, so no step is needed before looking at the
        // server's list.
        if (objection is null) Assert.Equal("account_nickname_change", _server.Actions.Last());
        else Assert.Contains(objection, Assert.Single(Boxes.Open).Message);
    }

    [Fact]
    public void Heartbeats_come_more_slowly_when_nobody_touches_the_game()
    {
        Heartbeat();
        // The scene makes 60 steps a second, so at this scale one step is one second of the game.
        _game.Scene.Clock.TimeScale = 60;
        // Rounded to the nearest ten, so that a few steps more or less don't matter: 118 and 123
        // both give 120. The pauses are 120, 120 and then 180 seconds, and the key press brings
        // back the short ones.
        Assert.Equal([120, 240, 420], HeartbeatsWithin(590).Select(static second => (second + 5) / 10 * 10));
        _game.Press(Key.Space);
        Assert.Equal([120, 240], HeartbeatsWithin(250).Select(static second => (second + 5) / 10 * 10));
    }

    /// <summary>
    /// Leaving and coming back each arrive as two events, yet together they cause one save and one
    /// heartbeat.
    /// </summary>
    [Fact]
    public void A_trip_to_the_background_saves_once()
    {
        int before = _server.Requests.Count;
        Client.OnApplicationFocus(false);
        Client.OnApplicationPause(true);
        Client.OnApplicationPause(false);
        Client.OnApplicationFocus(true);
        Assert.Equal(["account_cloud_save", "game_main_check_all"], _server.Actions.Skip(before));
    }

    [Fact]
    public void A_new_pick_up_starts_its_counters_anew()
    {
        Heartbeat();
        Player.pickupBuyCnt[0].Value = 40;
        Player.pickupRwdCnt[0].Value = 2;
        int told = 0;
        GlobalEventModule.AddEvent(DataChanged.OnSummonRewardChanged, _ => told++);
        // The rotation is still the same, so the counters stay and nobody is told.
        Heartbeat();
        Assert.Equal((40, 0), (Player.pickupBuyCnt[0].Value, told));
        int before = Player.currentPickupRotationNum0.Value;
        _game.Clock.Pass(TimeSpan.FromDays(14));
        Heartbeat();
        Assert.NotEqual(before, Player.currentPickupRotationNum0.Value);
        // The new rotation sets the purchases to 0 but the rewards to -1, and tells of it once.
        Assert.Equal((0, -1, 1), (Player.pickupBuyCnt[0].Value, Player.pickupRwdCnt[0].Value, told));
    }

    [Fact]
    public void Only_pages_and_mails_are_opened()
    {
        var opened = new List<string>();
        OS_Support.Ins.AddressOpened += address => opened.Add(address.Scheme);
        // Of these five only the https address raises the event; mailto comes from the call after
        // the loop.
        foreach (string address in (string[])["https://example.org", "file:///etc/passwd", "javascript:alert(1)", "market://x", ""])
            OS_Support.Ins.OpenAddress(address);
        Client.GoTo_SendMail();
        Assert.Equal(["https", "mailto"], opened);
    }

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    void Save()
    {
        Client.account_cloud_save_doing(1, true);
        _game.Step();
    }

    void Heartbeat()
    {
        Client.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        _game.Step();
    }

    /// <summary>The game seconds at which they left.</summary>
    List<int> HeartbeatsWithin(int seconds)
    {
        var times = new List<int>();
        // Moves along after each step, so that a request is looked at only once.
        int seen = _server.Requests.Count;
        for (int second = 0; second < seconds; second++)
        {
            _game.Step();
            if (_server.Actions.Skip(seen).Contains("game_main_check_all")) times.Add(second);
            seen = _server.Requests.Count;
        }
        return times;
    }

    /// <summary>
    /// An unknown caption gives the index -1, which throws in the overload below and so fails the
    /// test.
    /// </summary>
    static void Press(string caption) => Press(Array.FindIndex(Boxes.Open[^1].Buttons, button => button.Caption == caption));

    /// <summary>
    /// Presses in the box that was opened last, then steps once so that what the button set off has
    /// happened before the test looks.
    /// </summary>
    static void Press(int button)
    {
        var box = Boxes.Open[^1];
        Boxes.Press(box, box.Buttons[button]);
        RunningGame.Current.Get<Scene>().Step();
    }

    /// <summary>
    /// Only records what the client asks of it and completes nothing. A test plays the store's part
    /// by passing Order back for verification, and a null means that the call never came.
    /// </summary>
    sealed class TestStore : MyIAPManager
    {
        public string? Started, Order, Confirmed;

        public override string? GetPriceCurrencyCode(string sku) => "KRW";
        public override decimal GetPriceNumber(string sku) => 1500;
        public override void StartPurchase(string sku, string order) => (Started, Order) = (sku, order);
        public override void ConfirmPendingPurchase(string sku, string token) => Confirmed = sku;
    }
}
