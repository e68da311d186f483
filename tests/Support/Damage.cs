namespace Tarnwick.Tests;

/// <summary>What happens to files: a flipped bit, a strayed sector, an emptied page, a lost end.</summary>
static class Damage
{
    public static string At(string file, Random random)
    {
        byte[] content = File.ReadAllBytes(file);
        int at = random.Next(content.Length), kind = random.Next(4);
        switch (kind)
        {
            case 0: content[at] ^= (byte)(1 << random.Next(8)); break;
            case 1: random.NextBytes(Around(content, at, 512)); break;
            case 2: Around(content, at, 4096).Clear(); break;
            default: content = content[..at]; break;
        }
        File.WriteAllBytes(file, content);
        return $"{((string[])["bit", "sector", "page", "end"])[kind]} at {at}";
    }

    /// <summary>SQLite opens such a file, and refuses each write as if the disk were write-protected.</summary>
    public static void MakeReadOnly(string file)
    {
        byte[] content = File.ReadAllBytes(file);
        content[18] = 7;
        File.WriteAllBytes(file, content);
    }

    /// <summary>Until it is called off, nothing can be written beside this file: a folder lies wherever something would go.</summary>
    public static void FillDisk(string file, bool isFull = true)
    {
        foreach (string place in (string[])[file + "-wal", file + ".room"])
            if (isFull) Directory.CreateDirectory(place);
            else Directory.Delete(place);
    }

    static Span<byte> Around(byte[] content, int at, int size)
    {
        int start = at / size * size;
        return content.AsSpan(start, Math.Min(size, content.Length - start));
    }
}
