using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>The leader before the tower's guard, and the fog that waits behind it.</summary>
sealed class TowerScene : Node
{
    const float Road = .8f;

    readonly LivingFigure _leader;
    readonly Label _seconds = new(Style.BodyLight) { Name = "seconds" };
    readonly TimeLeft _newKeys = new(static () => (long)ZtTime.Ins.RestOfKoreanDay().TotalSeconds, "Dungeons/KeysIn", inTitle: true) { Pin = new(0, 1, 14, -10) };

    public TowerScene()
    {
        var stage = Add(new StageView(BattleMode.Of(DungeonType.SOUL_TOWER).Background!.Value, Road, zoom: .62f, rim: Style.White) { Fills = true });
        stage.Air.Add(new FogBank { Pin = new(.48f, Road) });
        _leader = stage.Stand("", .27f, .6f);
        stage.Stand("Sprites/Enemy/soultower/0", .71f, .8f);
        Add(new Panel(Style.Pill)
        {
            Height = 44,
            Pad = new(14, 0, 18, 0),
            Pin = new(1, 0, -14, 14),
            Content = [new Row { Gap = 8, Content = [new IconView(Icon.Hourglass, 28), _seconds] }],
        });
        Add(_newKeys);
    }

    public void Write()
    {
        _leader.Who = $"{CharacterInfoManager.instance.Leader.index}_idle";
        _seconds.Text = TextTable.Fill(TD.Text("Dungeons/Seconds"), BattleMode.Of(DungeonType.SOUL_TOWER).Seconds);
        _newKeys.Active = DB_PlayerGameData.Ins.soulTowerKey.Value <= 0;
    }
}
