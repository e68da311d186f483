using System.Collections.Frozen;

namespace Tarnwick.Art.Hand;

/// <summary>
/// Round hand-drawn capitals and digits for what is a picture and no text: damage numbers, rank marks, signs.
/// They look the same on every machine. Capitals are 20 high around 0,0.
/// </summary>
public static class Lettering
{
    static readonly FrozenDictionary<char, (float Width, string Strokes)> Letters = new Dictionary<char, (float, string)>
    {
        ['0'] = (13, "M6.5,-10 C14,-10 14,10 6.5,10 C-1,10 -1,-10 6.5,-10Z"),
        ['1'] = (7, "M0,-6 L5,-10 L5,10"),
        ['2'] = (12, "M.5,-5 C.5,-12 12,-12 11,-4 C10,1 3,5 1,10 L12,10"),
        ['3'] = (12, "M1,-8 C5,-12 11,-10 11,-5 C11,-1 7,-1 5,-1 C9,-1 12,1 12,5 C12,11 4,12 0,8"),
        ['4'] = (13, "M9,10 L9,-10 L0,4 L13,4"),
        ['5'] = (12, "M11,-10 L2,-10 L1,-1 C5,-4 12,-3 12,4 C12,11 4,12 0,8"),
        ['6'] = (12, "M10,-9 C3,-11 0,-2 0,4 C0,12 12,12 12,4 C12,-3 3,-3 1,2"),
        ['7'] = (12, "M0,-10 L12,-10 C8,-4 5,3 4,10"),
        ['8'] = (12, "M6,-10 C13,-10 12,-1 6,-1 C0,-1 -1,-10 6,-10Z M6,-1 C14,-1 14,10 6,10 C-2,10 -2,-1 6,-1Z"),
        ['9'] = (12, "M11,-2 C9,3 0,3 0,-4 C0,-12 12,-12 12,-4 C12,3 8,11 2,10"),
        ['A'] = (14, "M0,10 L7,-10 L14,10 M3,4 L11,4"),
        ['B'] = (12, "M6,-1 L0,-1 L0,-10 L6,-10 C12,-10 12,-1 6,-1 C14,-1 14,10 6,10 L0,10 L0,-1"),
        ['C'] = (13, "M13,-6 C9,-13 0,-10 0,0 C0,10 9,13 13,6"),
        ['D'] = (13, "M0,-10 L0,10 L4,10 C16,10 16,-10 4,-10Z"),
        ['E'] = (11, "M11,-10 L0,-10 L0,10 L11,10 M0,0 L9,0"),
        ['F'] = (11, "M11,-10 L0,-10 L0,10 M0,0 L9,0"),
        ['G'] = (14, "M13,-6 C9,-13 0,-10 0,0 C0,10 9,13 13,6 L13,1 L8,1"),
        ['H'] = (13, "M0,-10 L0,10 M13,-10 L13,10 M0,0 L13,0"),
        ['I'] = (2, "M1,-10 L1,10"),
        ['J'] = (10, "M9,-10 L9,4 C9,11 1,12 0,6"),
        ['K'] = (12, "M0,-10 L0,10 M11,-10 L0,2 M4,-2 L12,10"),
        ['L'] = (10, "M0,-10 L0,10 L10,10"),
        ['M'] = (16, "M0,10 L0,-10 L8,3 L16,-10 L16,10"),
        ['N'] = (13, "M0,10 L0,-10 L13,10 L13,-10"),
        ['O'] = (14, "M7,-10 C16,-10 16,10 7,10 C-2,10 -2,-10 7,-10Z"),
        ['P'] = (12, "M0,10 L0,-10 L6,-10 C14,-10 14,2 6,2 L0,2"),
        ['Q'] = (14, "M7,-10 C16,-10 16,10 7,10 C-2,10 -2,-10 7,-10Z M8,4 L14,11"),
        ['R'] = (12, "M0,10 L0,-10 L6,-10 C14,-10 14,1 6,1 L0,1 M6,1 L12,10"),
        ['S'] = (12, "M12,-7 C8,-12 0,-11 0,-5 C0,1 12,-1 12,5 C12,11 4,12 0,7"),
        ['T'] = (12, "M0,-10 L12,-10 M6,-10 L6,10"),
        ['U'] = (13, "M0,-10 L0,3 C0,12 13,12 13,3 L13,-10"),
        ['V'] = (13, "M0,-10 L6.5,10 L13,-10"),
        ['W'] = (18, "M0,-10 L4,10 L9,-5 L14,10 L18,-10"),
        ['X'] = (13, "M0,-10 L13,10 M13,-10 L0,10"),
        ['Y'] = (13, "M0,-10 L6.5,0 L13,-10 M6.5,0 L6.5,10"),
        ['Z'] = (12, "M0,-10 L12,-10 L0,10 L12,10"),
        ['?'] = (11, "M0,-6 C0,-13 11,-12 11,-5 C11,0 5,0 5,4 M5,10 L5,10.1"),
        ['!'] = (2, "M1,-10 L1,3 M1,10 L1,10.1"),
        ['.'] = (2, "M1,9.6 L1,9.7"),
        [','] = (2, "M1.6,9.4 L.2,13"),
        ['\u00A0'] = (2, "M0,0"),
        ['+'] = (14, "M7,-7 L7,7 M0,0 L14,0"),
        ['%'] = (15, "M14,-10 L1,10 M4,-9 a3,3 0 1,0 .1,0Z M11,4 a3,3 0 1,0 .1,0Z"),
    }.ToFrozenDictionary();

    public static bool Has(char letter) => Letters.ContainsKey(letter);

    /// <summary>The letters as one closed shape around 0,0, written with a round pen of the given width.</summary>
    public static SKPath Path(string text, float weight, float gap = 4)
    {
        float width = text.Sum(letter => Letters[letter].Width) + (text.Length - 1) * (gap + weight);
        var line = new SKPathBuilder();
        float x = -width / 2;
        foreach (char letter in text)
        {
            using var strokes = SKPath.ParseSvgPathData(Letters[letter].Strokes);
            line.AddPath(strokes, x, 0);
            x += Letters[letter].Width + gap + weight;
        }
        using var path = line.Detach();
        using var written = Pens.Stroke(SKColors.Black, weight).GetFillPath(path);
        return written.Simplify();
    }

    /// <summary>How far the next letter stands from this one when both are written one by one.</summary>
    public static float Advance(char letter, float weight, float gap = 4) => Letters[letter].Width + gap + weight;
}
