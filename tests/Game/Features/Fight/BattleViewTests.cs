/*
 * Checks what the battle view shows and that showing it doesn't change the fight. Tests that need
 * a running stage take a FightOnScreen, which seeds the battle's random numbers, and call Toughen
 * where the wave must survive; the others build a bare scene, a Lens or a DamageText. Effects and
 * numbers are put in by hand, and the layers are asked after a short Run or for a given time.
 */
using Tarnwick.Art.Effects;
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

public class BattleViewTests
{
    [Fact]
    public void A_fight_ends_alike_whether_anybody_looks_or_not()
    {
        Assert.Equal(Play(isSeen: false), Play(isSeen: true));

        // Plays ten seconds in twenty halves. Both calls start from the same seed, so a difference
        // in money, wave or position can only come from the view or from drawing. The tuple is
        // filled before the fight is disposed.
        static (decimal Money, int Wave, float X) Play(bool isSeen)
        {
            using var fight = new FightOnScreen(isSeen);
            for (int i = 0; i < 20; i++)
            {
                fight.Run(.5);
                if (isSeen) fight.Draw();
            }
            return (DB_PlayerGameData.Ins.money.Value, fight.Enemies.waveIndex, Player.instance!.x);
        }
    }

    [Fact]
    public void A_dialog_blurs_the_fight_even_where_it_stands_still()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new MainScene());
        // With the scene's clock paused, the blur has to come and go without scene time.
        game.Scene.Clock.TimeScale = GameClock.Paused;
        game.Open(GameScenePopupIndex.ExitPopup);
        Assert.Equal(1, game.Find<Camera>().Blur);
        PopupManager.instance.HidePopupAll();
        game.Run(.3);
        Assert.Equal(0, game.Find<Camera>().Blur);
    }

    [Theory]
    [InlineData(1920, 1080, 1, 384, 790)]
    [InlineData(1920, 1200, 1, 384, 910)] // more sky
    [InlineData(2560, 1080, 1, 512, 790)] // more road
    [InlineData(1920, 1080, 1192 / 1920f, 238, 788)] // beside a window
    public void The_leader_stands_on_the_road_at_a_fifth_of_the_room(int width, int height, float beside, float x, float y)
    {
        var lens = new Lens();
        lens.Aim(new(width, height), 10 + Lens.Ahead, beside, 1, beside);
        var at = lens.Place(10, -1.65f);
        Assert.Equal(x, at.X, 1f);
        Assert.Equal(y, at.Y, 1f);
    }

    [Fact]
    public void Lights_on_the_heroine_end_with_the_stage_and_with_the_players_wish_for_none()
    {
        using var fight = new FightOnScreen();
        fight.Toughen();
        var lights = fight.Find<EffectLayer>();
        var blessing = new ShownEffect("Prefabs/SkillEffect/Char_buff_skill_00", 0, 0, OnHeroine: true, Seconds: 20);
        BattleShow.Ins.Effects.Add(blessing);
        fight.Run(.1);
        Assert.True(lights.ShinesOnHeroine);
        // The effect was to last 20 seconds and has run for a tenth of one, so only the new stage
        // can have ended it.
        StageInitializer.InitStage(0, true);
        fight.Run(.1);
        Assert.False(lights.ShinesOnHeroine);

        DB_PlayerGameData.Ins.playEffect.Value = false;
        BattleShow.Ins.Effects.Add(blessing);
        fight.Run(.1);
        Assert.False(lights.ShinesOnHeroine);
    }

    [Theory]
    [InlineData("1,234,567", "1234567")]
    [InlineData("12B", "12B")]
    [InlineData("MISS", "MISS")]
    public void Damage_is_written_in_signs_that_have_a_picture(string text, string signs)
    {
        var number = new DamageText();
        number.InitDamageText(text);
        // A DamageText holds places in the table of signs, not characters, so they are turned back
        // into text here. The commas are gone by then.
        string shown = string.Concat(Enumerable.Range(0, number.Length).Select(place => DamageGlyphs.Signs[number[place]]));
        Assert.Equal(signs, shown);
    }

    [Fact]
    public void Numbers_make_room_for_newer_ones_and_a_new_skill_replaces_what_was_still_to_come()
    {
        using var fight = new FightOnScreen();
        fight.Toughen();
        var numbers = fight.Find<DamageNumbers>();
        var enemy = fight.Enemies.currentWave[0];
        numbers.Add(new(NumberKind.Skill, 100, 10, enemy, 0, 0), fight.Now);
        numbers.Add(new(NumberKind.Skill, 200, 3, enemy, 0, 0), fight.Now);
        // One number of the first skill is already out and stays; its other nine give way to the
        // three of the second.
        Assert.Equal(1 + 3, numbers.CountAt(fight.Now + .15));

        for (int i = 0; i < 150; i++) numbers.Add(new(NumberKind.Plain, i, 1, enemy, 0, 0), fight.Now);
        Assert.Equal(DamageNumbers.Most, numbers.CountAt(fight.Now));
        // CountAt is given a later moment, so the fight needn't run for the numbers to be over.
        Assert.Equal(0, numbers.CountAt(fight.Now + 2));
    }
}
