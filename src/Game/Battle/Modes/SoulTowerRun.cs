namespace Tarnwick.Game.Battle;

/// <summary>A floor of the soul tower: its light fades, and hits bring it back.</summary>
sealed partial class SoulTowerRun(CsvRow row) : FloorRun(row)
{
    const int LastEasyFloor = 4, Welcome = 6;
    const float Greatness = 1.2f, SecondsUntilWindow = 1;

    /// <summary>What the full gauge of the next floor holds.</summary>
    public override float Seconds => Floor switch
    {
        0 => 5,
        <= LastEasyFloor => 7,
        _ => 10,
    };

    public override string Name => $"{base.Name} {TextTable.Fill(TD.Text("Hud/Floor"), Floor + 1)}";

    public override bool CountsEnemies => true;

    internal override bool IsTimed => true;

    protected override int Floor => Saved.soulTowerFloor.Value;

    public override FightLine LineOf(EnemySpawnManager fight) => new(FightMeasure.Light, BossTimeManager.instance?.Share ?? 0);

    internal override void HelpBeginner(Player heroine)
    {
        if (Floor > LastEasyFloor) return;
        GameManager.instance.Startmessage_one(Welcome);
        heroine.OnBuffSoulTower();
    }

    internal override EnemyLook Dress(EnemyLook look, bool isOpaque) => look with { Scale = look.Scale * Greatness };

    internal override void Wounded(Enemy enemy) => enemy.NoteTenth();

    internal override void Drop(Enemy enemy)
    {
        BattleShow.Ins.Effects.Add(new("Prefabs/UI/Soul_dead", enemy.X, enemy.Y));
        enemy.Pop(GoodsType.ClassStone, 1);
    }

    internal override void Complete(EnemySpawnManager fight) => fight.ShowLater(Win());

    internal override IEnumerator<Wait> EndByTime()
    {
        BattleShow.Ins.Effects.Add(new("Prefabs/UI/Soul_defeat", 0, 0, OnHeroine: true));
        base.EndByTime();
        return LeadBack();
    }

    /// <summary>Who has lost a floor finds herself before it again.</summary>
    static IEnumerator<Wait> LeadBack()
    {
        yield return Wait.RealSeconds(SecondsUntilWindow);
        PopupManager.instance.PopupByItself(GameScenePopupIndex.SoulTower_Popup);
    }
}
