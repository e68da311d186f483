using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>How a raid went. The party celebrates on the window's edge, and behind a new record the boss gives up.</summary>
public sealed class WorldRaidResultPopup() : PopupObjectParent(WindowKind.Overlay)
{
    const float Wide = 880, Tall = 620, Above = 700, Fall = .25f, Shaking = .25f, Pixels = 3;

    readonly Node _stage = new() { Fills = true };
    Moment? _moment;

    public override bool ComesAtOnce => true;

    public override void PopupStart()
    {
        base.PopupStart();
        _stage.DestroyKids();
        _moment = _stage.Add(Show(RaidResult.Ins.Last ?? new(RaidBoss.Round[0], 0, 0, IsRecord: false, IsFavoured: false, [])));
    }

    public override bool TakeKey(KeyPress key)
    {
        if (key.Key != Key.Enter || _moment is not { IsOver: false } moment) return false;
        moment.Hurry();
        return true;
    }

    protected override Node Build() => _stage;

    Moment Show(RaidRun run)
    {
        var board = new RaidResultBoard(run, () => RaidEntry.Fight(run.Boss));
        var party = new GladParty(run.Party, run.IsRecord);
        var boss = run.IsRecord ? new BeatenBoss(run.Boss) { Pin = new(.5f, 0) } : null;
        var rays = new Rays(Style.Ray.Faded(.6f), 26) { Width = 2800, Height = 2800, Pin = new(.5f, .5f), Active = run.IsRecord };
        var strips = new PaperStrips(Wide);
        // a click on the paper goes through to the moment, which it closes
        var frame = new WindowFrame("RaidResult/Title", board, Leave) { Solid = false };
        var window = new Node { Width = Wide, Height = Tall, Pin = new(.5f, .5f, 0, 20), Content = [boss, party, frame] };
        var moment = new Moment(Leave) { Content = [new Panel(new(Style.Dusk, Style.Dusk, 0)) { Fills = true }, rays, strips, window] };
        moment.Play(0, Fall, t => window.ShiftY = -Above * (1 - Ease.OutBack(t)));
        party.Hop(moment, .2f);
        board.Count(moment);
        if (boss is null) return moment.Once(RaidResultBoard.Judged, static () => SoundManager.instance.Play("Sounds/SFX/Gacha0"));
        boss.Rise(moment, RaidResultBoard.Judged + .4f);
        return moment.Appear(rays, RaidResultBoard.Judged, .3f, .4f)
            .Play(RaidResultBoard.Judged, Shaking, t => window.ShiftX = Pixels * (1 - t) * MathF.Sin(8 * MathF.PI * t))
            .Once(RaidResultBoard.Judged, () =>
            {
                strips.Fall();
                SoundManager.instance.Play("Sounds/SFX/Dungeon_clear");
            });
    }
}
