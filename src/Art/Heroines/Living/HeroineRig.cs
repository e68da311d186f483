namespace Tarnwick.Art.Heroines;

/// <summary>Turns a stance into the places of all parts, and lets hair, cape and wings follow.</summary>
sealed class HeroineRig(FigureModel model, Grip grip)
{
    readonly int _shadow = model.IndexOf(HeroineModel.Shadow), _back = model.IndexOf(HeroineModel.Back), _cape = model.IndexOf(HeroineModel.Cape),
        _hair = model.IndexOf(HeroineModel.Hair), _farLeg = model.IndexOf(HeroineModel.FarLeg), _nearLeg = model.IndexOf(HeroineModel.NearLeg),
        _freeArm = model.IndexOf(HeroineModel.FreeArm), _body = model.IndexOf(HeroineModel.Body), _head = model.IndexOf(HeroineModel.Head),
        _weapon = model.IndexOf(HeroineModel.Weapon), _arm = model.IndexOf(HeroineModel.Arm);

    public Grip Grip => grip;

    public Stance Rest { get; } = new(0, grip.Rest - grip.Forward);

    public void Pose(Span<PartPose> parts, in Stance stance, float seconds, Lids lids = Lids.Open)
    {
        float breath = MathF.Sin(seconds * 2.6f), late = MathF.Sin(seconds * 2.6f - 1.1f);

        Place(ref parts[_body], stance.Lean, stance.X, stance.Y);
        parts[_body].StretchY = 1 + .012f * breath;
        Place(ref parts[_farLeg], stance.Stride, stance.X * .6f, stance.Y);
        Place(ref parts[_nearLeg], -stance.Stride, stance.X * .6f, stance.Y);

        parts[_head].Degrees = -stance.Lean * .55f + .7f * late;
        parts[_head].Y = -.8f * breath;
        parts[_head].Variant = (int)lids;
        parts[_arm].Degrees = stance.Arm + 1.6f * late;
        parts[_freeArm].Degrees = stance.FreeArm - 1.8f * late;
        parts[_weapon].Degrees = stance.Blade + grip.Forward - grip.Rest - stance.Arm - stance.Lean;

        float drag = -stance.Lean * .5f;
        parts[_hair].Degrees = drag + 1.5f * late;
        parts[_cape].Degrees = drag + 1.8f * late;
        parts[_cape].StretchX = 1 + .03f * breath;
        parts[_back].Degrees = drag * .5f;
        parts[_back].StretchX = 1 + .05f * late;
        parts[_back].StretchY = 1 + .03f * breath;

        parts[_shadow].X = stance.X * .6f;
        parts[_shadow].StretchX = parts[_shadow].StretchY = 1 + Math.Max(-.5f, stance.Y * .006f);
    }

    /// <summary>She floats, and her shadow is someone else's matter.</summary>
    public void HideShadow(Span<PartPose> parts) => parts[_shadow].Variant = -1;

    static void Place(ref PartPose part, float degrees, float x, float y)
    {
        part.Degrees = degrees;
        part.X = x;
        part.Y = y;
    }
}
