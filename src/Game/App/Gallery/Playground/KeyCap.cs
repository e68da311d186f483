using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A key as it looks on the keyboard; it goes down with the real one.</summary>
sealed class KeyCap : Panel
{
    const float Side = 42;

    static readonly Surface Up = Style.Button(Style.White, 11) with { Border = Style.PaperLine, BorderWidth = 2 }, Down = Style.Button(Style.Honey, 11);

    readonly Key _key;

    public KeyCap(Key key) : base(Up)
    {
        _key = key;
        Width = Height = Side;
        Add(new Label($"{key}", Style.BodyText, Align.Center) { Plain = true, Fills = true });
    }

    protected override void OnFrame() => Surface = Scene.Input.IsHeld(_key) ? Down : Up;
}
