namespace Tarnwick.Game.Battle;

/// <summary>A floor of one of the six team dungeons.</summary>
sealed partial class DailyDungeonRun(CsvRow row) : FloorRun(row)
{
    const int LastHelpedFloor = 9;

    static readonly string[] Homes = ["field", "sky", "sea", "temple", "ruin", "madfield"];
    static readonly string[] Days = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"];

    public override string Name => TD.Text($"New/{Days[Math.Clamp(Today.Ins.whatDay, 0, Days.Length - 1)]}");

    internal override DB_PrefInt[] Missions => Entries;

    protected override int Floor => Floors[Dungeon].Value;

    static int Dungeon => EnemySpawnManager.instance!.currentDailyIndex;

    internal override int BackgroundOf(int stage) => Background!.Value + Dungeon;

    internal override void HelpBeginner(Player heroine)
    {
        bool isEarly = Floor <= LastHelpedFloor, isNewHere = Saved.forestFloor.Value <= LastHelpedFloor;
        if (isEarly || isNewHere) Encourage();
        if (isEarly) heroine.OnBuffNormalBoss();
        if (isNewHere) heroine.OnBuffExplore();
    }

    internal override EnemyLook Dress(EnemyLook look, bool isOpaque) => look with { Area = Homes[Dungeon] };

    internal override void Drop(Enemy enemy)
    {
        if (BattleRandom.Ins.Whole(0, 2) > 0) enemy.Pop(((CharacterTeam)Dungeon).Coin(), 1);
    }

    internal override void Complete(EnemySpawnManager fight) => fight.ShowLater(Win(Dungeon));
}
