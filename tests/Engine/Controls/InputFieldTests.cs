/*
 * Types into an InputField as a player would, with keys, finished text, unfinished syllables and
 * the mouse. The constructor gives the scene a clipboard kept in a string, puts in a field for 12
 * characters and clicks it, so each test begins with the field focused and empty.
 */
namespace Tarnwick.Engine;

public class InputFieldTests
{
    readonly PlayedScene _player = new();
    readonly InputField _field;
    readonly List<KeyPress> _reachedTheGame = [];
    string _clipboard = "";

    public InputFieldTests()
    {
        _player.Scene.Input.ReadClipboard = () => _clipboard;
        _player.Scene.Input.WriteClipboard = text => _clipboard = text;
        // Collects keys that get past the field; while it has the focus there should be none.
        _player.Scene.Input.KeyPressed += _reachedTheGame.Add;
        _field = _player.Put(new InputField(PlainLook.Input, 12) { Width = 300 });
        _player.Click(_field);
    }

    [Fact]
    public void Writes_moves_and_deletes_whole_characters()
    {
        // The astronaut is several code points joined into one character. Left steps over the c,
        // and one Backspace has to remove the whole of it.
        Type("ab👩‍🚀c");
        _player.Press(Key.Left);
        _player.Press(Key.Backspace);
        Assert.Equal("abc", _field.Text);
        _player.Press(Key.Home);
        _player.Press(Key.Delete);
        Type("한");
        Assert.Equal("한bc", _field.Text);
        Type("0123456789abc");
        // Three of 12 places are taken, so nine of the typed characters go in at the cursor and
        // the rest are dropped.
        Assert.Equal("한012345678bc", _field.Text);
        Assert.Empty(_reachedTheGame);
    }

    [Fact]
    public void Selects_copies_cuts_and_pastes()
    {
        Type("Amber lynx");
        _player.Press(Key.Left, shift: true, command: true);
        _player.Press(Key.X, command: true);
        Assert.Equal(("Amber ", "lynx"), (_field.Text, _clipboard));
        _player.Press(Key.A, command: true);
        _clipboard = "two\nlines\t!";
        _player.Press(Key.V, command: true);
        // The pasted line break becomes a blank and the tab vanishes, as the field has a single
        // line.
        Assert.Equal("two lines!", _field.Text);
    }

    [Fact]
    public void An_unfinished_syllable_isnt_lost()
    {
        Type("가나");
        _player.Press(Key.Left);
        _player.Scene.Input.Composing("ㄷ");
        _player.Press(Key.Backspace);
        // While a syllable is being composed, Backspace belongs to it and leaves the written text
        // alone.
        Assert.Equal("가나", _field.Text);

        // Composing ends with an empty text before the finished syllable arrives, so it is written
        // only once.
        _player.Scene.Input.Composing("");
        Type("다");
        Assert.Equal("가다나", _field.Text);

        _player.Scene.Input.Composing("라");
        _player.Scene.Input.PointerDown(new(900, 900));
        _player.Scene.Step();
        // A click elsewhere writes the open syllable at the cursor before the focus goes.
        Assert.Equal(("가다라나", false), (_field.Text, _field.IsFocused));
    }

    [Fact]
    public void A_click_puts_the_cursor_between_the_nearest_characters()
    {
        Type("iiiiMMMM");
        // Aims 2 beyond the fourth i. Narrow and wide letters are mixed so that a cursor placed by
        // an average width would land wrongly.
        _player.Scene.Input.PointerDown(new(14 + _player.Scene.Text.WidthOf("iiii", PlainLook.Text) + 2, 20));
        _player.Scene.Input.PointerUp(default);
        Type("-");
        Assert.Equal("iiii-MMMM", _field.Text);
    }

    void Type(string text)
    {
        _player.Scene.Input.Text(text);
        // Runs a step so that the scene has dealt with the text before the next key or check.
        _player.Scene.Step();
    }
}
