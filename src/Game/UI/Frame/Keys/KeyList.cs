namespace Tarnwick.Game.UI;

/// <summary>Tells all keys. Any key or click closes it.</summary>
public sealed class KeyList : Node
{
    const float LineHeight = 40, KeysWidth = 210;

    readonly IReadOnlyList<KeyDeed> _deeds;
    ModalLayer? _shown;

    public KeyList(IReadOnlyList<KeyDeed> deeds)
    {
        _deeds = deeds;
        Fills = true;
    }

    public void Open()
    {
        var box = new Node { Width = 1240, Height = 520, Content = [new WindowFrame("Keys/Title", Lines(), Close)] };
        _shown = Add(new ModalLayer(box, Style.Dusk));
        _shown.ClickedOutside += Close;
    }

    /// <summary>Whether it was open and has taken the key.</summary>
    public bool TakeKey()
    {
        if (_shown is null) return false;
        Close();
        return true;
    }

    void Close()
    {
        _shown?.Close();
        _shown = null;
    }

    Grid Lines() => new() { Columns = 2, Gap = Style.Gap, CellHeight = LineHeight, Content = _deeds.Select(Line) };

    Row Line(KeyDeed deed) => new()
    {
        Gap = Style.Gap,
        Content =
        [
            new Panel(Style.Well) { Width = KeysWidth, Height = LineHeight, Content = [Words.Plain(KeyNames.Of(deed.Keys, Scene.Terms), Style.BodyText, Align.Center).Pinned(.5f, .5f)] },
            Words.Term(deed.Term, Style.BodyText).Growing(),
        ],
    };
}
