using Tarnwick.Game.App;

namespace Tarnwick.Game.UI;

/// <summary>Shows all that isn't a window, at each size, in English, Korean and the languages that are looked at.</summary>
public class NoticeWalkTests
{
    static readonly (int Width, int Height)[] Sizes = [(1920, 1080), (1280, 720), (2560, 1080)];

    static readonly string[] Languages = ["en", "ko", .. Translations.Looked];

    static readonly Dictionary<string, Action<HeadlessGame>> Notices = new()
    {
        ["question"] = static _ => UI_PopUp.MakePopUp_OK_CANCEL("Merge all?", "Weapons of the same kind become one of the next rank."),
        ["three answers"] = static _ => UI_PopUp_Server.MakePopUp("Server notice", "The shop is closed for an hour.\nThank you for your patience."),
        ["toast"] = static _ => UI_Controller.Ins.ShowToastForScene("TD/FUNCTION_DEVELOPING"),
        ["wait"] = static _ => UI_Controller.Ins.ShowProgressBar_Payload(),
        ["rewards"] = static _ => ItemEarnPopup.ShowPopup(
        [
            new("diamond", 1500), new("money", 842_000_000), new("characterTicket", 10), new("heroCoin", 5_200_000),
            new("enchantStone", 24_000), new("abilityDice", 300), new("equipMaterial", 20), new("treasureIslandKey", 3),
        ]),
        ["few rewards"] = static _ => ItemEarnPopup.ShowPopup([new("characterUR", 1, 36), new("weapon", 1, 25), new("nothing known", 3)]),
        ["many rewards"] = static _ => ItemEarnPopup.ShowPopup([.. Enumerable.Range(0, 28).Select(static i => new ItemEarnDataContainer("ring", i + 1, i))]),
        ["item"] = static _ => ItemInfoPopup.SetItemInfo_Int(GoodsType.EquipMaterial),
        ["talk"] = static _ => UI_NpcPopUp.MakePopUp(new("Suzu", "You came! The old anvil still sings when nobody listens. Shall we wake it together?", NpcLine.PortraitOf(16))
        {
            Ok = new("Let's go"), Cancel = new("Later"),
        }),
        ["talk of a friend"] = static _ =>
        {
            DB_PlayerGameData.Ins.npcDialogueRewardCnt.Value = 4;
            UI_NpcPopUp.MakePopUp(new("Suzu", "Do you remember our first forge?", NpcLine.PortraitOf(31)) { Ok = new("I do") }).ReflashGage(145);
        },
        ["banner"] = static _ => UnlockEffectManager.instance.Announce(UnlockEffectManager.unlockType.Seal),
        ["keys"] = static game => game.Press(Key.F1),
        ["pointer"] = static _ => DB_PlayerGameData.Ins.questGuideNumber.Value = 11,
        ["tip"] = static game => game.Scene.Input.PointerMoved(new(game.Scene.View.Width - 80, 46)),
        // they show for a second only
        ["earned"] = static game => game.Stepped = static () =>
        {
            foreach (var (icon, count) in new[] { ("enchantStone", 26d), ("EquipMaterial", 1d), ("coin", 12_048_000d) }) EarningItemsLayoutGroup.instance.AddItem(icon, count);
        },
    };

    public static TheoryData<string> Names => [.. Notices.Keys];

    [Fact]
    public void The_main_screen_fits_with_all_that_opens_on_it()
    {
        foreach (string language in Languages)
        {
            using var game = new HeadlessGame();
            LatePlayer.Begin();
            game.Scene.Terms.Language = language;
            game.EnterQuietly();
            foreach (var (width, height) in Sizes) Screens.Check(game, game.Scene.Root, $"main-{language}-{width}x{height}", width, height);
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Fits_every_screen_and_language(string notice)
    {
        foreach (string language in Languages)
        {
            using var game = new HeadlessGame();
            game.Scene.Terms.Language = language;
            var scene = game.Game.Load(new MainScene());
            game.Run(.1);
            Notices[notice](game);
            game.Run(1);
            foreach (var (width, height) in Sizes) Screens.Check(game, scene.UI, $"{notice}-{language}-{width}x{height}", width, height);
        }
    }
}
