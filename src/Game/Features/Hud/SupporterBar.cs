using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The supporters and the gauge that sends them into the fight one after the other.</summary>
public sealed class SupporterBar : Node
{
    readonly GaugedRow _row = new(Icon.Heroes, Style.Coral, 262, 298);
    readonly HeroFace[] _faces = [.. Enumerable.Range(0, 4).Select(static _ => new HeroFace(62, Style.Honey))];
    int _shown = -1, _rest;

    public SupporterBar() => Add(_row);

    protected override void OnFrame()
    {
        ShowFaces();
        if (Player.instance is not { } fighter) return;
        int tenths = (int)(fighter.supportFill * 1000), rest = (int)MathF.Ceiling(fighter.cooltimeSupport);
        if (tenths == _shown && rest == _rest) return;
        (_shown, _rest) = (tenths, rest);
        _row.Fill = tenths / 1000f;
        _row.Text = rest > 0 ? Scene.Terms.Format("Countdown/Seconds", rest) : $"{tenths / 10}%";
    }

    void ShowFaces()
    {
        var places = DB_PlayerGameData.Ins.subCharacterEquipArr;
        bool changed = false;
        for (int i = 0; i < _faces.Length; i++)
        {
            int index = places[i].Value;
            if (_faces[i].Index == index && _shown >= 0) continue;
            _faces[i].Index = index;
            if (index >= 0) _faces[i].Ring = Style.Of(HeroineBook.All[index].Rank);
            changed = true;
        }
        if (!changed) return;
        var here = _faces.Where(static face => face.Index >= 0).ToArray();
        _row.Active = here.Length > 0;
        _row.Hold(here);
    }
}
