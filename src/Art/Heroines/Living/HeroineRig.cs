namespace Tarnwick.Art.Heroines;

/// <summary>Turns a stance into the places of all parts, and lets hair, cape and wings follow.</summary>
sealed class HeroineRig(FigureModel model, Grip grip)
{
    /// <summary>How far her shoulders move when she leans by a degree.</summary>
    const float UnitsADegree = 2.3f;

    readonly int _shadow = model.IndexOf(HeroineModel.Shadow), _back = model.IndexOf(HeroineModel.Back), _cape = model.IndexOf(HeroineModel.Cape),
        _hair = model.IndexOf(HeroineModel.Hair), _farLeg = model.IndexOf(HeroineModel.FarLeg), _nearLeg = model.IndexOf(HeroineModel.NearLeg),
        _freeArm = model.IndexOf(HeroineModel.FreeArm), _body = model.IndexOf(HeroineModel.Body), _head = model.IndexOf(HeroineModel.Head),
        _weapon = model.IndexOf(HeroineModel.Weapon), _arm = model.IndexOf(HeroineModel.Arm);

    public Grip Grip => grip;

    public Stance Rest { get; } = new(0, grip.Rest - grip.Forward);

    public static HeroineRig Of(int heroine) => new(HeroinePictures.Living(heroine).Model, Grip.For(HeroineBook.All[heroine].Weapon));

    /// <summary>She stands around her feet and doesn't move.</summary>
    public Picture Still(Stance stance, float seconds, Lids lids) =>
        new(HeroineModel.Box, SKPoint.Empty, canvas => FigureFilm.Paint(canvas, model, (_, parts) => Pose(parts, stance, seconds, lids)));

    /// <summary>Only arms, legs and the weapon turn; what is large moves, or shows another of its shapes.</summary>
    public void Pose(Span<PartPose> parts, in Stance stance, float seconds, Lids lids = Lids.Open)
    {
        float breath = MathF.Sin(seconds * 2.6f), late = MathF.Sin(seconds * 2.6f - 1.1f), lean = stance.Lean * UnitsADegree;
        parts[_body].Variant = Sway.Nearest(lean);
        lean = Sway.Of(parts[_body].Variant);

        Move(ref parts[_body], stance.X, stance.Y);
        Move(ref parts[_head], lean * 1.08f, -1.4f * breath);
        Move(ref parts[_arm], lean, -.9f * late, stance.Arm);
        Move(ref parts[_freeArm], lean, -.9f * late, stance.FreeArm);
        Move(ref parts[_weapon], 0, 0, stance.Blade + grip.Forward - grip.Rest - stance.Arm);
        Move(ref parts[_farLeg], stance.X * .6f, stance.Y, stance.Stride);
        Move(ref parts[_nearLeg], stance.X * .6f, stance.Y, -stance.Stride);
        Move(ref parts[_cape], lean, 0);
        Move(ref parts[_back], lean * .9f, -breath);
        Move(ref parts[_shadow], stance.X * .6f, 0);

        parts[_head].Variant = (int)lids;
        parts[_hair].Variant = Sway.Nearest(-.8f * lean + 4 * late);
        parts[_cape].Variant = Sway.Nearest(-.9f * lean + 4 * breath);
        parts[_back].Variant = Sway.Nearest(4 * late);
        parts[_shadow].StretchX = parts[_shadow].StretchY = 1 + Math.Max(-.5f, stance.Y * .006f);
    }

    /// <summary>She floats, and her shadow is someone else's matter.</summary>
    public void HideShadow(Span<PartPose> parts) => parts[_shadow].Variant = -1;

    static void Move(ref PartPose part, float x, float y, float degrees = 0)
    {
        part.X = x;
        part.Y = y;
        part.Degrees = MathF.Abs(degrees) < .05f ? 0 : degrees;
    }
}
