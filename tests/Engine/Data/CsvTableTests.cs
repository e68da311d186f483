namespace Tarnwick.Engine;

public class CsvTableTests
{
    [Fact]
    public void Reads_quotes_line_ends_and_typed_cells()
    {
        var row = Assert.Single(CsvTable.Parse("a.csv", "name,count,day,goods\r\n\"Say \"\"hi\"\",\nthen go\",12,Monday,gold;exp\r\n").Rows);
        Assert.Equal("Say \"hi\",\nthen go", row.Text("name"));
        Assert.Equal((12, DayOfWeek.Monday), (row.Int("count"), row.Enum<DayOfWeek>("day")));
        Assert.Equal(["gold", "exp"], row.List("goods"));
    }

    [Theory]
    [InlineData("a,b\n1\n", "a.csv, row 1: 1 cells for 2 columns")]
    [InlineData("b\n1\nx\n", "a.csv, row 2, b: 'x' is no Int32")]
    [InlineData("a\n1\n", "a.csv has no column 'b'")]
    public void A_fault_names_its_place(string text, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => CsvTable.Parse("a.csv", text).Read(row => row.Int("b"))).Message);
}
