namespace Tarnwick.Engine;

public class TextTests
{
    readonly TextSetter _setter = new(static () => new PictureShelf([]));

    [Theory]
    [InlineData("en", "the quick brown fox", 110, "the quick|brown fox")]
    [InlineData("en", "first\nsecond", 500, "first|second")]
    [InlineData("en", "unbreakablewords stay", 110, "unbreakab|lewords|stay")]
    [InlineData("ko", "한글은 띄어쓰기에서 줄을", 130, "한글은|띄어쓰기에서|줄을")]
    [InlineData("ja", "句読点。は行頭に", 63, "句読|点。は|行頭に")]
    [InlineData("ja", "風まで息を止めてるけど、感じる？", 230, "風まで息を|止めてるけど、感じる？")]
    [InlineData("ja", "風まで息を止めてるけど", 50, "風ま|で息|を止|めて|るけ|ど")]
    [InlineData("ja", "獲得スキル", 85, "獲得|スキル")]
    [InlineData("zh", "领取第12关奖励", 75, "领取|第12关|奖励")]
    [InlineData("zh", "中文「本」可以", 65, "中文|「本」|可以")]
    [InlineData("zh", "他说“你好”。", 63, "他说|“你|好”。")]
    [InlineData("zh", "命中\u00A0+5%", 75, "命|中\u00A0+5%")]
    [InlineData("de", "Event-Belohnungen: -5", 140, "Event-|Belohnungen:|-5")]
    [InlineData("fr", "Ça va\u00A0?", 50, "Ça|va\u00A0?")]
    [InlineData("en", "Armour -30% for 5 s, attack", 175, "Armour -30% for|5 s, attack")]
    [InlineData("ko", "아직 없어요. 28일 뒤", 120, "아직 없어요.|28일 뒤")]
    [InlineData("es", "Hasta el Nv. 12, en 2 h 5 min", 110, "Hasta el|Nv. 12, en|2 h 5 min")]
    public void Lines_break_where_each_language_allows(string language, string text, float width, string lines)
    {
        var shaping = new Shaping(language, static _ => 1);
        var glyphs = shaping.Shape(Markup.Read(text, 20, true));
        var found = LineBreaks.Find(BreakRules.WithWholeNumbers(text), glyphs, width).Select(line => text[StartOf(line)..EndOf(line)].Trim());
        Assert.Equal(lines, string.Join('|', found));

        int StartOf(Range line) => glyphs[line.Start.Value].At;
        int EndOf(Range line) => line.End.Value < glyphs.Count ? glyphs[line.End.Value].At : text.Length;
    }

    [Theory]
    [InlineData("en", "Dreaming Moon", 120, "Dreaming |Moon")]
    [InlineData("zh", "别打朋友。你有三颗心。", 200, "别打朋友。|你有三颗心。")]
    [InlineData("zh", "金币获取量 +20%", 110, "金币获取量 |+20%")]
    [InlineData("zh", "好，我们现在一起去钓鱼", 200, "好，我们现在|一起去钓鱼")]
    public void Lines_of_equal_length_break_no_word(string language, string text, float width, string lines)
    {
        var glyphs = new Shaping(language, static _ => 1).Shape(Markup.Read(text, 20, true));
        Assert.Equal(lines, string.Join('|', LineBreaks.FindEven(text, glyphs, width).Select(line => text[line])));
    }

    [Fact]
    public void Markup_changes_the_look_and_leaves_no_trace_in_the_text()
    {
        var marked = Markup.Read("a<color=#FF0000>b<size=50%>c</size></color> 1<2 <sprite=coin><b>x</i></b>", 20, false);
        Assert.Equal("abc 1<2 \uFFFCx</i>", marked.Text);
        var red = new SKColor(255, 0, 0);
        Assert.Equal([(null, 20), (red, 20), (red, 10), (null, 20), (null, 20), (null, 20)], marked.Runs.Select(run => (run.Color, run.Size)));
        Assert.Equal("coin", marked.Runs[4].Sprite);
        Assert.True(marked.Runs[5].Bold);
    }

    [Fact]
    public void Text_shrinks_before_it_is_cut()
    {
        var shape = new TextShape("Opens when Damage II is full", 20);
        float natural = _setter.LayOut(shape).Width;

        var smaller = _setter.Fit(shape, new(natural * .8f, 25), wraps: false);
        Assert.InRange(smaller.Width, natural * .7f, natural * .8f + 1);
        Assert.False(smaller.IsCut);

        var cut = _setter.Fit(shape, new(natural * .3f, 25), wraps: false);
        Assert.True(cut.IsCut);
        Assert.InRange(cut.Width, natural * .15f, natural * .3f + 1);

        var lines = _setter.Fit(shape, new(natural * .4f, 60), wraps: true);
        Assert.False(lines.IsCut);
        Assert.InRange(lines.Height, 30, 61);
    }

    [Fact]
    public void Chinese_is_not_written_with_Korean_forms()
    {
        string[] families = ["ko", "ja", "zh", "tw"];
        Assert.Equal(4, families.Select(language => Faces.For('骨', language, bold: true)).Distinct().Count());
    }
}
