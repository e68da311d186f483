namespace Tarnwick.Game.Battle.Units;

// Help for those who are new to a kind of stage. It lasts until the next stage.
public sealed partial class Player
{
    public void OnBuffNormalBoss() { }
    public void OnBuffSPNormalBoss() { }
    public void OnBuffGoodsDungeon() { }
    public void OnBuffTresDungeonF() { }
    public void OnBuffExplore() { }
    public void OnBuffSoulTower() { }
    public void OffBuff() { }
}
