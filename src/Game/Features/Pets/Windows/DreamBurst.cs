using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The dream of a pet bursts into puffs of cloud and sparks, which stay around it. Measured from its heart.</summary>
sealed class DreamBurst : Node
{
    const float Seconds = .5f, Together = .2f;

    static readonly (float X, float Y, float Size)[]
        Puffs = [(-410, -182, 1), (-286, -264, .46f), (-470, 132, .6f), (262, -212, .7f), (384, -52, .56f)],
        Sparks =
        [
            (-200, -300, .9f), (320, -288, 1.2f), (300, -262, .8f), (-498, -108, .8f), (-400, -70, .7f), (-676, 82, 1),
            (-452, 216, .7f), (-374, 250, .8f), (470, 76, .9f), (210, -240, .8f), (350, -140, .6f), (-130, 330, .6f),
        ];

    public DreamBurst(Moment moment, float at)
    {
        Width = Height = 0;
        foreach (var (x, y, size) in Puffs) Fly(moment, at, PetThings.Puffs(size), x, y);
        foreach (var (x, y, size) in Sparks) Fly(moment, at, Spark(size), x, y);
    }

    void Fly(Moment moment, float at, Node bit, float x, float y)
    {
        Add(bit).Pin = new(.5f, .5f);
        moment.Play(at, Seconds, t =>
        {
            float way = Together + (1 - Together) * Ease.OutCubic(t);
            (bit.ShiftX, bit.ShiftY, bit.Scale, bit.Alpha) = (x * way, y * way, way, Math.Min(1, t * 4));
        });
    }

    static Painting Spark(float size) =>
        new((ink, room) => ink.At(room.Width / 2, room.Height / 2, 0, size, () => ink.Shape(RollLight.Spark, Style.Glare)), spill: 4)
        {
            Width = 30 * size,
            Height = 30 * size,
            Line = 0,
        };
}
