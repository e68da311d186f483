using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

public sealed class AbilitiesPanelTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static Node Window => PopupManager.instance.Find(GameScenePopupIndex.EquipmentPopup);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_held_reroll_stops_at_something_golden_and_all_is_there_the_next_day()
    {
        int dice;
        (int[] Locks, string[] Values) left;
        using (var game = Play())
        {
            (Player.questGuideNumber.Value, Player.characterAwakeningArr[0].Value, Player.abilityDice.Value) = (800, 150, 1_000_000);
            Open(game);
            game.Click(Window.Find<AbilitiesPanel>().Find<Button>("1"));
            game.Run(1);
            game.Hold(Window.Find<PriceButton>("reroll"), 120);
            Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open);
            Assert.Contains(Player.presetAbilityList[1], static slot => slot.Grade.Value >= 4);
            game.Press(Key.Escape);
            game.Run(.5);
            game.Click(Window.Find<RolledPlace>("place2"));
            Assert.True(Window.Find<RolledPlace>("place2").IsLocked);
            Screens.Check(game, Window, "abilities-en", 1920, 1080);
            (dice, left) = (Player.abilityDice.Value, Read());
        }
        using (var game = Play())
        {
            // before the fight drops new ones
            Assert.Equal((1, dice), (Player.abilityPresetIndex.Value, Player.abilityDice.Value));
            Open(game);
            Assert.Equivalent(left, Read());
            game.Scene.Terms.Language = "ko";
            Screens.Check(game, Window, "abilities-ko", 1280, 720);
        }
    }

    HeadlessGame Play() => new(new() { DataFolder = _folder, PlaysByItself = true });

    static void Open(HeadlessGame game)
    {
        game.EnterQuietly();
        game.Open(GameScenePopupIndex.EquipmentPopup);
        Window.Find<TabPages>().Show("Party/Abilities");
        game.Run(1);
    }

    static (int[], string[]) Read() =>
    (
        [.. Player.presetAbilityList[1].Select(static slot => slot.Lock.Value)],
        [.. Window.Everything().OfType<RolledPlace>().Select(static place => $"{place.Grade} {place.Find<Label>("value").Text}")]
    );
}
