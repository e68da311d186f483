namespace Tarnwick.Server;

public sealed class CommandLineTests
{
    static readonly Option Folder = new("--folder", "FOLDER", "keep all there"), Loud = new("--loud", null, "be heard"),
        Port = new("--port", "NUMBER", "listen there") { Takes = static text => ushort.TryParse(text, out _) };

    readonly CommandLine _line = new("Tarnwick", "1.2.3", Folder, Loud, Port);

    [Fact]
    public void What_it_understands_starts_the_program()
    {
        Assert.Null(_line.Read("--loud", "--folder", "my saves"));
        Assert.Equal("my saves", _line.Value(Folder));
        Assert.True(_line.Has(Loud));
        Assert.Null(_line.Value(Port));
    }

    /// <summary>Anything else would start on the real save.</summary>
    [Theory]
    [InlineData(0, "--port NUMBER", "--help")]
    [InlineData(0, "1.2.3", "--loud", "--version")]
    [InlineData(1, "'--fodler'", "--fodler", "elsewhere")]
    [InlineData(1, "'elsewhere'", "--loud", "elsewhere")]
    [InlineData(1, "FOLDER", "--folder")]
    [InlineData(1, "FOLDER", "--folder", "--loud")]
    [InlineData(1, "'many'", "--port", "many")]
    public void What_it_does_not_understand_gets_an_answer(int outcome, string said, params string[] args)
    {
        var answer = _line.Read(args);
        Assert.Equal(outcome, answer!.Outcome);
        Assert.Contains(said, answer.Words, StringComparison.Ordinal);
    }
}
