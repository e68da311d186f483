using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Says in words what a run keeps.</summary>
sealed class WishSummary : Node
{
    /// <summary>By the number of stats that are wished for.</summary>
    static readonly string[] Terms = ["Forge/Keeps", "Forge/KeepsWith", "Forge/KeepsWithBoth", "Forge/KeepsWithThree"];

    readonly Label _words;

    public WishSummary(Align align) => _words = Add(new Label(Style.NoteText with { Color = Style.Text }, align) { Name = "keeps", Fills = true });

    public void Show(ForgeWishes wishes) => _words.Text = wishes.AreAny
        ? Scene.Terms.Format(Terms[wishes.Stats.Count(static stat => stat != null)], Scene.Terms[ForgeGrade.All[wishes.Grade].Name])
        : Scene.Terms["Forge/KeepsAll"];
}
