namespace Tarnwick.Game.App;

/// <summary>One language that the game speaks.</summary>
/// <param name="Value">Kept on the device.</param>
/// <param name="Name">Told to the server.</param>
/// <param name="Texts">Its column in the tables of texts.</param>
public sealed record GameLanguage(int Value, string Name, string PackageName, string Code, string Texts, int HomeRegion)
{
    public static GameLanguage Read(CsvRow row) => new(
        row.Int("value"), row.Text("name"), row.Text("packageName"), row.Text("code"), row.Text("texts"), row.Int("homeRegion"));
}
