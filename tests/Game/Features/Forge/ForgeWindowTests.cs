/*
 * Plays the forge through the main scene. A test prepares the player data, calls Enter to load the
 * scene, then presses keys or clicks and lets game time run, since windows and the reveal of an
 * item need time before they answer. Results are read from three sides that must agree: the
 * forge's state, the player data and the windows that are open. Look and Play are local helpers
 * that repeat one such round for many items or fight modes.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Hud;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Forging as a player does it: with keys and clicks on the main screen and in its windows.</summary>
public sealed class ForgeWindowTests : ForgeTest
{
    static PopupManager Windows => PopupManager.instance;
    static bool IsWindowOpen => Windows.IsOpen(GameScenePopupIndex.RanodmEquipSlotPopup);
    RanodmEquipSlotPopup Window => Game.Find<RanodmEquipSlotPopup>();

    [Fact]
    public void A_newcomer_collects_orichalcum_and_puts_on_what_ten_presses_of_C_make()
    {
        Enter(quest: 2);
        // The stored time is the moment when the gathered material is full. Sixty seconds ahead,
        // then a run of 61, therefore gives a full load.
        Player.equipMaterialTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(60);
        Game.Run(61);
        Game.Click(Game.Find<Button>("orichalcum"));
        Game.Run(.5);
        int before = Player.equipMaterial.Value;
        Game.Click(Game.Find<RandomEquipMaterialPopup>().Find<Button>("main"));
        Assert.InRange(Player.equipMaterial.Value - before, 95, 97);
        Windows.HidePopupAll();
        Game.Run(.5);

        var power = PlayerStatManager.instance;
        // While places are empty, new items are made for them, so every press must add one worn
        // item and raise the power.
        for (int i = 1; i <= Places; i++)
        {
            double was = power.Power;
            Game.Press(Key.C);
            // The item can be decided on only after its reveal, which takes over two seconds.
            Game.Run(2.8);
            Assert.True(IsWindowOpen);
            Game.Click(Window.Find<Button>("equip"));
            Game.Run(.5);
            Assert.Equal(i, Worn.Count(static item => item.IsThere));
            Assert.True(power.Power > was);
        }
    }

    [Fact]
    public void Runs_go_on_beside_another_window_and_what_they_keep_waits()
    {
        WearPlainItems();
        Player.equipMaterial.Value = 10_000;
        Player.anvilLevel.Value = 12;
        // The quick look shortens the reveal to little more than a second, which lets more than
        // three items be made in the ten seconds below.
        Player.equipAccelNum.Value = 1;
        Enter(quest: 253);
        Game.Press(Key.D3);
        Game.Run(.5);
        Game.Click(Window.Find<Tabs>()[(int)ForgePage.Anvil]);
        Game.Click(Window.Find<Button>("grade4"));
        Game.Click(Window.Find<Button>("wish0"));
        Game.Click(Window.Find<Button>("stat0"));
        Game.Click(Window.Find<Button>("stat1"));
        Game.Press(Key.Escape);
        // Only the first wish was opened, yet the second stat landed in the second slot: a pick
        // moves on to the next slot, and the third stays null.
        Assert.Equal((4, 0, 1, null), (Forge.Wishes.Grade, Forge.Wishes.Stats[0], Forge.Wishes.Stats[1], Forge.Wishes.Stats[2]));
        Game.Click(Window.Find<Button>("start"));
        int made = Player.allCreateCount.Value;

        // Another window takes the place of the forge's, and the run must go on without it.
        Game.Press(Key.D1);
        Game.Run(10);
        Assert.True(Player.allCreateCount.Value > made + 3);
        Assert.Equal((ForgeState.Running, false), (Forge.State, IsWindowOpen));
        // After this press the run is over. What it kept must wait without bringing up the forge
        // window.
        Game.Press(Key.C);
        Game.Run(3);
        Assert.Equal((ForgeState.Waiting, false), (Forge.State, IsWindowOpen));
    }

    [Fact]
    public void What_a_run_finds_shows_itself_over_the_wishes()
    {
        WearPlainItems();
        Player.equipMaterial.Value = 10;
        Enter(quest: 253);
        Game.Press(Key.D3);
        Game.Run(.5);
        Forge.StartCreateEquip();
        Game.Click(Window.Find<Button>("grade"));
        Assert.True(Window.Find<WishSheet>().Active);
        // How many strikes it takes to find something is up to chance, so the test waits for the
        // state and not for a fixed time.
        Game.RunUntil(static () => Forge.State == ForgeState.Waiting);
        Game.Run(.5);
        Game.Click(Window.Find<Button>("equip"));
        // The plain items were given no level, so a level above 0 can only belong to the item the
        // run found.
        Assert.Contains(Worn, static item => item.Level > 0);
    }

    [Fact]
    public void Of_three_kept_items_one_is_worn_in_another_preset_one_is_dismantled_and_one_is_still_there()
    {
        WearPlainItems();
        Player.hammerLevel.Value = 20;
        // Grades 5, 4 and 3 fix the order, as the best waits first: kept0 is the item for place 0.
        for (int i = 0; i < 3; i++) ForgeRoll.Fill(Player.createForgeList[i], ForgePlace.All[i], ForgeGrade.All[5 - i]);
        // Takes up the records just written by hand, so that the forge knows it has items waiting.
        Forge.Begin();
        Enter(quest: 253);
        Game.Press(Key.C);
        Game.Run(1);
        Game.Press(Key.D2, command: true);
        Game.Run(.5);
        Assert.Equal(1, ForgePresets.Current);
        Game.Click(Game.Find<Button>("kept0"));
        Game.Run(.5);
        Game.Click(Window.Find<Button>("equip"));
        Game.Run(.5);
        Assert.Equal((1, 2), (Worn.Count(static item => item.IsThere), Waiting.Length));

        Game.Press(Key.D1, command: true);
        // At 1000 the worn items beat the kept ones, and dismantling then asks no question that
        // would hold up the click.
        foreach (var worn in Worn) worn.Record.MainN.Value = 1000;
        Game.Run(.5);
        Game.Click(Game.Find<Button>("kept0"));
        Game.Run(.5);
        Game.Click(Window.Find<Button>("dismantle"));
        Game.Run(.5);
        string left = Assert.Single(Waiting).Name;
        // With an item still waiting, repeated presses may neither make another one nor decide
        // about this one.
        for (int i = 0; i < 5; i++) Game.Press(Key.C);
        Game.Run(3);
        Assert.Equal((left, ForgeState.Waiting), (Assert.Single(Waiting).Name, Forge.State));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Another_preset_in_a_boss_fight_asks_first(bool agrees)
    {
        WearPlainItems();
        Player.hammerLevel.Value = 20;
        // Gives preset 0 a clear lead in damage, so that the change to the bare preset 1 shows as
        // a drop.
        Player.presetForgeList[0][0].MainN.Value = 500;
        Enter(quest: 253);
        Game.Press(Key.D3);
        Game.Run(.5);
        BossButton.ChallengeBoss();
        Game.Run(.5);
        double damage = PlayerStatManager.statData[Stat.multiplyDamage];
        Game.Press(Key.D2, command: true);
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        var question = Assert.Single(boxes.Open);
        Assert.Equal((DungeonType.NORMAL_BOSS, 0), (CurrentFight.Ins.dungeonType, ForgePresets.Current));

        boxes.Press(question, question.Buttons[agrees ? 0 : 1]);
        Game.Run(.5);
        Assert.Equal((agrees ? DungeonType.NORMAL : DungeonType.NORMAL_BOSS, agrees ? 1 : 0), (CurrentFight.Ins.dungeonType, ForgePresets.Current));
        Assert.Equal(agrees, PlayerStatManager.statData[Stat.multiplyDamage] < damage);
        // The forge window was opened before the question, so its buttons must follow an agreement
        // and stay at 0 after a refusal.
        Assert.Equal(ForgePresets.Current, Window.Find<PresetButtons>().Index);
    }

    [Fact]
    public void What_comes_to_light_during_a_challenge_lies_on_the_anvil_afterwards()
    {
        Player.equipMaterial.Value = 1;
        Enter(quest: 253);
        var made = Game.Find<ForgedThing>();
        Game.Press(Key.C);
        Play(DungeonType.MINE);
        Assert.Equal((ForgeState.Waiting, false), (Forge.State, made.IsLive));
        Play(DungeonType.NORMAL);
        Assert.True(made.IsLive);
        Play(DungeonType.MINE);
        Assert.False(made.IsLive);

        // Three seconds are longer than a reveal, so the item struck before the first call comes
        // to light inside the mine.
        void Play(DungeonType mode)
        {
            EnemySpawnManager.instance!.SetDungeonType(mode);
            StageInitializer.InitStage(0, initBackground: true);
            Game.Run(3);
        }
    }

    /// <summary>A second press, or a double click, must never decide about an item.</summary>
    [Fact]
    public void Pressed_too_often_the_buttons_decide_nothing()
    {
        WearPlainItems();
        Player.equipMaterial.Value = 10;
        Enter(quest: 253);
        Game.Press(Key.D3);
        Game.Run(.5);
        var create = Window.Find<Button>("create");
        Game.Click(create);
        Game.Run(2.5);
        // While an item waits the create button is dead, and the key pressed next must not make a
        // second item either.
        Assert.Equal((false, 1), (create.IsLive, Player.allCreateCount.Value));
        Game.Press(Key.C);
        Assert.Single(Waiting);

        var made = Waiting[0].Record;
        float before = made.MainN.Value;
        var equip = Window.Find<Button>("equip");
        // No time passes between the clicks. Putting on swaps the two items, so a second swap
        // would bring the old value back; a changed value proves that only the first click
        // counted.
        equip.Click();
        equip.Click();
        Assert.NotEqual(before, made.MainN.Value);
    }

    /// <summary>Worn is a plain item of 10 and 10. Each press comes a second after the last one.</summary>
    [Theory]
    [InlineData(20, 20, 20)]
    [InlineData(20, 5, 20)]
    [InlineData(10, 10, 10)]
    [InlineData(5, 5, 10)]
    public void Enter_settles_a_new_item_once_it_has_been_seen(float damage, float main, float worn)
    {
        WearPlainItems();
        Enter(quest: 253);
        UnlockEffectManager.instance.Waiting.Clear();
        Game.Run(2);
        var place = ForgePlace.All[0];
        ForgeRoll.Fill(Player.createForgeList[0], place, ForgeGrade.All[0]);
        (Player.createForgeList[0].MainN.Value, Player.createForgeList[0].PartN.Value) = (damage, main);
        var own = RandomEquipManager.WornAt(place).Record;
        (own.MainN.Value, own.PartN.Value) = (10, 10);
        Forge.Begin();
        RandomEquipManager.ShowWaiting();
        Game.Run(.3);
        // After .3 seconds the item has not been seen long enough, so this press must change
        // nothing.
        Game.Press(Key.Enter);
        Assert.Equal((10, 1), (own.MainN.Value, Waiting.Length));
        // A better item takes more than one press: the first swaps it with the worn one, which
        // then waits to be broken down itself. Presses left over find nothing to settle and must
        // not open the chat.
        for (int i = 0; i < 3; i++)
        {
            Game.Run(1);
            Game.Press(Key.Enter);
        }
        Assert.Equal((worn, 0, false), (own.MainN.Value, Waiting.Length, Windows.IsOpen(GameScenePopupIndex.ChatPopup)));
        // After a pause with nothing waiting, Enter belongs to the chat again.
        Game.Run(2.5);
        Game.Press(Key.Enter);
        Assert.True(Windows.IsOpen(GameScenePopupIndex.ChatPopup));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void Whatever_it_shows_no_word_is_cut(string language)
    {
        Player.hammerLevel.Value = 61;
        Player.anvilLevel.Value = 24;
        Enter(quest: 253);
        Game.Scene.Terms.Language = language;
        foreach (var place in ForgePlace.All) ForgeRoll.Fill(RandomEquipManager.WornAt(place).Record, place, ForgeGrade.All[ForgeGrade.Myth]);
        foreach (var place in ForgePlace.All)
        {
            ForgeRoll.Fill(Player.createForgeList[0], place, ForgeGrade.All[ForgeGrade.Legend]);
            Look($"new item {place.Number}");
            // A grade of -1 marks a record as empty, so the second look shows the worn item alone.
            // StepItem then moves on to the next place.
            Player.createForgeList[0].Rare.Value = -1;
            Look($"worn {place.Number}");
            Window.StepItem(1);
        }
        for (int i = 0; i < Places; i++) ForgeRoll.Fill(Player.createForgeList[i], ForgePlace.All[i], ForgeGrade.All[i + 2]);
        Look("list");
        foreach (var record in Player.createForgeList) record.Rare.Value = -1;
        Forge.Begin();
        Windows.Popup(GameScenePopupIndex.RanodmEquipSlotPopup, ForgePage.Anvil);
        for (int stat = 0; stat < ForgeSubStat.All.Count; stat++)
        {
            // The remainder keeps the slot in range, so each sub stat gets shown in one of the few
            // slots.
            Forge.Wishes.Wish(stat % ForgeWishes.MostStats, stat);
            Look($"wish {stat}");
        }
        Forge.Wishes.Wish(0, null);
        Look("anvil");
        Game.Click(Window.Find<Button>("wish0"));
        Look("wishes");

        void Look(string name)
        {
            // The records were changed behind the forge's back, so its state is read from them
            // anew. The window is opened only if closed, which keeps the page a test has chosen.
            Forge.Begin();
            if (!IsWindowOpen) Windows.Popup(GameScenePopupIndex.RanodmEquipSlotPopup);
            Game.Run(.3);
            Screens.Check(Game, Window, $"{name}-{language}", 1920, 1080);
        }
    }

    void Enter(int quest)
    {
        // Written before the scene is loaded, so that it starts with this character and quest.
        Player.fSelCha.Value = Player.equippedCharacter.Value = 28;
        Player.questGuideNumber.Value = quest;
        Game.Game.Load(new MainScene());
        Game.Run(1);
        // Switched off so that no talk lies over what the tests click.
        Game.Find<TalkLayer>().Active = false;
    }
}
