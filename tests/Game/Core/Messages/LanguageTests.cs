/*
 * Starts headless games with a given device language and checks which language, texts and server
 * region result. A stored choice outweighs the device. The test of the next start runs two games
 * in turn on one temporary folder, which is how the choice gets from the first to the second.
 */
namespace Tarnwick.Game.Core;

public sealed class LanguageTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick-language-").FullName;

    /// <summary>
    /// A language can be known and still have no texts of its own: ru-RU gives RUS with the English
    /// texts, while hi-IN falls back to ENG altogether.
    /// </summary>
    [Theory]
    [InlineData(null, "ENG", "en")]
    [InlineData("fr-CA", "FRA", "fr")]
    [InlineData("zh-HK", "TWN", "tw")]
    [InlineData("ru-RU", "RUS", "en")]
    [InlineData("hi-IN", "ENG", "en")]
    public void A_first_start_speaks_the_language_of_the_device(string? device, string name, string texts)
    {
        using var game = new HeadlessGame(new() { DeviceLanguage = device });
        Assert.Equal(name, TD.GetLanguageType().Name);
        Assert.Equal(texts, game.Scene.Terms.Language);
    }

    [Fact]
    public void A_chosen_language_shows_at_once_and_at_the_next_start()
    {
        // This game has to be disposed before the next one opens the same folder. The device stays
        // Korean in both, so only the stored choice can explain the German text at the second
        // start.
        using (var game = new HeadlessGame(new() { DataFolder = _folder, DeviceLanguage = "ko-KR" }))
        {
            Assert.Equal("네", TD.POPUP_OK);
            TD.ResetLanguage(TD.Languages.Single(static language => language.Name == "GER").Value);
            Assert.Equal("Gratis", TD.GetPriceString(0));
        }
        using var next = new HeadlessGame(new() { DataFolder = _folder, DeviceLanguage = "ko-KR" });
        Assert.Equal("Ja", TD.POPUP_OK);
    }

    /// <summary>Europe is closed to an Italian; only who has played before goes to Japan instead. The World is never closed.</summary>
    [Theory]
    [InlineData(-1, -1, 7)]
    [InlineData(10, -1, 3)]
    [InlineData(10, 8, 8)]
    [InlineData(10, 6, 7)]
    [InlineData(10, 3, 3)]
    public void A_player_whose_region_is_closed_goes_to_an_open_one(int language, int savedRegion, int region)
    {
        using var game = new HeadlessGame(new() { DeviceLanguage = "it-IT" });
        DB_Pref.Store.Set("GAME_LANGUAGE", language);
        DB_Pref.Store.Set("GAME_LOCAL", savedRegion);
        ZtGameSetting.Ins.i_open_japan = ZtGameSetting.Ins.i_open_global = 1;
        // The game settled language and region when it started, before these values were stored,
        // so Init has to run again. A saved region of 8 or 3 is kept and 6 becomes 7; with -1 for
        // the region, language -1 leads to 7 and language 10 to 3.
        TD.Init();
        Assert.Equal(region, SignedIn.Ins.iServerRegion);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
