using System.Reflection;

namespace Tarnwick.Server.Storage;

/// <summary>A table that ships inside the server; its cells hold no commas.</summary>
static class ServerTable
{
    public static IEnumerable<string[]> Rows(string name)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream($"Data/{name}")
            ?? throw new FileNotFoundException($"The server has no table {name}.");
        using var reader = new StreamReader(stream);
        reader.ReadLine();
        while (reader.ReadLine() is { } line) yield return line.Split(',');
    }
}
