using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Tarnwick.Art.Sounds;

namespace Tarnwick.Game.Core;

public class SoundPathTests
{
    /// <summary>A path with a slip in it would only be silent.</summary>
    [Fact]
    public void Every_sound_that_the_game_names_exists()
    {
        var book = new GameSounds();
        var named = Texts(typeof(SoundManager).Assembly.Location).Where(static text => text.StartsWith("Sounds/")).ToList();
        Assert.Contains("Sounds/SFX/ButtonClick", named);
        Assert.DoesNotContain(named, path => book.Find(path) is null);
    }

    static IEnumerable<string> Texts(string assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly));
        var reader = file.GetMetadataReader();
        for (var at = MetadataTokens.UserStringHandle(1); !at.IsNil; at = reader.GetNextHandle(at))
            yield return reader.GetUserString(at);
    }
}
