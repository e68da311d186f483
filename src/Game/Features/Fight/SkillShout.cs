/*
 * Shows fired skills as one line of text that types itself out and vanishes after two seconds.
 * Follow drives it: news replaces the words and restarts the clock, then Type sets the visible
 * part and Place puts the label over the player. Say must come first, as both rest on its words
 * and width.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The names of the skills that the heroine has just fired, over her head and in the colour of her rank.</summary>
sealed class SkillShout : Node
{
    const float Aside = -44, Down = 330, RaidAside = 68, RaidDown = 357, LeastSize = .8f;

    /// <summary>The friend and the gift box stand at the left edge, down to this height.</summary>
    const float Edge = 12, CornerEdge = 204, CornerFoot = 424;

    const double TypedWithin = .3, SecondsShown = 2;

    static readonly SKColor[] Colours = [Colors.Hex(0x32FF3C), Colors.Hex(0xFF32FF), Colors.Hex(0xFF5032), Colors.Hex(0x00FFE6)];

    readonly Lens _lens;
    readonly ShowReader<ShownShout> _shown = new(BattleShow.Ins.Shouts);
    readonly Label _label = new(Style.Shout, Align.Center) { Width = 560, Height = 40, Active = false };
    string _words = "";
    float _width;
    double _since;

    public SkillShout(Lens lens)
    {
        _lens = lens;
        Add(_label);
    }

    /// <param name="now">Real time: a slowed fight is no reason to read longer.</param>
    public void Follow(double now)
    {
        if (_shown.HasNews) Say(Scene.Terms.Join("Kit/And", Heard()), now);
        _label.Active = _words != "" && now < _since + SecondsShown;
        if (!_label.Active) return;
        Type((float)((now - _since) / TypedWithin));
        Place();
    }

    IEnumerable<string> Heard()
    {
        while (_shown.TryRead(out var shout)) yield return Scene.Terms.Format("Fight/Shout", Scene.Terms[shout.Term]);
    }

    void Say(string words, double now)
    {
        (_words, _since) = (words, now);
        // Measured on the full words, so that Place doesn't shift the line while it is being
        // typed.
        _width = Math.Min(Scene.Text.LayOut(new(words, Style.Shout.Size, Style.Shout.Bold)).Width, _label.Width);
        _label.Color = Colours[(int)CharacterInfoManager.instance.Leader.characterRank];
    }

    void Type(float part)
    {
        // Rounding up shows at least one letter from the start. Twenty letters at half time give
        // 20 * .9375 = 18.75, so 19.
        int length = (int)MathF.Ceiling(_words.Length * Ease.OutQuart(Math.Clamp(part, .01f, 1)));
        // Length alone would miss new words that are cut to the same length as the old ones.
        if (_label.Text.Length != length || !_words.StartsWith(_label.Text, StringComparison.Ordinal)) _label.Text = _words[..length];
    }

    void Place()
    {
        bool isRaid = CurrentFight.Ins.IsRaid;
        float x = Player.instance?.x ?? 0;
        var at = new SKPoint(_lens.Across(x) + (isRaid ? RaidAside : Aside) * _lens.Zoom, _lens.Height(isRaid ? RaidDown : Down));
        _label.Scale = Math.Max(isRaid ? 1 : _lens.Zoom, LeastSize);
        // The words, not the wide label, must clear the edge: 200 wide at scale 1 beside 204,
        // their middle is at least 304 and the label's X 24.
        float edge = !isRaid && at.Y < CornerFoot ? CornerEdge : Edge;
        (_label.X, _label.Y) = (Math.Max(at.X, edge + _width * _label.ScaleX / 2) - _label.Width / 2, at.Y - _label.Height / 2);
    }
}
