/*
 * Turns the rows of the skill table into named films. Film builds a Blow from the row and the
 * heroine's look, then returns either a Blessing, when nobody is struck, or one of the attack
 * forms chosen by FormsOf. The painting closures capture that Blow and the list of lasting
 * effects, so the choices are made once per film and a frame only draws. Lasting adds its signs on
 * top in both cases.
 */
using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>
/// The effects of all heroines' skills. Her weapon gives the form, her team and hair the light, her rank the might;
/// the table tells how many it strikes, how often, and what it leaves behind.
/// </summary>
static class HeroineSkills
{
    /// <summary>
    /// The common shape of all attack methods; a new form must match it to stand in the lists
    /// below.
    /// </summary>
    delegate void Form(SKCanvas canvas, float t, Blow blow);

    /// <summary>
    /// The order within a list matters: Film picks by index, so moving or adding an entry gives
    /// other skills another picture.
    /// </summary>
    static readonly Form[]
        Blades = [BladeForms.Cleave, BladeForms.Flurry, BladeForms.Wheel],
        Heavy = [BladeForms.Smash, BladeForms.Eruption, BladeForms.Cleave],
        Points = [BladeForms.Lances, BladeForms.Flurry, BladeForms.Eruption],
        Shots = [CommandForms.Volley, CommandForms.Rain, CommandForms.Blast],
        Calls = [CommandForms.Call, CommandForms.Verdict, CommandForms.Rain],
        Spells = [MagicForms.Sign, MagicForms.StarFall, MagicForms.Lightning, MagicForms.Vortex];

    /// <summary>
    /// Film looks teams up without a fallback, so a heroine's team needs an entry here or building
    /// her film throws.
    /// </summary>
    static readonly Dictionary<Team, Tint> Lights = new()
    {
        [Team.Forest] = Tint.Of(0xB8F08A, 0x38A85C, Marks.Leaf),
        [Team.East] = Tint.Of(0xFFC0D8, 0x5A70E0, Marks.Blossom),
        [Team.South] = Tint.Of(0xFFE08A, 0x18B0B0, Marks.Sun),
        [Team.Mercenary] = Tint.Of(0xFFD0A0, 0xD86A3A, Marks.Spark),
        [Team.Empire] = Tint.Of(0xFFE08A, 0xE83A55, Marks.Star),
        [Team.OtherWorld] = Tint.Of(0xE8B0FF, 0x7A3FD8, Marks.Moon),
    };

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
        CsvTable.FromResource(typeof(HeroineSkills).Assembly, "Art/heroine-skills.csv").Read(row =>
        {
            int heroine = row.Int("heroine"), skill = row.Int("skill");
            // The key is the name under which the film is found, for example Char_7_skill_02. The
            // zero is fixed text, not padding.
            return KeyValuePair.Create($"Prefabs/SkillEffect/Char_{heroine}_skill_0{skill}",
                Film(HeroineBook.All[heroine], heroine, skill, row.Int("targets"), row.Int("strikes"), row.List("also")));
        });

    static EffectFilm Film(HeroineLook look, int heroine, int skill, int targets, int strikes, string[] also)
    {
        var light = Lights[look.Team];
        // Hair is mixed only into the edge, so the team's main colour stays readable. The seed
        // comes from heroine and skill, 14 for heroine 4 with skill 2, which keeps the scatter the
        // same in every frame.
        var blow = new Blow(light with { Edge = Colors.Mix(light.Edge, Colors.Hex(look.Hair), .3f) }, strikes, targets > 1, heroine * 3 + skill, (int)look.Rank);
        // No targets means no attack: strikes then has no bearing on the length, and the frame is
        // taller to hold signs that rise from above the heads.
        if (targets == 0) return new(.9f, new SKRect(-170, -440, 170, 60), (canvas, t) => Blessing(canvas, t, blow, also));

        var forms = FormsOf(look);
        // Successive skills of one heroine take successive forms. Heroine 4 with three forms gets
        // index 1, 2 and 0 for skills 1, 2 and 3. Skills count from 1; a negative sum would give
        // an invalid index.
        var form = forms[(skill - 1 + heroine) % forms.Length];
        // One strike lasts .56 and six or more .86, the same limit of six that Blow.Count has.
        // Only a wide blow needs the room to the right.
        return new(.5f + .06f * Math.Min(strikes, 6), new SKRect(-230, -350, blow.Wide ? 470 : 230, 110), (canvas, t) =>
        {
            // The flash goes first so that it lies behind the form.
            if (blow.Might == 3) Flash(canvas, t, blow);
            form(canvas, t, blow);
            Lasting.Paint(canvas, t, also);
        });
    }

    /// <summary>When the mightiest strike, the air itself lights up.</summary>
    static void Flash(SKCanvas canvas, float t, Blow blow)
    {
        float x = blow.Wide ? 130 : 0, open = Ease.OutCubic(t.Part(0, .4f));
        Strokes.Rays(canvas, x, -115, 205 * open, 14, t * 50, blow.Tint.Main.Faded(.85f * t.Fade(.35f)));
        Strokes.Glow(canvas, x, -115, 150 * open, blow.Tint.Heart, .7f * t.Fade(.2f));
    }

    /// <summary>A skill that strikes nobody: her own side is lifted.</summary>
    static void Blessing(SKCanvas canvas, float t, Blow blow, string[] also)
    {
        Strokes.Circle(canvas, 0, 0, 125 * Ease.OutBack(t.Part(0, .3f)), t * 120, blow.Tint, t.Fade(.7f));
        Strokes.Pillar(canvas, 0, 4, 270 * t.Swell(), 320, blow.Tint, .34f);
        Sparks.Rise(canvas, 0, 10, t * .7f, 9 + blow.Might * 2, blow.Seed, 280, 330, 2.1f * t.Swell(), blow.Tint);
        // Here the signs start at 270 in place of the usual 100, above a whole figure's head.
        Lasting.Paint(canvas, t, also, above: 270);
    }

    /// <summary>
    /// The weapon decides before the class does: a wizard with a hammer gets Heavy. Only a weapon
    /// not named here falls through to the class, and any class but warrior and commander gets
    /// Spells.
    /// </summary>
    static Form[] FormsOf(HeroineLook look) => look.Weapon switch
    {
        Weapon.Hammer or Weapon.Club or Weapon.Anchor or Weapon.FryingPan or Weapon.Pickaxe or Weapon.Gauntlets or Weapon.Axe => Heavy,
        Weapon.Spear or Weapon.Lance or Weapon.Trident or Weapon.Halberd or Weapon.Rapier => Points,
        Weapon.Pistol or Weapon.Musket or Weapon.Crossbow or Weapon.Cannon or Weapon.Bow => Shots,
        _ => look.Class switch { HeroClass.Warrior => Blades, HeroClass.Commander => Calls, _ => Spells },
    };
}
