using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>How a rank shows itself when something of it is revealed.</summary>
/// <param name="Back">The picture of a card that still hides it.</param>
/// <param name="Film">The flash with which it opens.</param>
public sealed record RevealLight(SKColor Color, string Back, FilmReel Film, string Sound)
{
    static readonly string[]
        HeroineSounds = ["Sounds/SFX/Gacha1", "Sounds/SFX/Gacha_R", "Sounds/SFX/Gacha_SR", "Sounds/SFX/Gacha_UR"],
        ThingSounds = ["Sounds/SFX/Gacha0", "Sounds/SFX/Gacha1", "Sounds/SFX/Gacha2", "Sounds/SFX/Gacha3", "Sounds/SFX/Gacha4", "Sounds/SFX/Gacha5"];

    static readonly RevealLight[]
        Heroines = [.. HeroineSounds.Select(static (sound, rank) =>
            new RevealLight(Style.Of((Art.Heroines.Rank)rank), $"back_{rank}", new($"Reveal_{rank}"), sound))],
        Things = [.. ThingSounds.Select(static (sound, rank) =>
            new RevealLight(RankMarks.Color(rank), $"back_{Math.Max(0, rank - 2)}", new($"Prize_{rank}"), sound))];

    public static RevealLight Of(CharacterRank rank) => Heroines[(int)rank];

    /// <summary>For things and skills.</summary>
    public static RevealLight OfThing(int rank) => Things[rank];
}

/// <summary>One result of a <see cref="RevealRun"/>.</summary>
/// <param name="Front">What it shows once it is open, as large as its card.</param>
/// <param name="Pause">Seconds until the next card falls.</param>
public sealed record RevealCard(RevealLight Light, Func<Node> Front, float Pause = 0)
{
    /// <summary>Fills the screen when the card opens. Cards that share one show it once.</summary>
    public LargePicture? Large { get; init; }
}
