namespace Tarnwick.Art.Sounds.Music.Writing;

/// <summary>What a track tells, its sections by letter: "A" asks and answers, "B" goes elsewhere, "V" leaves the melody out.</summary>
public sealed class Tune
{
    readonly Dictionary<char, Section> _sections = [];

    public Section this[char letter]
    {
        get => _sections[char.ToUpperInvariant(letter)];
        init => _sections[letter] = value;
    }
}
