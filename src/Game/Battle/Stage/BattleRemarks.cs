using Tarnwick.Game.Data;

namespace Tarnwick.Game.Battle;

/// <summary>A line that a heroine says beside the fight.</summary>
public sealed record BattleRemark(int Heroine, string NameTerm, string TextTerm)
{
    public static readonly BattleRemark[] All = GameTable.Open("battle-remarks.csv")
        .Read(static row => new BattleRemark(row.Int("heroine"), row.Text("nameTerm"), row.Text("textTerm")));
}

/// <summary>Who says something beside the fight. Each remark hides after a moment by itself.</summary>
public sealed class BattleRemarks
{
    const double SecondsShown = 2;
    const int RemarksOfTower = 5;

    /// <summary>What the friend calls to those who are new to a fight, in turn.</summary>
    static readonly int[] Courage = [5, 13, 14, 15];

    readonly Queue<int> _later = [];
    BattleRemark? _said;
    double _until;
    TimedTask? _talk;
    int _encouraged;

    static EnemySpawnManager? Fight => EnemySpawnManager.instance;

    /// <summary>What is to be read now; null for nothing.</summary>
    public BattleRemark? Now => _said != null && Fight is { IsInScene: true } fight && fight.Scene.Clock.RealTime < _until ? _said : null;

    public bool HasMore => _later.Count > 0;

    /// <summary>It waits until the player can see it.</summary>
    public void SayLater(int number) => _later.Enqueue(number);

    public void SayNext() => Say(_later.Dequeue());

    public void Say(int number)
    {
        if (Fight is not { IsInScene: true } fight) return;
        _said = BattleRemark.All[number];
        _until = fight.Scene.Clock.RealTime + SecondsShown;
    }

    public void Encourage() => Say(Courage[_encouraged++ % Courage.Length]);

    /// <summary>The soul tower is talked about until the mode changes.</summary>
    public void TalkAboutTower()
    {
        _talk?.Stop();
        _talk = Fight?.Run(Talk());
    }

    public void FallSilent()
    {
        _talk?.Stop();
        _said = null;
    }

    IEnumerator<Wait> Talk()
    {
        while (EnemySpawnManager.instance is { dungeonType: DungeonType.SOUL_TOWER })
        {
            Say(BattleRandom.Ins.Whole(0, RemarksOfTower));
            yield return Wait.Seconds(BattleRandom.Ins.Between(5, 7));
        }
    }
}
