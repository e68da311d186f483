namespace Tarnwick.Game.UI;

/// <summary>Words that jump out of a film of light over a control and are gone again. The same ones don't jump again before they were read.</summary>
public sealed class WordBurst : Node
{
    const float Jump = .22f, Stay = .7f, Fade = .25f;

    readonly Label _words;
    float _seconds;

    WordBurst(string term)
    {
        Fills = true;
        Add(_words = new Label(Style.DisplayLight, Align.Center) { Term = term, Pin = new(.5f, .5f) });
    }

    public static void Play(Node over, string film, string term, float size = 1)
    {
        var last = over.Kids.OfType<WordBurst>().FirstOrDefault();
        if (last?._words.Term == term && last._seconds < Jump + Stay) return;
        last?.Destroy();
        FilmBurst.Play(over, film, size);
        over.Add(new WordBurst(term));
    }

    protected override void OnFrame()
    {
        _seconds += Scene.Clock.RealDelta;
        _words.Scale = Ease.OutBack(Math.Min(1, _seconds / Jump));
        _words.Alpha = 1 - Math.Clamp((_seconds - Jump - Stay) / Fade, 0, 1);
        if (_seconds >= Jump + Stay + Fade) Destroy();
    }

    protected override void OnHidden() => Destroy();
}
