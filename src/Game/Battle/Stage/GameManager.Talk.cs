namespace Tarnwick.Game.Battle;

// Remarks of friends beside the fight.
public sealed partial class GameManager
{
    public BattleRemarks soulmessage => field ??= new();

    public void StartSoulmessage() => soulmessage.TalkAboutTower();
    public void StopSoulmessage() => soulmessage.FallSilent();
    public void Startmessage_one(int num) => soulmessage.Say(num);
}
