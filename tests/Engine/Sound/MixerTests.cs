namespace Tarnwick.Engine;

public class MixerTests
{
    const int Pull = 480;

    readonly Mixer _mixer = new();
    readonly float[] _frames = new float[2 * Pull];

    [Fact]
    public void Nothing_is_made_until_a_device_pulls()
    {
        var source = new SoundSource(new(1, IsMusic: false, static () => throw new InvalidOperationException()));
        _mixer.Play(source).Stop();
        _mixer.Play(source).Stop();
        Assert.Empty(_mixer.Playing);
    }

    [Fact]
    public void A_loop_goes_on_from_its_start_and_a_stopped_voice_fades_out()
    {
        var loop = _mixer.Play(Steady(frames: 700), volume: .5f, loops: true);
        Assert.All(Fill(), static sample => Assert.Equal(.25f, sample, .001f));
        Assert.All(Fill(), static sample => Assert.Equal(.25f, sample, .001f));

        loop.Stop();
        float[] last = [.. Fill(), .. Fill(), .. Fill()];
        Assert.True(last[0] > .24f && last[Pull] is > .18f and < .22f && last[^1] < .001f);
        Assert.All(Fill(), static sample => Assert.Equal(0, sample));
        Assert.True(loop.Ended);
    }

    [Fact]
    public void The_same_sound_twice_at_once_is_heard_once_and_much_at_once_isnt_clipped()
    {
        var source = Steady(Pull);
        Assert.Same(_mixer.Play(source), _mixer.Play(source));
        for (int i = 0; i < 10; i++) _mixer.Play(Steady(Pull));
        Assert.All(Fill(), static sample => Assert.InRange(sample, .5f, .9f));
    }

    [Fact]
    public void A_sound_begins_again_after_ninety_milliseconds_at_the_earliest_even_if_it_was_shorter()
    {
        var source = Made([new([.1f, .1f])], [new([.2f, .2f])]);
        var heard = new List<float>();
        for (int i = 0; i < 20; i++)
        {
            _mixer.Play(source);
            heard.Add(Fill()[0]);
        }
        Assert.Equal([0, 9, 18], Enumerable.Range(0, 20).Where(i => heard[i] > 0));
    }

    [Fact]
    public void What_comes_again_and_again_steps_back_until_it_was_away_for_a_while()
    {
        var source = Made([new Clip([.5f])]);
        float[] often = [.. Enumerable.Range(0, 6).Select(_ => HeardAfter(.5, source))];
        Assert.Equal(often.OrderDescending(), often);
        Assert.InRange(often[^1], .2f, .27f);
        Assert.InRange(HeardAfter(12, source), .48f, .5f);
    }

    [Fact]
    public void What_comes_again_before_it_was_heard_out_becomes_a_run()
    {
        var source = new SoundSource(new(1, IsMusic: false, static () => [[new([.1f])]]) { MakeRun = static () => [[new([.4f])], [new([.2f])]] });
        source.PrepareHere();
        float[] heard = [.. new[] { 1, .3, .2, .2, 1 }.Select(pause => HeardAfter(pause, source))];
        Assert.True(heard is [< .15f, > .3f, > .1f and < .2f, > .2f, < .1f], string.Join(' ', heard));
    }

    [Fact]
    public void What_was_stopped_may_begin_again_at_once()
    {
        var source = Steady(frames: 10 * Pull);
        _mixer.Play(source, loops: true);
        Fill();
        _mixer.Playing[0].Stop();
        Assert.False(_mixer.Play(source, loops: true).Ended);
        for (int i = 0; i < 6; i++) Fill();
        Assert.Single(_mixer.Playing);
    }

    [Theory]
    [InlineData(0, new[] { .1f, .1f, .3f, .3f, .3f, .1f, .3f, .3f })]
    [InlineData(3, new[] { .2f, .3f, .1f, .3f, .3f, .3f })]
    public void A_clip_rings_on_over_the_start_of_the_next(int start, float[] expected)
    {
        Clip first = new([.1f, .1f, .1f, .1f]) { Ring = 2 }, second = new([.2f, .2f, .2f]) { Ring = 1 };
        _mixer.Play(Made([first, second]), loops: true, start: (start + .5f) / Clip.Rate);
        float[] left = [.. Fill().Where(static (_, i) => i % 2 == 0).Take(expected.Length)];
        Assert.Equal(expected, left.Select(static sample => MathF.Round(sample, 2)));
    }

    [Fact]
    public void Only_the_latest_tracks_are_kept()
    {
        var shelf = new SoundShelf(new Tracks());
        var first = shelf.Find("1");
        foreach (string path in new[] { "2", "1", "3" }) shelf.Find(path);
        Assert.Same(first, shelf.Find("1"));
        foreach (string path in new[] { "4", "5" }) shelf.Find(path);
        Assert.NotSame(first, shelf.Find("1"));
    }

    static SoundSource Steady(int frames) => Made([new Clip(Enumerable.Repeat(.5f, frames).ToArray())]);

    static SoundSource Made(params Clip[][] takes)
    {
        var source = new SoundSource(new(1, IsMusic: false, () => takes));
        source.PrepareHere();
        return source;
    }

    float HeardAfter(double pause, SoundSource source)
    {
        for (int i = 0; i < pause * Clip.Rate / Pull; i++) Fill();
        _mixer.Play(source);
        return Fill()[0];
    }

    float[] Fill()
    {
        _mixer.Fill(_frames);
        return [.. _frames];
    }

    sealed class Tracks : ISoundBook
    {
        public IEnumerable<string> Effects => [];

        public SoundRecipe Find(string path) => new(1, IsMusic: true, static () => [[new Clip([0])]]);
    }
}
