using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>
/// The season's boss in his land, and the party that faces him. While she forms it, land and all rise to make room for the
/// list, and he steps back.
/// </summary>
sealed class RaidStage : Node
{
    const float Road = 592, Rise = 176, Zoom = .76f, PartyShare = .72f;
    const float BossX = 812, BossY = -18, BossSize = .53f, BackX = 74, BackY = 40, BackShare = .78f, MoveSeconds = .25f;

    readonly LandView _land = new() { Zoom = Zoom, Keeps = true };
    readonly LivingFigure _boss = new("", BossSize) { CastsShadow = true };
    readonly Node _stand, _ground, _cast;
    readonly PartyLine _party;

    public RaidStage(PartyForming forming)
    {
        _stand = new Node { Width = 0, Height = 0, Pin = new(0, 0, BossX, Road + BossY), Content = [_boss] };
        _party = new PartyLine(forming, PartyShare) { IsAtEase = true }.Placed(0, Road);
        _ground = new Node { Fills = true, Pad = new(0, 0, 0, -Rise), Content = [_land] };
        Add(new RoundedView(18) { Fills = true, Rim = Style.White, Content = [_ground] });
        // nobody here reaches over the edge, and large figures take longer where something is cut
        _cast = Add(new Node { Fills = true, Content = [_stand, _party] });
    }

    /// <param name="boss">Nobody between two seasons: the party waits alone in the land of the next one.</param>
    public void Show(RaidBoss? boss)
    {
        _land.Index = (boss ?? RaidBoss.Round[0]).Stage;
        _boss.Active = boss != null;
        _party.TakesClicks = boss != null;
        _party.Active = boss != null || RaidEntry.Party.Leader != ModeParty.Nobody;
        if (boss != null) _boss.Who = boss.Figure!;
    }

    public void MakeRoom(bool on)
    {
        _party.IsAtEase = !on;
        foreach (var part in new[] { _ground, _cast, _stand }) part.KillTweens();
        foreach (var part in new[] { _ground, _cast }) part.ShiftTo(0, on ? -Rise : 0, MoveSeconds);
        _stand.ShiftTo(on ? BackX : 0, on ? BackY : 0, MoveSeconds);
        _stand.ScaleTo(on ? BackShare : 1, MoveSeconds);
    }

    protected override void LayOut(SKRect room)
    {
        _land.Road = Road / (room.Height + Rise);
        base.LayOut(room);
    }
}
