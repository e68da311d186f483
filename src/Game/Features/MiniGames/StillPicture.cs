namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A finished picture of a game that is copied often: many of them move at once.</summary>
/// <param name="Size">Canvas units a unit of the picture.</param>
sealed record StillPicture(string Name, Picture Picture, float Size = 1)
{
    /// <param name="density">Pixels a unit of the canvas.</param>
    public PictureShelf.Finished? On(PictureShelf shelf, float density, SKColor tint = default) => shelf.Get(Name, Picture, density * Size, tint);

    /// <summary>Has them painted before they are needed: until then they would be missing.</summary>
    public static void Prepare(IEnumerable<StillPicture> pictures, PictureShelf shelf, float density, SKColor tint = default)
    {
        foreach (var picture in pictures) picture.On(shelf, density, tint);
    }
}
