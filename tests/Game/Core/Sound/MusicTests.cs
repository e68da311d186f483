/*
 * Checks background music at two levels. BGMManager plays one track at a time and fades between
 * tracks, so tests let game time run before they look at the volume. BGMPlayer decides which track
 * to ask for, from the dungeon type, the stage and the priority of the players shown. Those tests
 * read prevClipPath right after the request and need no time to pass.
 */
using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Core;

public sealed class MusicTests : IDisposable
{
    readonly HeadlessGame _game = new();

    /// <summary>
    /// Also a check: it fails unless exactly one source is live, so two tracks sounding together
    /// would be noticed wherever this is read.
    /// </summary>
    static AudioSourceSetting Music => Assert.Single(SoundManager.instance.Live);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void One_track_fades_into_the_next()
    {
        var music = BGMManager.instance;
        music.PlayBGM("Sounds/BGM/Title", 0, .8f);
        Assert.Equal(0, Music.Volume);
        _game.Run(.6);
        Assert.Equal(.8f, Music.Volume);

        var title = Music;
        // The same track with another volume keeps its source and only fades to the new level; it
        // doesn't start again.
        music.PlayBGM("Sounds/BGM/Title", 0, .3f);
        _game.Run(.6);
        Assert.Equal((title, .3f), (Music, Music.Volume));

        music.PlayBGM("Sounds/BGM/Main", 0, .8f);
        // The old track still sounds after .45 seconds and the new one has taken over by .55, so
        // fading out takes about half a second. The new one then needs its own time to rise.
        _game.Run(.45);
        Assert.Same(title, Music);
        _game.Run(.1);
        Assert.Equal("Sounds/BGM/Main", Music.clipPath);
        _game.Run(.6);
        Assert.Equal(.8f, Music.Volume);
    }

    [Fact]
    public void Music_asked_for_during_power_saving_is_heard_after_it()
    {
        BGMManager.instance.PlayBGM("Sounds/BGM/Title", 0, .8f);
        _game.Run(1);
        EnergySavingParent.energySaveMode = true;
        BGMManager.instance.PlayBGM("Sounds/BGM/Main", 0, .8f);
        _game.Run(2);
        Assert.Empty(SoundManager.instance.Live);

        EnergySavingParent.energySaveMode = false;
        // Asks for the same track again. The request made during power saving must not count as
        // already playing, or this one would change nothing.
        BGMManager.instance.PlayBGM("Sounds/BGM/Main", 0, .8f);
        _game.Run(2);
        Assert.Equal(("Sounds/BGM/Main", .8f), (Music.clipPath, Music.Volume));
    }

    /// <summary>
    /// Stage indices start at 0, so 99 is the last of the first world and 100 the first of the
    /// next. From 600 on the music is Main, and the mine and the raid have tracks of their own.
    /// </summary>
    [Theory]
    [InlineData(DungeonType.NORMAL, 99, "World_Field")]
    [InlineData(DungeonType.NORMAL_BOSS, 100, "World_Forest")]
    [InlineData(DungeonType.NORMAL, 599, "World_Sea")]
    [InlineData(DungeonType.NORMAL, 600, "Main")]
    [InlineData(DungeonType.NORMAL, 9050, "Main")]
    [InlineData(DungeonType.MINE, 0, "Dungeon")]
    [InlineData(DungeonType.WORLD_RAID, 0, "Raid")]
    public void Mode_and_world_choose_the_music(DungeonType mode, int stage, string track)
    {
        _game.Scene.Root.Add(new BGMPlayer { titleClipPath = "" });
        _game.Scene.Root.Add(new EnemySpawnManager()).dungeonType = mode;
        DB_PlayerGameData.Ins.currentStageIndex.Value = stage;
        BGMPlayer.PlayMainBGM();
        Assert.Equal("Sounds/BGM/" + track, BGMManager.instance.prevClipPath);
    }

    [Fact]
    public void The_shown_player_of_highest_priority_decides()
    {
        _game.Scene.Root.Add(new BGMPlayer { priority = 1, titleClipPath = "Sounds/BGM/Title" });
        var upper = _game.Scene.Root.Add(new BGMPlayer { priority = 2, titleClipPath = "Sounds/BGM/Dungeon" });
        Assert.Equal("Sounds/BGM/Dungeon", BGMManager.instance.prevClipPath);
        // Hiding the upper player hands the choice back to the next one at once.
        upper.Active = false;
        Assert.Equal("Sounds/BGM/Title", BGMManager.instance.prevClipPath);

        DB_PlayerGameData.Ins.playBGM.Value = false;
        // With music switched off, showing the upper player again asks for nothing, so the last
        // path stays.
        upper.Active = true;
        Assert.Equal("Sounds/BGM/Title", BGMManager.instance.prevClipPath);
    }
}
