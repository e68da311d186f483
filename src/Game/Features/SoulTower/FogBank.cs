using Tarnwick.Art.Tower;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>The fog in a small view of the tower. Its place is where its edge meets the road.</summary>
sealed class FogBank : Node
{
    /// <summary>The fog of the fight is shown so small, and its road lies so far down.</summary>
    const float Small = .54f, RoadY = 784;

    const float Breath = 4, SecondsOfBreath = 5;

    static readonly SKPoint Face = new(290, 350);

    readonly Sprite[] _rows = [.. FogPictures.Rows.Zip(FogRow.All, static (names, row) =>
        Part(names.First, new(-FogRow.Before, row.Top, FogRow.Behind, row.Bottom)))];

    public FogBank()
    {
        Width = Height = 0;
        foreach (var row in _rows) Add(row);
        Add(Part(FogPictures.Great[(int)FogMood.Grins], SKRect.Create(Face.X - 200, Face.Y - 190, 400, 380)));
        _rows[^1].Order = 1;
    }

    protected override void OnFrame()
    {
        float turn = (float)(Scene.Clock.RealTime / SecondsOfBreath % 1) * MathF.Tau;
        for (int row = 0; row < _rows.Length; row++) _rows[row].ShiftX = MathF.Sin(turn + row * 2) * Breath;
    }

    static Sprite Part(string picture, SKRect box) => new()
    {
        Picture = picture,
        X = box.Left * Small,
        Y = (box.Top - RoadY) * Small,
        Width = box.Width * Small,
        Height = box.Height * Small,
    };
}
