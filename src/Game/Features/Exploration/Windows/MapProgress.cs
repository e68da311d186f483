using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>How many of a map's stages are won.</summary>
sealed class MapProgress : Panel
{
    const int StagesOfMap = Explorer.PlacesOfMap * Explorer.StagesOfPlace;

    readonly int _map;
    readonly Gauge _gauge = Looks.Gauge(Style.Honey);
    readonly Label _stages = new(Style.BodyLight, Align.End) { Term = "Explore/Stages", Name = "stages" };

    public MapProgress(int map) : base(Style.Hud)
    {
        _map = map;
        (Width, Height) = (400, 58);
        Add(new Row { Fills = true, Pad = new(16, 0), Gap = 12, Content = [new IconView(Icon.Exploration, 38), _gauge.Growing(), _stages] });
        this.Follows([DB_PlayerGameData.Ins.exploreStageClearData], Write);
    }

    void Write()
    {
        int won = Math.Clamp(Explorer.Won - _map * StagesOfMap, 0, StagesOfMap);
        Surface = won == StagesOfMap ? Style.HudDone : Style.Hud;
        _gauge.Fill = won / (float)StagesOfMap;
        _stages.Values = [won, StagesOfMap];
    }
}
