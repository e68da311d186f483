namespace Tarnwick.Game.UI;

public class KitTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public void Dispose()
    {
        _game.Dispose();
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void Keys_step_over_tabs_that_are_closed_or_hidden()
    {
        bool opens = false;
        var pages = Put(new TabPages(
        [
            new("first", static () => new Node()),
            new("closed", static () => new Node(), () => opens ? null : "not yet"),
            new("hidden", static () => new Node(), IsHidden: static () => true),
            new("last", static () => new Node()),
        ]));
        pages.Tabs.Next();
        Assert.Equal(3, pages.Chosen);
        opens = true;
        pages.Tabs.Previous();
        Assert.Equal(1, pages.Chosen);
    }

    [Fact]
    public void A_switch_is_turned_by_the_words_beside_it_but_not_by_another_button()
    {
        var (words, toggle, other) = (Words.Plain("Terms", Style.BodyText), new Toggle(Looks.Toggle), Buttons.Make("Title/Read", Style.Sky, static () => { }));
        Put(new SwitchLine { Content = [toggle, words, other] });
        _game.Click(words);
        Assert.True(toggle.IsOn);
        _game.Click(other);
        Assert.True(toggle.IsOn);
        _game.Click(toggle);
        Assert.False(toggle.IsOn);
    }

    [Fact]
    public void A_moment_hurries_to_its_last_picture_before_it_closes_or_lets_a_button_be_pressed()
    {
        int closed = 0, pressed = 0, heard = 0;
        var button = Buttons.Make("again", Style.Honey, () => pressed++).Pinned(.5f, .5f);
        var moment = Put(new Moment(() => closed++) { Content = [button] }).Appear(button, 1).Once(.5f, () => heard++).Once(1.1f, () => heard++);
        moment.Active = false;
        moment.Active = true;
        _game.Run(.6);
        Assert.Equal((1, 0f), (heard, button.Alpha));
        Press(960, 540);
        Assert.Equal((true, 1f, 0, 0), (moment.IsOver, button.Alpha, pressed, closed));
        _game.Run(.6);
        Press(960, 540);
        Press(100, 100);
        _game.Run(1);
        Assert.Equal((1, 1, 1), (pressed, closed, heard));

        void Press(float x, float y)
        {
            _game.Scene.Input.PointerDown(new(x, y));
            _game.Scene.Input.PointerUp(new(x, y));
            _game.Step();
        }
    }

    [Fact]
    public void The_mark_of_a_choice_moves_when_the_change_is_made()
    {
        int now = 0, asked = -1;
        var choice = Put(new PresetButtons(["1", "2", "3"], i => asked = i) { Now = () => now, ClosedBy = static i => i == 2 ? "not yet" : null });
        _game.Click(choice.Find<Button>("1"));
        Assert.Equal((1, 0), (asked, choice.Index));
        now = 1;
        choice.ShowNow();
        Assert.Equal(1, choice.Index);
        _game.Click(choice.Find<Button>("2"));
        Assert.Equal(1, asked);
    }

    [Theory]
    [InlineData(0, "en", "0:00")]
    [InlineData(3599, "en", "59:59")]
    [InlineData(86399, "en", "23:59:59")]
    [InlineData(86400 * 9 + 3600 * 11, "en", "9d 11h")]
    [InlineData(86400 * 9 + 3600 * 11, "ko", "9일 11시간")]
    public void Time_left_is_written_in_the_words_of_the_language(long seconds, string language, string written)
    {
        _game.Scene.Terms.Language = language;
        Assert.Equal(written, CountdownLabel.Write(seconds));
    }

    [Fact]
    public void Resting_on_days_that_are_left_tells_the_seconds_also_on_a_button()
    {
        int clicks = 0;
        Put(new TipLayer());
        var button = Put(new Button(Surface.None, () => clicks++) { Width = 300, Height = 60, Content = [new CountdownLabel(static () => 86400 * 2 + 5, Style.BodyText) { Fills = true }] });
        _game.Scene.Input.PointerMoved(new(150, 30));
        _game.Run(1);
        Assert.Equal("2d 0h 0m 5s", _game.Find<TipLayer>().Find<Label>().Text);
        _game.Click(button);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Only_the_lowest_rung_that_is_reached_can_be_claimed()
    {
        int claimed = 0;
        RewardLadder ladder = null!;
        ladder = Put(new RewardLadder([new(10, "10", [new("diamond", 1)]), new(20, "20", [new("diamond", 2)]), new(30, "30", [new("diamond", 3)])], "28_idle", new Node(), step =>
        {
            Assert.Equal(claimed, step);
            ladder.Show(25, ++claimed);
        }) { Width = 800, Height = 400 });
        ladder.Show(25, 0);
        _game.Step();
        for (int clicks = 0; Claimable() is { } button && clicks < 9; clicks++) _game.Click(button);
        Assert.Equal(2, claimed);

        Button? Claimable() => ladder.Everything().OfType<Button>().SingleOrDefault(static button => button.Name == "claim" && button.IsLive);
    }

    [Fact]
    public void A_big_number_shows_all_its_digits_however_small_its_box()
    {
        var number = Put(new BigNumber(74) { Number = 10_000_000, X = 960, Y = 540 });
        Assert.Equal(Reach(1000), Reach(0));

        int Reach(float width)
        {
            (number.Width, number.X) = (width, 960 - width / 2);
            using var picture = _game.Picture();
            using var pixels = SKBitmap.FromImage(picture);
            var empty = pixels.GetPixel(0, 540);
            return Enumerable.Range(0, 1920).First(x => pixels.GetPixel(x, 540) != empty);
        }
    }

    /// <summary>Only an image can fade, and on the largest screens one of full size would take too much memory.</summary>
    [Fact]
    public void Light_is_as_faint_on_a_large_screen_as_on_a_small_one()
    {
        Put(new Rays(SKColors.White) { Width = 1900, Height = 1900, Alpha = .4f });
        Assert.Equal(Lit(1), Lit(2), tolerance: 8);

        double Lit(int density)
        {
            using var picture = _game.Picture(1920 * density, 1080 * density);
            using var pixels = SKBitmap.FromImage(picture);
            return pixels.GetPixel(950 * density, 950 * density).Green;
        }
    }

    T Put<T>(T node) where T : Node
    {
        _game.Scene.Root.Add(node);
        _game.Step();
        return node;
    }
}
