/*
 * Draws one raid skill as a button whose look follows from the skill's state alone. Whoever owns
 * it calls Show as the fight goes on, and Show sets the surface, the words and the share of colour
 * that Drain paints. The button only passes a click on to the action it was given and changes
 * nothing about the skill itself.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>A skill of the raid. It glows until it is fired, its colour drains while it works, and then it is used.</summary>
sealed class RaidSkillPlace : Button
{
    public const float Side = 104;

    const float Lip = 6, Radius = 24, Faint = .35f;

    static readonly Surface Dark = new(Style.Plum, Style.PlumDeep, Radius, Style.Plum, 3, Lip: Lip), Working = Dark with { Border = Style.White };

    readonly RaidSkillLook _look;
    readonly Surface _ready;
    readonly Drain _drain;
    readonly IconView _icon;
    readonly Label _words = new(Style.BodyLight, Align.Center) { Name = "words", Pin = new(.5f, 1, 0, -4) };
    int _tenths;

    /// <param name="key">The digit that fires it.</param>
    public RaidSkillPlace(RaidSkillLook look, int key, Action fire) : base(Dark, fire)
    {
        _look = look;
        _ready = new(look.Color.Lit(.3f), look.Color, Radius, Style.White, 3, Shadow: 14, Lip: Lip) { ShadowColor = look.Color };
        _drain = new(look.Color) { Fills = true };
        _icon = new IconView(look.Icon, 54) { Pin = new(.5f, 0, 0, 14) };
        Name = $"raid skill {key}";
        Width = Side;
        Height = Side + Lip;
        foreach (var part in new Node[] { _drain, _icon, _words, Words.Plain($"{key}", Style.NoteLight).Pinned(0, 0, 12, 6) }) Add(part);
    }

    /// <param name="isOpen">The raid's damage counts already.</param>
    public void Show(RaidSkill skill, bool isOpen)
    {
        // A skill that isn't used yet is still not ready while the raid is closed; it then looks
        // faint but keeps its name.
        bool works = skill.SecondsLeft > 0, isReady = isOpen && !skill.IsUsed;
        Interactable = isReady;
        Surface = isReady ? _ready : works ? Working : Dark;
        _drain.Share = skill.Share;
        _icon.Alpha = isReady || works ? 1 : Faint;
        _words.Style = isReady || works ? Style.BodyLight : Style.HintText;
        // Working is asked before used, so the seconds are shown until they run out and only then
        // the word for used.
        _words.Term = works ? "Hud/Seconds" : skill.IsUsed ? "RaidFight/Used" : _look.Term;
        // Rounded up, so 2.34 seconds read 2.4 and a working skill never reads 0.0.
        if (works) Count((int)MathF.Ceiling(skill.SecondsLeft * 10));
    }

    void Count(int tenths)
    {
        // Spares writing the same text each frame. The first count is always written, as a working
        // skill has at least one tenth and _tenths starts at 0.
        if (tenths == _tenths) return;
        _tenths = tenths;
        _words.Values = [(tenths / 10f).ToString("0.0", Numbers.Marks)];
    }

    /// <summary>What is left of its colour.</summary>
    sealed class Drain(SKColor color) : Control
    {
        const int Steps = 60;

        /// <summary>
        /// Rounded up to sixtieths, .501 becomes 31/60, and the last bit of colour stays until the
        /// share is really 0.
        /// </summary>
        public float Share { get; set => Show(ref field, MathF.Ceiling(value * Steps) / Steps); }

        protected override void Paint(SKCanvas canvas)
        {
            if (Share <= 0) return;
            using var inside = new SKRoundRect(SKRect.Inflate(Bounds, -4, -4), Radius - 4);
            canvas.Save();
            canvas.ClipRoundRect(inside, antialias: true);
            // The top edge sinks as the share falls, while the ramp spans the whole height, so the
            // colours stay in place and are only uncovered.
            canvas.DrawRect(0, Size.Height * (1 - Share), Size.Width, Size.Height, Pens.Ramp(color.Lit(.2f), color.Shaded(.1f), 0, Size.Height));
            canvas.Restore();
        }
    }
}
