/*
 * Builds one table of pets when the class is first used, from two sequences that pair a sprite's
 * name with a creature. Raised derives its names from the place in the colour table and Friends
 * from the place in its array, so order is part of the naming in both. ToDictionary throws on a
 * name that comes twice.
 */
using Tarnwick.Art.Monsters.Plans;

namespace Tarnwick.Art.Monsters;

/// <summary>The heroine's pets by their sprite's name: an egg, ten steps of growing up, the grown pet and its eleven friends.</summary>
public static class Pets
{
    /// <summary>
    /// Must stand above All: static fields are set in the order they are written, and filling All
    /// reads this table.
    /// </summary>
    static readonly (uint Main, uint Accent)[] Growth =
    [
        (0x9AD86A, 0xFFE08A), (0x6AD0A0, 0xFFC87A), (0x5AC8E0, 0xFFE8A0), (0x6AA8F0, 0xFFF0C0), (0x8A94F0, 0xFFB8D8),
        (0xB08AF0, 0x8AE8F0), (0xE08AD8, 0xFFE07A), (0xF07A8A, 0xFFD05A), (0xF8A04A, 0xFFF0A0), (0xFFC83E, 0xFF7A6A), (0xF6F0FF, 0xFFC23C),
    ];

    public static readonly IReadOnlyDictionary<string, Creature> All = Raised().Concat(Friends()).ToDictionary(pet => pet.Name, pet => pet.Pet);

    static IEnumerable<(string Name, Creature Pet)> Raised()
    {
        yield return ("BX_pet_00", new(Companions.Egg, 0xFFF4DC, 0x9AD86A, Mood.Sleepy));
        for (int grade = 0; grade < Growth.Length; grade++)
        {
            var (main, accent) = Growth[grade];
            // Grade 0 becomes "BX_pet_01" and grade 10 "BX_pet_11", as the egg holds 00. The first
            // three grades look goofy, and only the last wears the crown.
            yield return ($"BX_pet_{grade + 1:00}", new(Companions.Cub(grade), main, accent, grade < 3 ? Mood.Goofy : Mood.Sweet,
                Marking.None, grade == 10 ? Topping.Crown : Topping.None, 0xE8486A));
        }
    }

    static IEnumerable<(string Name, Creature Pet)> Friends()
    {
        Creature[] friends =
        [
            new(Companions.Lion, 0xFFC870, 0xD8703C, Mood.Sweet),
            new(Winged.Owl, 0x8A78D8, 0xFFC845, Mood.Sweet, Marking.Stars, Topping.Star),
            new(Beasts.Wolf, 0xF0B070, 0xFFF6E8, Mood.Goofy, Marking.None, Topping.Feather, 0xE8486A),
            new(Upright.Hopper, 0xFFFAF2, 0x7AC8F0, Mood.Sweet, Marking.None, Topping.Goggles, 0x5A8AC0),
            new(Companions.Pony, 0xFFF6FA, 0xF08AC0, Mood.Sweet),
            new(Winged.Crow, 0xF0584A, 0xFFC845, Mood.Sweet, Marking.None, Topping.Feather, 0x3C9AE0),
            new(Companions.Squirrel, 0xD88A50, 0xFFF0D8, Mood.Sweet),
            new(Beasts.Cat, 0x4A3E60, 0xF0D8FF, Mood.Sweet, Marking.None, Topping.Gem, 0xE85AA8),
            new(Companions.Phoenix, 0xF0603C, 0xFFC23C, Mood.Sweet),
            new(Swimmers.Octopus, 0xFF9AB8, 0xFFF0F4, Mood.Sweet, Marking.None, Topping.Bow, 0x6A8AF0),
            new(Companions.Fox, 0xFFD24A, 0xFFFAF0, Mood.Sweet),
        ];
        // The place decides the name, Lion being "BX_pet_11_1", so a friend put in the middle
        // would rename those after it.
        return friends.Select((pet, i) => ($"BX_pet_11_{i + 1}", pet));
    }
}
