using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Tells when an ad can pay draws again: nothing but time ends the rest between two of them.</summary>
public sealed class AdDrawsHerald : Node
{
    static readonly AdDraws[] All = [.. SummonKind.All.Select(static kind => kind.AdDraws).OfType<AdDraws>()];

    int _ready;

    protected override void OnFrame()
    {
        int ready = All.Count(static ads => ads.IsReady);
        if (ready == _ready) return;
        _ready = ready;
        GlobalEventModule.EmitEvent(DataChanged.OnSummonRewardChanged);
    }
}
