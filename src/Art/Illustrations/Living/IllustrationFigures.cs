using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// The large heroines alive. All breathe, blink and speak. Movements: "idle", "talk", and the same with a face:
/// "happy", "surprised", "sad", "stern".
/// </summary>
public sealed class IllustrationFigures : IFigureBook
{
    public IEnumerable<string> Names => Enumerable.Range(0, HeroineBook.All.Length).Select(i => $"{i}_Illust");

    public Figure? Find(string name)
    {
        if (IllustrationPictures.Number(name) is not { } index) return null;
        var she = new Sitter(HeroineBook.All[index], index);
        var model = LivingModel.Of(she);
        return new(model, LivingMotions.For(model, she));
    }
}
