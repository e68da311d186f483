using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.UI;

/// <summary>Tells when something has come, or gone, that nothing but time brings.</summary>
public sealed class TimeHerald(Func<bool> isThere, DataChanged news) : Node
{
    bool _wasThere;

    protected override void OnFrame()
    {
        if (isThere() == _wasThere) return;
        _wasThere = !_wasThere;
        GlobalEventModule.EmitEvent(news);
    }
}
