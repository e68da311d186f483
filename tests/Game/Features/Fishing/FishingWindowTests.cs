/*
 * Plays the fishing window, its book and its stall through real clicks and keys. A test writes the
 * player's values first and then calls Open, which enters the game and opens the window, so that
 * both start from those values. FishingTrip carries the state of the current cast and its log, and
 * RunTo waits on it; Look hands the window to Screens.Check. The remaining assertions read the
 * player's data, the power, the music and the red dots.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

public sealed class FishingWindowTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;
    static FishingPopup Window => Windows.Find<FishingPopup>(GameScenePopupIndex.FishingPopup);
    static double Power => PlayerStatManager.instance.Power;
    static FishingTrip Trip => FishingTrip.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void She_fishes_by_hand_then_by_herself_to_the_last_energy()
    {
        PlayerValues.Set("stageClearIndex=1600 currentStageIndex=1600 questGuideNumber=260 fishingLev=12 fishingExp=9240 fishDay=6 fishFood1=1 fishFood2=2 fishMap=1 fishBoostPackBuyCnt=1");
        Open();
        Look("ready");
        _game.Click(Window.Find<Button>("main"));
        // The energy is paid when the line goes out, not when something bites.
        Assert.Equal((CastStep.Out, 5), (Trip.Step, Player.fishDay.Value));
        // nothing hurries it, and nothing takes her away
        _game.Click(Window.Find<Button>("main"));
        _game.Click(Window.Find<Button>("close"));
        // Each of these could choose, close or confirm something elsewhere. While the line is out
        // they must do nothing.
        foreach (var key in new[] { Key.D1, Key.Escape, Key.Enter }) _game.Press(key);
        Assert.Equal((CastStep.Out, 5, true), (Trip.Step, Player.fishDay.Value, Windows.IsOpen(GameScenePopupIndex.FishingPopup)));
        RunTo(Trip.Cast!.Seconds - .1);
        Look("bite");
        // Just past the end of the cast, so the catch is shown and the line is in again.
        RunTo(Trip.Cast.Seconds + .6);
        Assert.Equal(CastStep.Ready, Trip.Step);
        Assert.StartsWith($"{Fish.All.Sum(static fish => fish.Copies)} of", Window.Find<Label>("found").Text, StringComparison.Ordinal);
        Look("caught");

        _game.Click(Window.Find<ItemTile>("bait 2"));
        _game.Click(Window.Find<Toggle>("automatic"));
        // Allows another bait to take over: there are two of bait 2 for five casts, and the single
        // bait 1 has to be gone at the end as well.
        _game.Click(Window.Find<Toggle>("other bait"));
        _game.Click(Window.Find<Button>("main"));
        double begun = _game.Scene.Clock.Time;
        // The line has to count as out between automatic casts too, or this would stop after the
        // first.
        _game.RunUntil(() => !Trip.IsLineOut);
        // Five casts are left, each of two to three seconds with a little over two seconds around
        // it.
        Assert.InRange(_game.Scene.Clock.Time - begun, 5 * (2 + 2.1), 5 * (3 + 2.2));
        // Six draws for six energy: one cast by hand and five automatic ones.
        Assert.Equal((0, 0, 0, 6), (Player.fishDay.Value, Player.fishFood1.Value, Player.fishFood2.Value, Player.fishingNumSeedCount.Value));
        // The one more is the fish caught by hand, which isn't in the log of the automatic run.
        Assert.Equal(Fish.All.Sum(static fish => fish.Copies), Trip.Log.Sum(static caught => caught.Count) + 1);
        _game.Click(Window.Find<Button>("close"));
        Assert.Equal((0, 0), (Windows.PopupActiveCount(), Trip.Log.Count));
    }

    [Fact]
    public void The_fight_goes_on_behind_without_its_music()
    {
        PlayerValues.Set("stageClearIndex=160 currentStageIndex=160 questGuideNumber=260");
        Open();
        // The stage asks for its own music here, and the open fishing window must still win.
        // Closing it brings the music of the world back.
        GameManager.instance.StartBGM();
        Assert.Equal("Sounds/BGM/Fishing_bgm", BGMManager.instance.prevClipPath);
        _game.Press(Key.Escape);
        Assert.StartsWith("Sounds/BGM/World_", BGMManager.instance.prevClipPath, StringComparison.Ordinal);
    }

    [Fact]
    public void Claimed_energy_is_heard_as_it_arrives()
    {
        PlayerValues.Set("stageClearIndex=160 currentStageIndex=160 questGuideNumber=260");
        Open();
        _game.Click(Window.Find<Button>("claim energy"));
        _game.Run(1);
        Assert.Contains(SoundManager.instance.Live, static sound => sound.clipPath == "Sounds/SFX/pop");
    }

    [Fact]
    public void Before_it_opens_the_water_tells_how_long()
    {
        PlayerValues.Set("questGuideNumber=40");
        // Places the start of play three hours back, so there is still time to wait for the water.
        Player.tStartDay.Value = ZtTime.Ins.serverEpochTime - 3 * 3600;
        Open(GameScenePopupIndex.MenuPopup);
        var menu = Windows.Find(GameScenePopupIndex.MenuPopup);
        Screens.Check(_game, menu, "fishing-menu", 1280, 720);
        _game.Click(menu.Find<Button>("FishingPopup"));
        _game.Run(.5);
        Look("closed");
        Assert.False(Window.Find<CastButton>().IsLive);
        Player.stageClearIndex.Value = 100;
        // A single step is enough: the window, still open, has to notice the cleared stage by
        // itself.
        _game.Step();
        Assert.True(Window.Find<CastButton>().IsLive);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void The_book_names_102_fish_and_none_twice(string language)
    {
        _game.Scene.Terms.Language = language;
        Open();
        _game.Open(GameScenePopupIndex.FishingBookPopup);
        var book = Windows.Find<FishingBookPopup>(GameScenePopupIndex.FishingBookPopup);
        var (names, stories) = (new HashSet<string>(), new HashSet<string>());
        foreach (var water in Water.All)
        {
            // The book already opens on one of the tabs, which needs no click.
            if (book.Find<Tabs>().Chosen != water.Number) _game.Click(book.Find<Tabs>()[water.Number]);
            // The tiles are collected before the first click, since clicking may change the tree
            // that is being walked. Only those of the chosen water are live.
            foreach (var tile in book.Everything().OfType<FishTile>().Where(static tile => tile.IsLive).ToArray())
            {
                _game.Click(tile);
                _game.Scene.Settle();
                // The single & makes both sets take their text even if the name was there before.
                // Add returns false for a repeated text, which fails the test with the fish's key.
                Assert.True(names.Add(TD.Text(tile.Fish.Name)) & stories.Add(TD.Text(tile.Fish.Story)), tile.Fish.Name);
                var name = tile.Find<Label>("name");
                // Measured with unlimited room, the name shows its natural width. One unit is
                // allowed for rounding.
                Assert.True(name.Measure(new(float.MaxValue, float.MaxValue)).Width <= name.Size.Width + 1, $"{name.Text} is squeezed.");
                Assert.DoesNotContain(book.Everything().OfType<Label>(), static label => label is { IsLive: true, IsCut: true });
            }
            Screens.Check(_game, book, $"fish-book-{language}-{water.Number}", 1280, 720);
        }
        Assert.Equal((102, 102), (names.Count, stories.Count));
    }

    [Fact]
    public void Registering_and_raising_all_makes_her_stronger_at_once()
    {
        PlayerValues.Set("stageClearIndex=160 currentStageIndex=160 questGuideNumber=260 fishCnt_Eden[6]=1 fishCnt_Selene[0]=60");
        Open();
        Assert.True(GameManager.instance.redDotManager["Menu/Fishing/Book"].status);
        _game.Open(GameScenePopupIndex.FishingBookPopup);
        var book = Windows.Find<FishingBookPopup>(GameScenePopupIndex.FishingBookPopup);
        double before = Power;
        _game.Click(book.Find<Button>("main"));
        // At least a tenth more, so that the power must really have risen.
        Assert.InRange(Power, before + .1, double.MaxValue);
        _game.Run(.6);
        Look("new fish");
        _game.Press(Key.Escape);
        before = Power;
        _game.Click(book.Find<Button>("grow all"));
        // Of the 60 copies none is spent on registering; two levels at 25 each leave 10 at level
        // 3.
        Assert.Equal((1, 3, 10), (Player.fishLev_Eden[6].Value, Player.fishLev_Selene[0].Value, Player.fishCnt_Selene[0].Value));
        Assert.InRange(Power, before + .1, double.MaxValue);
        Assert.False(GameManager.instance.redDotManager["Menu/Fishing/Book"].status);
    }

    [Fact]
    public void Bait_comes_from_the_stall_by_one_ten_or_all()
    {
        PlayerValues.Set("stageClearIndex=160 currentStageIndex=160 diamond=5000");
        Open();
        _game.Click(Window.Find<Button>("shop"));
        _game.Run(.5);
        var shop = Windows.Find<FishingShopPopup>(GameScenePopupIndex.FishingShopPopup);
        _game.Click(shop.Everything().OfType<ShelfGood>().ElementAt(1).Find<Button>("buy"));
        // One press on buy offers the amounts, and they stay for the second choice. The first and
        // the last of them together bring 20 pieces, which is the day's limit, for 20 × 70 = 1,400
        // diamonds.
        foreach (int amount in new[] { 0, 2 })
        {
            _game.Click(shop.Find<Button>($"amount {amount}"));
            _game.Run(.5);
            _game.Close(GameScenePopupIndex.ItemEarnPopup);
        }
        Assert.Equal((20, 20, 3600), (Player.fishFood2.Value, Player.fishShopLimit[1].Value, Player.diamond.Value));
        // the amounts don't stay over another page
        _game.Click(shop.Find<Tabs>()[1]);
        Assert.False(shop.Find<Button>("amount 0").IsLive);
    }

    /// <summary>
    /// Also stops once the line is in, because the time of the trip may then not reach the given
    /// second.
    /// </summary>
    void RunTo(double seconds) => _game.RunUntil(() => Trip.Time >= seconds || !Trip.IsLineOut);

    void Open(GameScenePopupIndex window = GameScenePopupIndex.FishingPopup)
    {
        _game.EnterQuietly();
        _game.Open(window);
    }

    void Look(string moment) => Screens.Check(_game, Window, $"fishing-{moment}", 1920, 1080);
}
