/*
 * Stands the figures of Hidden in a land and lists the lamp after it, since the lamp's layer of
 * dark has to cover them. The caller makes the lamp and can go on reading its values.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Somebody is out there in the dark.</summary>
sealed class NightStage : Node
{
    static readonly (string Who, float Across, float Zoom, float Nearer)[] Hidden =
    [
        ("BX_pet_05", .1f, .6f, 10), ("28_idle", .27f, .62f, -10), ("BX_pet_11_2", .44f, .6f, 26),
        ("52_idle", .6f, .62f, -6), ("BX_pet_11_7", .76f, .6f, 20), ("75_idle", .92f, .62f, 0),
    ];

    public NightStage(RadialFillCursor lamp)
    {
        Fills = true;
        var land = new StageView(2, road: .8f, zoom: .98f) { Fills = true };
        foreach (var (who, across, zoom, nearer) in Hidden) land.Stand(who, across, zoom, nearer);
        Content = [land, lamp];
    }
}
