using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.UI;

/// <summary>The magazine, the leader's own skills and, once they open, the places for learned skills.</summary>
public sealed class SkillBar : Node
{
    static readonly (Icon Icon, SKColor Color)[] Pictures = [(Icon.Slash, Style.Honey), (Icon.Arrows, Style.Mint), (Icon.Bolt, Style.Violet)];

    readonly GaugedRow _row = new(Icon.Arrows, Style.Honey, 320, 806);
    readonly SkillGauge[] _own = [.. Pictures.Select(static picture => new SkillGauge(picture.Icon, picture.Color))];
    int _bullets = -1, _size = -1;

    public SkillBar()
    {
        Add(_row);
        _row.Hold(_own);
    }

    protected override void OnFrame()
    {
        ShowMagazine((int)PlayerStatManager.statData.GetStamina(), (int)PlayerStatManager.statData.GetStaminaMax());
        if (Player.instance is not { } fighter) return;
        for (int i = 0; i < _own.Length; i++) _own[i].Rest = (int)MathF.Ceiling(fighter.skillCoolTimer[i]);
    }

    void ShowMagazine(int bullets, int size)
    {
        if (bullets == _bullets && size == _size) return;
        (_bullets, _size) = (bullets, size);
        _row.Fill = size > 0 ? (float)bullets / size : 1;
        _row.Text = $"{bullets} / {size}";
    }
}
