namespace Tarnwick.Game.Features.Platform;

public class BadWordTests
{
    [Theory]
    [InlineData("What the FUCKING slime", "What the ****ING slime")]
    [InlineData("shit, missed", "****, missed")]
    [InlineData("개새끼야", "***야")]
    [InlineData("Yoshitaka of Scunthorpe has a reputation", null)]
    [InlineData("시발점에서 만나요", null)]
    [InlineData("Désolée, je suis en retard", null)]
    public void Good_words_keep_what_bad_ones_lose(string text, string? masked)
    {
        var words = new BadWords();
        Assert.Equal(masked ?? text, words.Mask(text));
        Assert.Equal(masked != null, words.Contains(text));
    }
}
