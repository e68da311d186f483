using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>Puts a large figure together, part by part from back to front.</summary>
public sealed class BossParts
{
    readonly List<FigurePart> _parts = [];

    public BossParts Add(string name, string? parent, float x, float y, params Action<Ink>[] variants)
    {
        var joint = new SKPoint(x, y);
        _parts.Add(new(name, parent, joint, [.. variants.Select(draw => Cutout.Of(joint, canvas => draw(new Ink(canvas) { Line = 6.5f, Relief = 15 })))]));
        return this;
    }

    public Figure Build(Func<FigureModel, IReadOnlyDictionary<string, Motion>> motions)
    {
        var box = SKRect.Empty;
        foreach (var variant in _parts.SelectMany(part => part.Variants)) box.Union(variant.Box);
        box.Inflate(120, 90);
        var model = new FigureModel(box, _parts);
        return new Figure(model, motions(model));
    }
}
