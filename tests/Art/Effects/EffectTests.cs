/*
 * Checks that effect films and damage signs exist under the names asked for and that they paint
 * properly. Films and signs are both judged by Look, which renders a picture with a margin around
 * its box and counts the covered pixels on either side of the edge. Looping films are also
 * compared at their two ends by Differ. The limits are pixel counts, so they depend on the scale
 * that each test passes to Look.
 */
using System.Collections.Concurrent;
using Tarnwick.Game.Data;

namespace Tarnwick.Art.Effects;

public class EffectTests
{
    /// <summary>
    /// Pixels added on each side of the box, so that paint which leaves it lands in the bitmap and
    /// can be counted.
    /// </summary>
    const int Margin = 6;

    readonly EffectFilms _films = new();
    readonly EffectPictures _pictures = new();

    [Fact]
    public void Finds_every_film_that_the_game_asks_for()
    {
        string[] kinds = ["B", "R", "Y", "H", "Green", "WR", "WB", "WP", "F", "E", "G"];
        string[] single =
        [
            "HitEffects/PetHit", "HitEffects/TouchEffect", "Job_lv_up0", "Job_lv_up1", "Stage_Up_Effect", "Select_character",
            "UI/Levelup_EF", "UI/Char_equip", "UI/UI_Fate_Up", "UI/Soul_dead", "UI/Soul_defeat",
            "WorldRaid/RedDragonEffect", "WorldRaid/DarkDragonEffect", "WorldRaid/NecromancerEffect", "WorldRaid/IceEmpressEffect",
            "ParticleGreen", "ParticleBlue", "ParticleYellow", "ParticleRainbow",
            "CoinEffect", "DiamondEffect", "StoneEffect", "DiceEffect", "EnchantStoneEffect", "HeroCoinEffect", "OrihalconEffect", "EventEffect", "MoneyEffect_Image",
            "GoodsEffect", "GoodsEffect_Tree", "GoodsEffect_Fight", "GoodsEffect_Slate", "GoodsEffect_orb", "GoodsEffect_Skein",
            "SkillEffect/Char_buff_skill_00", "SkillEffect/Char_buff_skill_01", "SkillEffect/Dungeon_Buff_00", "SkillEffect/Ring_skill_27",
        ];
        // The doubled braces survive the interpolation as a placeholder for Numbered: kind "B"
        // gives "GunEffects/GunEffectB{0}", which becomes GunEffectB0 to GunEffectB2. The eleven
        // kinds make 33 names this way.
        string[] names =
        [
            .. single,
            .. kinds.SelectMany(kind => Numbered($"GunEffects/GunEffect{kind}{{0}}", 0, 2)),
            .. new[] { "R", "WR", "Y" }.SelectMany(kind => Numbered($"GunEffects/UIGunEffect{kind}{{0}}", 0, 2)),
            .. Numbered("HitEffects/BulletHit{0}", 0, 3), .. Numbered("HitEffects/BulletHit_Raid{0}", 0, 3),
            .. Numbered("HitEffects/BulletCriticalHit{0}", 0, 1), .. Numbered("HitEffects/BulletCriticalHit_Raid{0}", 0, 1),
            .. new[] { 0, 3, 6, 7, 9, 13, 14, 16, 17, 18, 20, 23 }.Select(skill => $"SkillEffect/BuffSkill_{skill:00}"),
            .. Numbered("SkillEffect/Raid_buff_0{0}", 0, 2), .. Numbered("SkillEffect/Weapon_skill_{0}", 24, 27), .. Numbered("GoodsEffect_{0}", 0, 5),
            .. HeroineSkills(),
        ];
        // The lists leave out the "Prefabs/" that each film name begins with. Gathering the
        // missing ones first lets a failure show them together.
        var missing = names.Where(name => _films.Find($"Prefabs/{name}") is null).ToList();
        Assert.Empty(missing);
    }

    /// <summary>A heroine has one skill for each number of attacks that she needs.</summary>
    static IEnumerable<string> HeroineSkills() => GameTable.Open("characters.csv").Read(row =>
        Enumerable.Range(1, 3).Where(skill => row.Int($"needAtkCount{skill}") > 0).Select(skill => $"SkillEffect/Char_{row.Int("index")}_skill_0{skill}")).SelectMany(names => names);

