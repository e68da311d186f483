/*
 * Turns names into pictures. Find first asks Land whether the name is a view, a home or a raid's
 * place, each of which ends up as the number of a backdrop that DrawView cuts to size, and then
 * tries the flags. Names lists what Find answers to, so the ranges in both have to change
 * together.
 */
using Tarnwick.Art.Backdrops;

namespace Tarnwick.Art.Places;

/// <summary>
/// Views of the lands for maps ("Sprites/Background/7", by the number of a backdrop), of the six teams' homes and of the
/// raids' places, and the flags of the 91 worlds ("BX_ui_dungeon_flag_1").
/// </summary>
public sealed class PlacePictures : IPictureBook
{
    const string View = "Sprites/Background/", Flag = "BX_ui_dungeon_flag_";
    const string TeamHome = "BX_ui_day_dungeon_bg_0", RaidPlace = "BX_ui_main_raid_map_0";
    const int Worlds = 91, FirstHome = 96, FirstRaid = 102, SixPlaces = 6;
    const float Width = 1040, Height = 585, Top = 180;

    /// <param name="world">From 0.</param>
    public static string FlagOf(int world) => Flag + (world + 1);

    public IEnumerable<string> Names =>
        Enumerable.Range(0, BackdropPictures.Count).Select(index => View + index)
            .Concat(Enumerable.Range(1, SixPlaces).SelectMany(place => new[] { TeamHome + place, RaidPlace + place }))
            .Concat(Enumerable.Range(1, Worlds).Select(world => Flag + world));

    public Picture? Find(string name)
    {
        if (Land(name) is { } index)
            return new Picture(new SKRect(0, 0, Width, Height), new SKPoint(Width / 2, Height / 2), canvas => DrawView(canvas, index));
        if (Number(name, Flag) is { } world and > 0 and <= Worlds)
            return Picture.Around(64, 64, canvas => Flags.Draw(canvas, world - 1));
        return null;
    }

    /// <summary>
    /// Homes 1 to 6 become backdrops 96 to 101 and raids 1 to 6 become 102 to 107. Views count from
    /// 0 and keep their number.
    /// </summary>
    static int? Land(string name) =>
        Number(name, View) is { } view && view < BackdropPictures.Count ? view
        : Number(name, TeamHome) is { } home and > 0 and <= SixPlaces ? FirstHome + home - 1
        : Number(name, RaidPlace) is { } raid and > 0 and <= SixPlaces ? FirstRaid + raid - 1 : null;

    /// <summary>
    /// The number after the start of a name, or null if the start differs, the rest is no whole
    /// number or it is below 0.
    /// </summary>
    static int? Number(string name, string start) =>
        name.StartsWith(start, StringComparison.Ordinal) && int.TryParse(name.AsSpan(start.Length), out int number) && number >= 0 ? number : null;

    static void DrawView(SKCanvas canvas, int index)
    {
        canvas.Save();
        // Clipped before the shift, so the frame stays put while the backdrop moves under it.
        canvas.ClipRect(new SKRect(0, 0, Width, Height));
        // Puts the landmark in the middle unless the view would leave the backdrop: a landmark at
        // 300 would give -220 and gets 0.
        float left = Math.Clamp(LayerPainter.LandmarkX(index) - Width / 2, 0, Backdrop.Width - Width);
        canvas.Translate(-left, -Top);
        BackdropPictures.Backdrop(index).Draw(canvas, 0);
        canvas.Restore();
    }
}
