namespace Tarnwick.Game.Core;

public sealed class SoundManagerTests : IDisposable
{
    const string Hit = "Sounds/SFX/hit", Pop = "Sounds/SFX/pop", Track = "Sounds/BGM/Mini_BGM";

    readonly HeadlessGame _game = new();

    static SoundManager Sounds => SoundManager.instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void One_shots_are_released_after_their_length_and_rewound_ones_stay()
    {
        var first = Sounds.Play(Hit)!;
        var second = Sounds.Play(Hit)!;
        Assert.Equal((0, 1), (first.id, second.id));

        var rewound = Sounds.Play(Pop, useRewind: true)!;
        Assert.Same(rewound, Sounds.Play(Pop, useRewind: true));
        _game.Run(first.GetClipDuration() - .04);
        Assert.Equal(3, Sounds.Live.Count);
        _game.Run(1);
        Assert.Equal([rewound], Sounds.Live);
    }

    [Fact]
    public void What_must_be_silent_isnt_even_started()
    {
        DB_PlayerGameData.Ins.playSFX.Value = false;
        Assert.Null(Sounds.Play(Hit));
        Assert.NotNull(Sounds.Play(Track, isLoop: true, group: "BGM"));
        DB_PlayerGameData.Ins.playSFX.Value = true;

        PopupManager.instance.popupGoStack.Add(GameScenePopupIndex.FishingPopup);
        Assert.Null(Sounds.Play(Hit));
        Assert.NotNull(Sounds.Play(Hit, isFishing: true));
        PopupManager.instance.popupGoStack.Clear();

        EnergySavingParent.energySaveMode = true;
        Assert.Null(Sounds.Play(Track, group: "BGM", isFishing: true));
    }

    [Fact]
    public void Volumes_multiply_and_fade_in_their_time()
    {
        var music = Sounds.Play(Track, isLoop: true, group: "BGM")!;
        var effect = Sounds.Play(Pop, useRewind: true)!;
        Sounds.SetUserVolumeByGroup("BGM", .5f);
        Assert.Equal(.5f, music.Volume);

        Sounds.SetVolumeByGroup("BGM", .8f, .5f);
        _game.Run(.25);
        Assert.InRange(music.Volume, .44f, .46f);
        _game.Run(.3);
        Assert.Equal(.4f, music.Volume, .001f);
        Sounds.SetVolumeByGroup("BGM", 0, 0);
        Assert.Equal((0, 1), (music.Volume, effect.Volume));

        Sounds.SetVolumeAll(.6f, 0);
        Assert.Equal((.3f, .6f), (music.Volume, effect.Volume));
        Assert.Equal(.6f, Sounds.GetFinalVolumeByGroup("a group that nobody has set"));
    }

    [Fact]
    public void Stopping_releases_what_belongs_and_nothing_else()
    {
        var effect = Sounds.Play(Hit)!;
        Sounds.Play(Pop, useRewind: true);
        Sounds.Play(Track, isLoop: true, group: "BGM");
        Sounds.StopByGroup("BGM");
        Sounds.StopAllByClipPath(Pop);
        Assert.Equal([effect], Sounds.Live);
        Sounds.StopByAudioSourceSetting(effect);
        Sounds.StopByAudioSourceSetting(effect);
        Assert.Empty(Sounds.Live);
        Assert.Empty(_game.Game.Mixer.Playing);
    }
}
