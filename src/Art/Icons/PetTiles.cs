using Tarnwick.Art.Hand;
using Tarnwick.Art.Monsters;

namespace Tarnwick.Art.Icons;

/// <summary>Each pet on the ground of its grade, as "BX_pet_07_tile"; the pet alone is found among the monsters.</summary>
static class PetTiles
{
    const string Grown = "BX_pet_11";

    static IEnumerable<string> Names =>
        [.. Enumerable.Range(0, 12).Select(grade => $"BX_pet_{grade:00}"), .. Enumerable.Range(1, 11).Select(friend => $"{Grown}_{friend}")];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Names.Select(pet => KeyValuePair.Create<string, Action<Ink>>($"{pet}_tile", ink => Draw(ink, pet)));

    static void Draw(Ink ink, string pet)
    {
        int grade = pet.StartsWith(Grown, StringComparison.Ordinal) ? 10 : Math.Max(0, int.Parse(pet.AsSpan(^2)) - 1);
        RankMarks.Ground(ink, ForgeGrade.All[grade].Colour, grade / 2);
        var picture = new MonsterPictures().Find(pet)!;
        float size = 60 / MathF.Max(picture.Box.Width, picture.Box.Height);
        Fitting.Fill(ink, 52, drawn => drawn.At(-picture.Box.MidX * size, -picture.Box.MidY * size, 0, size, () => picture.Paint(drawn.Canvas)));
    }
}
