/*
 * Builds four pictures of one heroine with a megaphone from two models that differ only in the
 * head. WithMegaphone swaps her weapon for the icon, WithHeadOf borrows a calm head, and Posed
 * adds the lids. The static members build on one another and are initialised in the order of the
 * text, so Look, Talking and Listening have to stay above the pictures.
 */
using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Trading;

/// <summary>Clarion with her megaphone. She stands around her feet, behind the roof of the stall.</summary>
public static class TradingHerald
{
    const int She = 11;
    const float MegaphoneSize = 1.7f, MegaphoneTurn = -8;

    static readonly SKPoint Grip = new(112, -178);
    static readonly HeroineLook Look = HeroineBook.All[She];
    static readonly FigureModel Talking = WithMegaphone(HeroineModel.Make(Look));
    static readonly FigureModel Listening = WithHeadOf(Talking, HeroineModel.Make(Look with { Mood = Mood.Calm }));

    public static Picture Speaking { get; } = Posed(Talking, Lids.Open);
    public static Picture Silent { get; } = Posed(Listening, Lids.Open);
    public static Picture Happy { get; } = Posed(Talking, Lids.Happy);
    public static Picture Blinking { get; } = Posed(Listening, Lids.Closed);

    static Picture Posed(FigureModel model, Lids lids)
    {
        // Grip alone would mean the point above, hence the namespace.
        var rig = new HeroineRig(model, Heroines.Grip.For(Look.Weapon));
        return new(HeroineModel.Box, SKPoint.Empty, canvas => FigureFilm.Paint(canvas, model, (_, parts) =>
        {
            rig.Pose(parts, new(-92, 0, 96), .3f, lids);
            // Has to follow Pose, so that this value stands: the megaphone is already drawn at its
            // place in the box.
            parts[model.IndexOf(HeroineModel.Weapon)] = PartPose.Rest;
            rig.HideShadow(parts);
        }));
    }

    /// <summary>She holds it in place of her weapon.</summary>
    static FigureModel WithMegaphone(FigureModel model)
    {
        var megaphone = new Picture(HeroineModel.Box, SKPoint.Empty, static canvas =>
        {
            canvas.Translate(Grip.X, Grip.Y);
            canvas.Scale(MegaphoneSize);
            canvas.RotateDegrees(MegaphoneTurn);
            new IconPictures().Find(IconPictures.Name(Icon.Notice))!.Paint(canvas);
        });
        return With(model, HeroineModel.Weapon, new(HeroineModel.Weapon, null, SKPoint.Empty, megaphone));
    }

    static FigureModel WithHeadOf(FigureModel model, FigureModel other) => With(model, HeroineModel.Head, other.Parts[other.IndexOf(HeroineModel.Head)]);

    /// <summary>
    /// Puts the part at the same index in a copy of the model; a name that no part has changes
    /// nothing.
    /// </summary>
    static FigureModel With(FigureModel model, string name, FigurePart part) => model with { Parts = [.. model.Parts.Select(old => old.Name == name ? part : old)] };
}
