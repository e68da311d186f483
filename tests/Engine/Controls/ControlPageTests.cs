/*
 * Plays with a whole ControlPage, which the constructor puts into a fresh scene for each test.
 * Terms are loaded before the page, and one step is run so that the controls have their places
 * before a test aims the mouse at them. The tests then find controls by type or name, act through
 * the player and compare what was heard or shown.
 */
namespace Tarnwick.Engine;

public class ControlPageTests
{
    readonly PlayedScene _player = new();
    readonly ControlPage _page;

    public ControlPageTests()
    {
        // Only these two terms have words here, in English and Korean; their names must match
        // those on the page.
        _player.Scene.Terms.Add(CsvTable.Parse("test", "term,en,ko\nTest/Title,Growth,성장\nTest/Gold,Gold,골드\n"));
        _page = _player.Put(new ControlPage());
        _player.Scene.Step();
    }

    [Fact]
    public void All_words_follow_the_language()
    {
        _player.Scene.Terms.Language = "ko";
        // No step lies between the change and this reading, so labels must give the new words at
        // once.
        var texts = _page.Everything().OfType<Label>().Select(label => label.Text).ToList();
        Assert.Contains("성장", texts);
        Assert.Contains("골드", texts);
    }

    [Fact]
    public void A_row_is_as_high_as_the_text_that_wraps_in_its_share()
    {
        var words = new Label("The hammer falls, and out of the sparks comes something new.", PlainLook.Text) { Wraps = true, Grow = 1 };
        var row = new Row { Content = [new Node { Width = 200, Height = 20 }, words] };
        _player.Put(new Column { Width = 400, Height = 600, Content = [row] });
        _player.Scene.Settle();
        // The fixed node takes 200 of 400, which leaves 200 for the text. Measuring it at the full
        // width would give fewer lines and too low a row.
        Assert.Equal(words.Measure(new(200, 600)).Height, row.Size.Height);
        Assert.False(words.IsCut);
    }

    [Fact]
    public void A_still_page_allocates_next_to_nothing()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        _player.Scene.View.Fit(1280, 720);
        // Thirty frames first, so that what is allocated once, on first use, isn't counted.
        Play(30);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play(20);
        // The mean for each of 20 frames, at most 200 bytes. Only this thread is counted, so tests
        // running beside it don't disturb the result.
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 20, 0, 200);

        void Play(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                _player.Scene.Step();
                _player.Scene.Draw(surface.Canvas);
            }
        }
    }

    [Fact]
    public void Switches_tabs_and_sliders_tell_what_the_player_chose()
    {
        var heard = new List<string>();
        var tabs = _page.Find<Tabs>();
        var toggle = _page.Find<Toggle>();
        var slider = _page.Find<Slider>();
        tabs.Changed += tab => heard.Add($"tab {tab}");
        toggle.Changed += on => heard.Add($"on {on}");
        slider.Changed += value => heard.Add($"value {value:0.00}");
        _player.Click(tabs[2]);
        // Choosing the tab that is already chosen must not be told again.
        _player.Click(tabs[2]);
        _player.Click(toggle);
        _player.Click(slider);
        Assert.Equal(["tab 2", "on True", "value 0.50"], heard);
    }

    [Fact]
    public void A_modal_window_keeps_clicks_and_wheel_from_what_lies_behind()
    {
        int bought = 0, outside = 0;
        var buy = _page.Find<Button>("buy");
        buy.Clicked += () => bought++;
        var layer = _player.Put(new ModalLayer(new Panel(PlainLook.Window) { Width = 400, Height = 300 }, Colors.Ink.WithAlpha(120)));
        layer.ClickedOutside += () => outside++;
        _player.Click(buy);
        // The middle of the page lies under the window, so this click isn't outside; the one aimed
        // at the buy button is, which makes exactly one.
        _player.Click(_page);
        var rows = _page.Find<RecycledList<int, ItemRow>>("rows");
        _player.Scene.Input.Wheel(_player.MiddleOf(rows), -3);
        _player.Run(.5);
        Assert.Equal((0, 1, 0), (bought, outside, rows.Position));

        layer.Close();
        _player.Click(buy);
        // Gives the layer time to go before it is checked as destroyed.
        _player.Run(.5);
        Assert.Equal((1, true), (bought, layer.IsDestroyed));
    }

    [Fact]
    public void A_tip_comes_after_a_rest_and_goes_with_the_mouse_or_below_a_window()
    {
        var tips = _player.Put(new TipLayer());
        _player.Scene.Input.PointerMoved(_player.MiddleOf(_page.Find<Button>("buy")));
        // After .3 seconds there is no tip yet, after .6 there is one, so the delay lies between
        // the two.
        _player.Run(.3);
        Assert.Empty(tips.Kids);
        _player.Run(.3);
        Assert.Single(tips.Kids);
        _player.Scene.Input.PointerMoved(new(5, 5));
        _player.Run(.1);
        Assert.Empty(tips.Kids);

        _player.Scene.Input.PointerMoved(_player.MiddleOf(_page.Find<Button>("buy")));
        _player.Run(.6);
        Assert.Single(tips.Kids);
        // The mouse stays where it is: the tip has to go because the button now lies below the
        // layer.
        _player.Put(new ModalLayer(new Panel(PlainLook.Window) { Width = 400, Height = 300 }, Colors.Ink.WithAlpha(120)));
        _player.Run(.1);
        Assert.Empty(tips.Kids);
    }
}
