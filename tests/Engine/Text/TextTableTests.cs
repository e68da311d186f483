namespace Tarnwick.Engine;

public class TextTableTests
{
    static TextTable Filled()
    {
        var terms = new TextTable();
        terms.Add(CsvTable.Parse("area", "term,en,ko\nNew/Ok,OK,확인\nNew/Left,{0:00}:{1:00} left,{1:00} 남음 {0}\nNew/Only,Only English,\n"));
        return terms;
    }

    [Fact]
    public void What_a_language_lacks_is_English_and_what_all_lack_is_the_term()
    {
        var terms = Filled();
        int told = 0;
        terms.LanguageChanged += () => told++;
        terms.Language = "ko";
        terms.Language = "ko";
        Assert.Equal(("확인", "Only English", "New/None", 1), (terms["New/Ok"], terms["New/Only"], terms["New/None"], told));
        terms.Language = "fr";
        Assert.Equal("OK", terms["New/Ok"]);
    }

    [Theory]
    [InlineData("{0:00}:{1:00}", "05:07")]
    [InlineData("{1} of {2}.", "7 of .")]
    [InlineData("no {place", "no {place")]
    [InlineData("plain", "plain")]
    public void Places_take_their_values_and_never_fail(string text, string filled) =>
        Assert.Equal(filled, TextTable.Fill(text, 5, 7));

    [Fact]
    public void Places_with_names_stand_beside_numbered_ones()
    {
        var terms = new TextTable();
        terms.Add(CsvTable.Parse("area", "term,en\nNew/Ring,Ring {level} of {0}\n"));
        Assert.Equal("Ring {7} of Dawn", terms.Format("New/Ring", new Dictionary<string, string> { ["level"] = "{7}" }, "Dawn"));
    }

    [Fact]
    public void A_term_with_two_texts_is_a_fault() =>
        Assert.Throws<FormatException>(() => Filled().Add(CsvTable.Parse("other", "term,en\nNew/Ok,Again\n")));
}
