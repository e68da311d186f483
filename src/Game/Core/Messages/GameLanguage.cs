using System.Globalization;

namespace Tarnwick.Game.Core;

/// <summary>One language that a device may have. The game speaks some of them, and English for the others.</summary>
/// <param name="Value">Kept on the device.</param>
/// <param name="Name">Told to the server.</param>
/// <param name="Texts">Its column in the tables of texts.</param>
/// <param name="SecondRegion">Where its players go when their home region is closed.</param>
/// <param name="Device">What systems call it.</param>
/// <param name="Marks">How it writes numbers.</param>
public sealed record GameLanguage(
    int Value, string Name, string PackageName, string Code, string Texts, int HomeRegion, int SecondRegion, string[] Device, NumberFormatInfo Marks)
{
    public static GameLanguage Read(CsvRow row) => new(
        row.Int("value"), row.Text("name"), row.Text("packageName"), row.Text("code"), row.Text("texts"),
        row.Int("homeRegion"), row.Int("secondRegion"), row.Text("device").Split(' '), MarksOf(row.Text("number")));

    /// <param name="number">1234.5 as the language writes it.</param>
    static NumberFormatInfo MarksOf(string number) => new() { NumberGroupSeparator = number[1..2], NumberDecimalSeparator = number[^2..^1] };
}
