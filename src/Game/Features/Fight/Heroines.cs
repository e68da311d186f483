using Tarnwick.Art.Heroines;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Names of the living heroines, made once since they are asked for in every frame.</summary>
static class Heroines
{
    static readonly string[] Names = [.. Enumerable.Range(0, HeroineBook.All.Length).Select(static number => $"{number}_idle")];

    public static string NameOf(int character) => Names[character];
}