    [Fact]
    public void Every_film_shows_something_and_stays_in_its_box()
    {
        var faults = new ConcurrentBag<string>();
        // Films are checked on several threads that share _films, so faults go into a concurrent
        // bag, and finding and painting must bear parallel calls.
        Parallel.ForEach(_films.Names, name =>
        {
            var film = _films.Find(name)!;
            // Makes the longer side 48 pixels, so the limits below mean the same for films of
            // different sizes: a box of 240 by 120 gets the scale .2 and is drawn 48 by 24.
            float scale = 48 / MathF.Max(film.Box.Width, film.Box.Height);
            int most = 0;
            foreach (float t in new[] { .2f, .45f, .7f })
            {
                var (inside, cut) = Look(film.Box, scale, canvas => film.Paint(canvas, t));
                // A film may be faint at one moment, so only its fullest one has to reach 25
                // pixels, while being cut counts at each moment.
                most = Math.Max(most, inside);
                if (cut > 3) faults.Add($"{name} is cut at {t}");
            }
            if (most < 25) faults.Add($"{name} shows almost nothing");
            // A loop goes from 1 straight back to 0, so both ends must look nearly alike.
            if (film.Loops && Differ(film, 0, 1, scale)) faults.Add($"{name} jumps when it begins again");
        });
        // The threads add in no fixed order; sorting keeps the message steady.
        Assert.True(faults.IsEmpty, string.Join("\n", faults.Order()));
    }

    /// <summary>
    /// Dmg_Text must also have the letters A to Q and S; the other styles need digits only.
    /// </summary>
    [Theory]
    [InlineData("Dmg_Text", "0123456789ABCDEFGHIJKLMNOPQS")]
    [InlineData("Skill_Dmg_text", "0123456789")]
    [InlineData("Critical_Dmg_Text", "0123456789")]
    [InlineData("Super_critical_Dmg_text", "0123456789")]
    [InlineData("True_critical_Dmg_text", "0123456789")]
    [InlineData("Extreme_critical_Dmg_text", "0123456789")]
    [InlineData("Transcendence_critical_Dmg_text", "0123456789")]
    [InlineData("True_Transcendence_Critical_Dmg_Text", "0123456789")]
    [InlineData("Extreme_Transcendence_Critical_Dmg_Text", "0123456789")]
    [InlineData("Holy_Critical_Dmg_Text", "0123456789")]
    [InlineData("Ruin_Critical_Dmg_Text", "0123456789")]
    public void Damage_numbers_have_all_their_signs(string style, string signs)
    {
        foreach (char sign in signs)
        {
            var picture = _pictures.Find(DamageGlyphs.Name(style, sign));
            Assert.NotNull(picture);
            var (inside, cut) = Look(picture.Box, 1, picture.Paint);
            Assert.True(inside > 80 && cut == 0, $"{sign}: {inside} inside, {cut} cut off");
            // Both limits are allowed: a sign moves the next one on by at least 5 and by no more
            // than its own box is wide.
            Assert.InRange(DamageGlyphs.Advance(style, sign), 5, picture.Box.Width);
        }
    }

    /// <summary>How many pixels are covered inside the box, and how many around it.</summary>
    static (int Inside, int Cut) Look(SKRect box, float scale, Action<SKCanvas> paint)
    {
        using var bitmap = Pixels.Of(box, scale, paint, Margin);
        int inside = 0, cut = 0;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
            {
                // Faint pixels count on neither side, so a soft glow may run over the edge.
                if (bitmap.GetPixel(x, y).Alpha < 100) continue;
                if (x < Margin || y < Margin || x >= bitmap.Width - Margin || y >= bitmap.Height - Margin) cut++;
                else inside++;
            }
        return (inside, cut);
    }

    static bool Differ(EffectFilm film, float one, float other, float scale)
    {
        using var first = Pixels.Of(film.Box, scale, canvas => film.Paint(canvas, one));
        using var second = Pixels.Of(film.Box, scale, canvas => film.Paint(canvas, other));
        // Compares single bytes, not whole pixels: the ends differ when more than 12 bytes are
        // over 60 apart. The subtraction is done in int, so it can't wrap around.
        return first.GetPixelSpan().ToArray().Zip(second.GetPixelSpan().ToArray(), (a, b) => Math.Abs(a - b)).Count(step => step > 60) > 12;
    }

    /// <summary>
    /// Both ends are included: 0 and 2 give three names.
    /// </summary>
    static IEnumerable<string> Numbered(string name, int from, int to) =>
        Enumerable.Range(from, to - from + 1).Select(number => string.Format(name, number));
}
