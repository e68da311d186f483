/*
 * Checks the messages in each language of TD.Languages, first as data and then on the screen. The
 * data test compares each row of the table with its English text. The screen test opens some long
 * messages as boxes in the main scene and passes each to the screen check under a name of its own.
 */
using System.Text.RegularExpressions;
using Tarnwick.Game.App;
using Tarnwick.Game.Texts;

namespace Tarnwick.Game.Core;

public partial class MessageTests
{
    static readonly CsvTable Messages = CsvTable.FromResource(typeof(GameTexts).Assembly, "Texts/messages.csv");

    public static TheoryData<string> Languages => [.. TD.Languages.Select(static language => language.Texts)];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_message_has_its_text_and_places(string language)
    {
        var terms = new TextTable();
        GameTexts.AddTo(terms);
        terms.Language = language;
        foreach (var message in Messages.Rows)
        {
            string term = message.Text("term");
            Assert.True(terms.IsTranslated(term), $"{term} has no text in {language}.");
            // The places are compared as sorted lists, so a translation may change their order but
            // may not lose, rename or double one: "{a} of {b}" agrees with "{b}: {a}", but not
            // with "{a}".
            Assert.Equal(PlacesOf(message.Text("en")), PlacesOf(terms[term]));
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void The_longest_messages_fit_their_boxes(string language)
    {
        using var game = new HeadlessGame();
        // Set before the scene loads and before the TD texts below are read, because those are
        // passed on as finished strings.
        game.Scene.Terms.Language = language;
        var scene = game.Game.Load(new MainScene());
        game.Run(.1);
        Show("trouble", TD.SERVER, TD.MESSAGE_NETWORK_UNKNOWN_ERROR, TD.RETRY, TD.GAME_EXIT);
        Show("update", TD.UPDATE_NEEDED, TD.UPDATE_GOTO_MARKET, TD.GO_UPDATE, TD.GO_CAFE);
        Show("notices", TD.ALARM, TD.ALARM_NEED_APP_SETTING, TD.POPUP_OK, TD.POPUP_CANCEL);
        Show("amounts", TD.TITLE_ERROR, TD.GAME_A_QUANTUM_DATA_ISSUE, TD.SOLUTION, TD.CANCEL);

        void Show(string name, string title, string message, string ok, string cancel)
        {
            UI_PopUp.MakePopUp_OK_CANCEL(title, message, ok, static () => { }, cancel, static () => { });
            // The box gets half a second to open before it is checked, and it is answered before
            // the next one is shown.
            game.Run(.5);
            Screens.Check(game, scene.UI, $"message-{name}-{language}", 1280, 720);
            game.Answer();
        }
    }

    static IEnumerable<string> PlacesOf(string text) => Places().Matches(text).Select(static place => place.Value).Order();

    /// <summary>
    /// Matches only word characters between the braces, so {0} and {name} count as places, but one
    /// with a format such as {0:N0} does not.
    /// </summary>
    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Places();
}
