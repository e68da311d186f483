/*
 * Drives the fate window as a player would, through a headless game, and checks what each press
 * leaves in the player's data and on the screen. xUnit builds a new instance for each test, so the
 * field initializer starts a game, the constructor sets a common start and enters it, and Dispose
 * ends it. A test first writes its own values over that start, then calls Open, finds buttons with
 * Live and compares the data. Check lets the game run on a little before it hands the window to
 * Screens.Check.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

public sealed class FateWindowTests : IDisposable
{
    /// <summary>
    /// Has to be a constant, because Live uses it as the default value of a parameter.
    /// </summary>
    const GameScenePopupIndex Fate = GameScenePopupIndex.FatePopup;

    readonly HeadlessGame _game = new();

    public FateWindowTests()
    {
        Player.characterAwakeningArr[30].Value = 10;
        Player.fateGuide.Value = 2;
        _game.EnterQuietly();
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_star_taken_while_the_window_closes_loses_nothing()
    {
        (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateMaterial[3].Value) = (9, 100_000, 1);
        Open();
        // Both buttons are clicked directly with no Run between them, so the close arrives while
        // the star is still being taken.
        Live("light").Click();
        Live("close").Click();
        // The click itself pays for one level: 9 becomes 10, experience falls by 1,011 and the
        // only piece of material 3 is gone. The levels that follow are not there yet.
        Assert.Equal((10, 98_989, 0), (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateMaterial[3].Value));
        _game.Run(1);
        Assert.False(Windows.IsOpen(Fate));
        // The rest of the star, from 10 to 19, must arrive although the window was closing
        // meanwhile.
        Assert.Equal(19, Player.fateLevel.Value);
    }

    [Fact]
    public void Opening_the_window_catches_up_with_a_star_that_a_restart_cut_short()
    {
        (Player.fateLevel.Value, Player.fateNowExp.Value, Player.fateGuide.Value) = (10, 2_000, 1);
        Open();
        // Level 10 is where the star was cut short. Opening alone must move it on to 11 and the
        // guide from 1 to 2, without any click on the light.
        Assert.Equal((11, 2), (Player.fateLevel.Value, Player.fateGuide.Value));
        Assert.NotNull(Live("understood"));
    }

    [Fact]
    public void A_place_takes_a_skill_that_is_owned_and_each_only_once()
    {
        Player.fateLevel.Value = 55;
        Player.skillLevel[14].Value = 3;
        Open();
        Put(0, 14);
        Assert.Equal((14, -1, -1), (Player.fateSkill[0].Value, Player.fateSkill[1].Value, Player.fateSkill[2].Value));
        Put(1, 14);
        // At level 55 place 2 is not open, so Put doesn't choose a skill there and 14 stays where
        // the call before moved it. That second call also had to empty place 0, since a skill
        // holds one place at a time.
        Put(2, 14);
        Assert.Equal((-1, 14, -1), (Player.fateSkill[0].Value, Player.fateSkill[1].Value, Player.fateSkill[2].Value));
        // Skill 3 was given no level, unlike 14, so the choice must leave the place empty.
        Put(0, 3);
        Assert.Equal(-1, Player.fateSkill[0].Value);

        _game.Close(Fate);
        Open();
        // The list of skills must not still be showing when the window is opened afresh.
        Assert.False(Windows.Find(Fate)!.Find<SkillChoice>().Active);
    }

    [Fact]
    public void Spare_copies_are_unravelled_with_one_press()
    {
        (Player.characterAwakeningArr[30].Value, Player.characterCount[30].Value) = (10, 7);
        Open();
        Windows.Find(Fate).Find<TabPages>().Show(1);
        _game.Run(.4);
        _game.Click(Live("unravel"));
        Assert.Equal(0, Player.characterCount[30].Value);
        // Seven copies may give from 7 to 14, that is one to two each on average, so the test
        // doesn't depend on the exact draw.
        Assert.InRange(Player.fateMaterial[2].Value, 7, 14);
        Assert.True(Windows.IsOpen(GameScenePopupIndex.ItemEarnPopup));
        _game.Run(1);
        Check("unravelled");
        _game.Close(GameScenePopupIndex.ItemEarnPopup);
        Assert.False(Live("unravel").Interactable);
        Check("nothing-left");
    }

    [Fact]
    public void A_pack_of_the_fate_shop_is_sold_out_once_it_was_bought()
    {
        Open();
        _game.Click(Live("shop"));
        _game.Run(.5);
        var shop = Windows.Find(GameScenePopupIndex.FateShopPopup);
        // Written while the shop is already open: the card has to notice the purchase by itself
        // within the next tenth of a second.
        Player.fatePackBuyCnt[2].Value = 1;
        _game.Run(.1);
        Screens.Check(_game, shop, "fate-shop", 1920, 1080);
        string[] soldOut = [.. shop.Everything().OfType<ProductCard>().Where(IsSoldOut).Select(static card => card.Name)];
        Assert.Equal(["vardolin_thread_2"], soldOut);

        // Only a live label counts, since a card may hold the sold-out label without showing it.
        static bool IsSoldOut(ProductCard card) =>
            card.Everything().OfType<Label>().Any(static label => label.IsLive && label.Term == "Kit/SoldOut");
    }

    [Fact]
    public void Everything_fits_at_any_level()
    {
        // The remainders mix the cases: skill levels run from 0 to 4, and the copies below are 0,
        // 1,000 or 2,000.
        for (int i = 0; i < 24; i++) Player.skillLevel[i].Value = i % 5;
        for (int i = 0; i < 116; i++) (Player.characterAwakeningArr[i].Value, Player.characterCount[i].Value) = (10, i % 3 * 1_000);
        Player.fateMaterial[3].Value = 23;
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            (Player.fateLevel.Value, Player.fateNowExp.Value) = (44, 12_345);
            Player.subCharacterEquipArr[0].Value = 32;
            Open();
            _game.Run(1);
            Check($"knots-{language}");
            for (int star = 0; star <= FateStars.Count; star++)
            {
                // Gives the last level before each next star: star 0 is 9, star 4 is 49, and the
                // cap keeps the last rounds from passing the full level.
                int level = Math.Min(star * 10 + 9, FateGrowth.FullLevel);
                (Player.fateLevel.Value, Player.fateNowExp.Value) = (level, star % 3 * 40_000);
                (Player.fateMaterial[0].Value, Player.fateMaterial[1].Value, Player.fateMaterial[2].Value) = (1_240, star % 2 * 86, 123_456_789);
                Player.fateSkill[0].Value = star > 0 ? 14 : -1;
                Open();
                Check($"star{star}-{language}");
            }
            Live("place1").Click();
            Check($"skills-{language}");
            _game.Press(Key.Escape);
            Live("help").Click();
            Check($"growth-{language}");
            _game.Press(Key.Escape);
            Windows.Find(Fate).Find<TabPages>().Show(1);
            Check($"unravel-{language}");
            Live("help").Click();
            Check($"odds-{language}");
            _game.Press(Key.Escape);
            // The window stays open into the next language, so it has to be back on the first page
            // before the knots are checked again.
            Windows.Find(Fate).Find<TabPages>().Show(0);
        }
    }

    [Fact]
    public void A_skill_that_waits_for_its_place_may_go_to_one_of_fate()
    {
        (Player.fateLevel.Value, Player.questGuideNumber.Value, Player.playerLevel.Value, Player.skillLevel[5].Value) = (12, 230, 210, 1);
        var window = _game.Open(GameScenePopupIndex.EquipmentPopup);
        window.Find<TabPages>().Show("Party/Skills");
        _game.Run(.4);
        Screens.Check(_game, window, "fate-skills-tab", 1920, 1080);
        _game.Click(Live("skill5", GameScenePopupIndex.EquipmentPopup));
        _game.Click(Live("equip", GameScenePopupIndex.EquipmentPopup));
        _game.Click(Live("fate0", GameScenePopupIndex.EquipmentPopup));
        Assert.Equal(5, Player.fateSkill[0].Value);
        // The skill has found its place by now, so this click has nothing to put down and leads to
        // the fate window instead.
        _game.Click(Live("fate1", GameScenePopupIndex.EquipmentPopup));
        Assert.True(Windows.IsOpen(Fate));
    }

    void Open() => _game.Open(Fate);

    void Check(string name)
    {
        _game.Run(.4);
        Screens.Check(_game, Windows.Find(Fate), "fate-" + name, 1920, 1080);
    }

    /// <summary>
    /// Tries to put a skill into a place by clicks alone. A closed place offers no list, so the
    /// skill is clicked only where FateSkills.IsOpen allows it. Escape then closes whatever is on
    /// top; if that was the window itself, it is opened again so that the next call finds its
    /// buttons.
    /// </summary>
    void Put(int place, int skill)
    {
        _game.Click(Live($"place{place}"));
        if (FateSkills.IsOpen(place)) _game.Click(Live($"skill{skill}"));
        _game.Press(Key.Escape);
        if (!Windows.IsOpen(Fate)) Open();
    }

    static Button Live(string name, GameScenePopupIndex window = Fate) => HeadlessGame.ButtonOf(name, window);
}
