/*
 * Holds the text, caret and anchor of an input line and changes them by keys or calls. Caret and
 * Anchor are UTF-16 indexes within the text, while the limit counts whole characters as the reader
 * sees them. Deleting works through the selection: Remove stretches it to a target if there is
 * none, and RemoveSelection cuts it out. Steps supplies the character ends that single steps go
 * by; word steps look only at spaces.
 */
using System.Globalization;

namespace Tarnwick.Engine;

/// <summary>One line of text that is being written: caret, selection, and whole characters at each step.</summary>
public sealed class TextEditing(int most)
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; the same as the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string Selected => Text[SelectionStart..SelectionEnd];

    public void Set(string text)
    {
        Text = Shorten(OneLine(text), most);
        Caret = Anchor = Text.Length;
    }

    /// <summary>Writes in place of the selection, as much as there is room for.</summary>
    public void Insert(string text)
    {
        // The selection goes first, so its room counts: with a limit of 10, 8 characters and 3 of
        // them selected, 5 new ones fit.
        RemoveSelection();
        text = Shorten(OneLine(text), most - LengthOf(Text));
        Text = Text.Insert(Caret, text);
        Caret = Anchor = Caret + text.Length;
    }

    public void RemoveSelection()
    {
        int start = SelectionStart;
        Text = Text.Remove(start, SelectionEnd - start);
        Caret = Anchor = start;
    }

    public void Backspace(bool word = false) => Remove(word ? WordBefore() : Before());

    public void Delete(bool word = false) => Remove(word ? WordAfter() : After());

    public void MoveTo(int at, bool select = false)
    {
        // The place is kept within the text but not moved to the edge of a character; Steps gives
        // the places that are.
        Caret = Math.Clamp(at, 0, Text.Length);
        if (!select) Anchor = Caret;
    }

    /// <summary>A step leaves a selection at its near end.</summary>
    public void Left(bool select, bool word) =>
        MoveTo(HasSelection && !select && !word ? SelectionStart : word ? WordBefore() : Before(), select);

    /// <summary>
    /// A word step starts from the caret even when there is a selection.
    /// </summary>
    public void Right(bool select, bool word) =>
        MoveTo(HasSelection && !select && !word ? SelectionEnd : word ? WordAfter() : After(), select);

    public void SelectAll()
    {
        Anchor = 0;
        Caret = Text.Length;
    }

    public void SelectWord()
    {
        // A caret just behind a word selects that word: at 3 in "one two" it takes "one". Between
        // two spaces it selects nothing.
        int start = Caret, end = Caret;
        while (start > 0 && Text[start - 1] != ' ') start--;
        while (end < Text.Length && Text[end] != ' ') end++;
        (Anchor, Caret) = (start, end);
    }

    public void Take(KeyPress key)
    {
        switch (key.Key)
        {
            case Key.Backspace: Backspace(key.Command); break;
            case Key.Delete: Delete(key.Command); break;
            case Key.Left: Left(key.Shift, key.Command); break;
            case Key.Right: Right(key.Shift, key.Command); break;
            case Key.Home or Key.Up: MoveTo(0, key.Shift); break;
            case Key.End or Key.Down: MoveTo(Text.Length, key.Shift); break;
        }
    }

    /// <summary>The end of each character.</summary>
    public IEnumerable<int> Steps() => StringInfo.ParseCombiningCharacters(Text).Skip(1).Append(Text.Length);

    void Remove(int other)
    {
        // An existing selection is all that goes, and the target is ignored. At either end of the
        // text the target is the caret itself, so nothing is removed.
        if (!HasSelection) Anchor = other;
        RemoveSelection();
    }

    /// <summary>
    /// Without an earlier end this gives 0, the start of the text.
    /// </summary>
    int Before() => Steps().LastOrDefault(end => end < Caret);

    int After() => Steps().FirstOrDefault(end => end > Caret, Text.Length);

    int WordBefore()
    {
        // Spaces first, then the word: from the end of "one two " this goes from 8 to 4.
        int at = Caret;
        while (at > 0 && Text[at - 1] == ' ') at--;
        while (at > 0 && Text[at - 1] != ' ') at--;
        return at;
    }

    int WordAfter()
    {
        // The word first, then the spaces, so it stops where the next word begins: from 0 to 4 in
        // "one two".
        int at = Caret;
        while (at < Text.Length && Text[at] != ' ') at++;
        while (at < Text.Length && Text[at] == ' ') at++;
        return at;
    }

    static int LengthOf(string text) => new StringInfo(text).LengthInTextElements;

    static string Shorten(string text, int characters) =>
        characters <= 0 ? "" : LengthOf(text) <= characters ? text : new StringInfo(text).SubstringByTextElements(0, characters);

    /// <summary>
    /// Line endings become spaces before control characters are dropped, or the words around them
    /// would run together. A tab is dropped without a space.
    /// </summary>
    static string OneLine(string text) => string.Concat(text.ReplaceLineEndings(" ").Where(static c => !char.IsControl(c)));
}
