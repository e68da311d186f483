using Tarnwick.Art.Tower;

namespace Tarnwick.Game.Features.Fight;

/// <summary>What the fog lays over those who stand in it: mist at their feet, and at the end all of itself.</summary>
sealed class MistView(FogView fog) : Node
{
    public void Follow() => Active = fog.Active;

    protected override void Draw(SKCanvas canvas)
    {
        if (fog.Rolls)
        {
            fog.DrawHeaps(canvas);
            return;
        }
        using var stamps = new Stamps(canvas);
        fog.DrawRow(stamps, FogPictures.Mist, fog.EdgeAt);
    }
}
