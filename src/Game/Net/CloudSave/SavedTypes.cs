using Tarnwick.Game.Data;

namespace Tarnwick.Game.Net;

/// <summary>A saved state comes back without types; each key's name tells which one the game reads it as.</summary>
static class SavedTypes
{
    public const string Text = "text", Decimal = "decimal", Long = "long", Float = "float", Int = "int";

    static readonly Rule[] Rules = GameTable.Open("cloud-load-types.csv").Read(static row =>
        new Rule(row.Text("type"), row.Text("match") == "is", row.Text("text"), row.Text("except")));

    public static string Of(string key) => Rules.FirstOrDefault(rule => rule.Fits(key))?.Type ?? Int;

    sealed record Rule(string Type, bool Whole, string Part, string Except)
    {
        public bool Fits(string key) => Whole
            ? key == Part
            : key.Contains(Part, StringComparison.Ordinal) && (Except.Length == 0 || !key.Contains(Except, StringComparison.Ordinal));
    }
}
