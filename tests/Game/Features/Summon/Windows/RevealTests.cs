/*
 * Plays the summon windows in a headless scene, from the click on the price to the last card.
 * Input goes in as clicks, keys and GoBack, and Run gives the animations time before anything is
 * checked. Cards and Large search the scene anew at each use, so they tell what is on screen at
 * that moment. MoveOnUntilOver clicks large pictures away until the batch in Summons is over.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Summons as the player has them: from the button to the last card.</summary>
public sealed class RevealTests : IDisposable
{
    readonly HeadlessGame _game = new(new());

    /// <summary>
    /// The searches below start at the scene's root, so the layer that carries the popup windows
    /// has to hang there.
    /// </summary>
    public RevealTests() => _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static Summons Summons => Summons.Ins;

    /// <summary>
    /// Not a list but a search: each use walks the scene again, and cards of a removed batch drop
    /// out by themselves.
    /// </summary>
    IEnumerable<RevealPlace> Cards => _game.Scene.Root.Everything().OfType<RevealPlace>();

    /// <summary>
    /// Only a picture at full alpha counts; one that is fading in or out gives null.
    /// </summary>
    LargePicture? Large => _game.Scene.Root.Everything().OfType<LargePicture>().FirstOrDefault(static picture => picture.Alpha == 1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_newcomer_draws_ten_turns_the_cards_meets_somebody_and_draws_again()
    {
        Player.characterSummonTicket.Value = 20;
        _game.Open(GameScenePopupIndex.GachaPopup);
        _game.Click(_game.Find<PriceButton>("character summon"));
        Assert.Equal(10, Player.characterSummonTicket.Value);
        // Neither Escape nor going back may close the window while the cards are being laid.
        _game.Press(Key.Escape);
        PopupManager.instance.GoBack();
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.CharacterSummonPopup));

        _game.Run(1);
        Assert.All(Cards, static card => Assert.False(card.IsOpen));
        _game.Click(Cards.First());
        _game.Run(1);
        Assert.NotNull(Large);
        // A click turns only the card it hits; the large picture comes on top of that.
        Assert.Single(Cards, static card => card.IsOpen);
        // Going back now takes away the picture alone and leaves the window with its unopened
        // cards.
        PopupManager.instance.GoBack();
        _game.Run(.1);
        Assert.Null(Large);
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.CharacterSummonPopup));

        _game.Click(_game.Find<Button>("main"));
        MoveOnUntilOver();
        Assert.All(Summons.Batch!.Cards, static card => Assert.True(CharacterInfo.IsOwned(card.Index)));
        _game.Click(PopupManager.instance.Find(GameScenePopupIndex.CharacterSummonPopup)!.Find<PriceButton>("draw 10"));
        Assert.Equal(0, Player.characterSummonTicket.Value);
        // Ten and not twenty: the cards of the first draw have left the table.
        Assert.Equal(10, Cards.Count());
    }

    [Fact]
    public void A_click_lays_the_rest_at_once_and_nobody_new_is_missed()
    {
        Player.summonProduction.Value = true;
        Player.characterSummonTicket.Value = 30;
        Summons.Summon(SummonKind.Heroines, 30);
        // So short a time that the cards are still being laid, which is what the click has to cut
        // short.
        _game.Run(.05);
        _game.Scene.Settle();
        _game.Scene.Input.PointerDown(new(960, 500));
        _game.Scene.Input.PointerUp(new(960, 500));
        _game.Run(.1);
        // The hold ends only when all cards are laid, so its absence this early shows that the
        // click worked.
        Assert.False(PopupManager.instance.IsHeld);
        int met = MoveOnUntilOver();
        // Hurrying skips the laying but no meeting: there is one large picture for each card
        // marked as new.
        Assert.Equal(Summons.Batch!.Cards.Count(static card => card.IsNew), met);
    }

    [Fact]
    public void Power_that_would_tell_who_lies_there_waits_for_the_last_card()
    {
        var toast = _game.Scene.Root.Add(new PowerToastPopup());
        ReachLevel(2);
        Player.characterSummonTicket.Value = 10;
        Summons.Summon(SummonKind.Heroines, 10);
        _game.Run(1);
        // Power rises while the cards lie closed. The toast must stay hidden, then appear once
        // OpenAll has turned the last one.
        ReachLevel(3);
        Assert.Equal(0, toast.Alpha);
        Summons.OpenAll();
        _game.Run(.5);
        Assert.Equal(1, toast.Alpha);

        // Sets the level, sends both announcements by hand and leaves the toast .3 seconds to
        // react.
        void ReachLevel(int level)
        {
            Player.playerLevel.Value = level;
            GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
            GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
            _game.Run(.3);
        }
    }

    [Fact]
    public void Past_the_guide_the_quest_still_settles_which_page_opens()
    {
        // Starts just past the guide and moves on until a quest asks for weapons; there must be
        // such a quest among the later ones.
        Player.questGuideNumber.Value = QuestManager.instance.Guide.Count;
        while (!QuestManager.instance.Asks(EQuestType.WeaponGacha)) Player.questGuideNumber.Value++;
        // With no page asked for, the quest decides. A page asked for wins over it, but only that
        // once, as the third call shows.
        Assert.Equal("Summon/Gear", Page(null));
        Assert.Equal("Party/Skills", Page("Party/Skills"));
        Assert.Equal("Summon/Gear", Page(null));

        string Page(string? asked)
        {
            var pages = _game.Open(GameScenePopupIndex.GachaPopup, asked).Find<TabPages>();
            _game.Close(GameScenePopupIndex.GachaPopup);
            // Turns the chosen position into a name; the array has to keep the order of the
            // window's tabs.
            return new[] { "Menu/Heroines", "Summon/Gear", "Party/Skills" }[pages.Chosen];
        }
    }

    [Fact]
    public void Gear_lands_by_itself_and_the_same_follows_while_it_can_be_paid()
    {
        (Player.weaponSummonTicket.Value, Player.summonProduction.Value, Player.questGuideNumber.Value) = (25, true, 100);
        Summons.Summon(SummonKind.Weapons, 10);
        _game.Run(.2);
        _game.Scene.Settle();
        _game.Find<Toggle>("repeat").Turn();
        _game.Run(5);
        // Nobody opened a card here. Of 25 tickets ten went to the first draw and ten to the
        // repeat, and the 5 left ended it.
        Assert.Equal((5, false), (Player.weaponSummonTicket.Value, Summons.Repeats));
    }

    [Theory]
    [InlineData(1, 1920)]
    [InlineData(10, 1920)]
    [InlineData(30, 2520)]
    [InlineData(112, 1920)]
    [InlineData(112, 2520)]
    public void However_many_cards_fit_the_table(int count, int width)
    {
        _game.Scene.View.Fit(width, 1080);
        // The margins leave a table from 40 to the width less 40, and from 84 down to 1080 - 140 =
        // 940. The checks below allow one unit of rounding on each side.
        var run = _game.Scene.Root.Add(new RevealRun(new Node(), new(40, 84, 40, 140)));
        run.Deal([.. Enumerable.Range(0, count).Select(static i => new RevealCard(RevealLight.OfThing(i % 6), static () => new Node()))], isFaceUp: true, .86f);
        _game.Run(3);
        SKRect[] boxes = [.. Cards.Select(static card => card.BoundsOnCanvas)];
        Assert.All(boxes, box => Assert.True(box.Left >= 39 && box.Top >= 83 && box.Right <= width - 39 && box.Bottom <= 941 && box.Width > 80, $"{box}"));
        // Compares each card with the one dealt before it; with a single card there is nothing to
        // compare.
        for (int i = 1; i < count; i++) Assert.False(boxes[i].IntersectsWith(boxes[i - 1]));
    }

    /// <summary>Clicks large pictures away and tells how many there were.</summary>
    int MoveOnUntilOver()
    {
        int met = 0;
        // Gives up after 600 steps of .1, a minute of game time, and the assert after the loop
        // then fails instead of hanging.
        for (int i = 0; i < 600 && !Summons.Batch!.IsOver; i++)
        {
            _game.Run(.1);
            if (Large is null) continue;
            // Counts right only if a clicked picture has left full alpha by the next step, or it
            // would be counted twice.
            met++;
            _game.Click(Large);
        }
        Assert.True(Summons.Batch!.IsOver);
        return met;
    }
}
