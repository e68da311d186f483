namespace Tarnwick.Game.Core;

/// <summary>A badge: lit while something waits at its place or anywhere below it. Whatever shows it reads <see cref="status"/>.</summary>
/// <param name="name">Its place in the tree, from the main screen inwards: "Growth/Seals/Warrior".</param>
public partial class RedDotParent(string name) : Followed
{
    readonly List<RedDotParent> _children = [];
    int _litChildren;

    public string Name => name;
    public RedDotParent? redDotParent { get; private set; }

    /// <summary>Badges elsewhere that copy this one.</summary>
    public List<RedDotParent> SycroRedDot { get; } = [];

    public bool status { get; private set; }

    /// <summary>How many of the places right behind it have something. A sum of all that waits would tell nothing.</summary>
    public int Count => status ? Math.Max(1, _litChildren) : 0;

    /// <summary>Every tile and tab on the way to it is open. A closed place of the main screen isn't there, and so calls nobody.</summary>
    protected bool CanBeReached => redDotParent is null || redDotParent.CanBeReached && !QuestGate.IsClosed(Name);

    static bool IsOpenToAll => DB_PlayerGameData.Ins.questGuideNumber.Value > ZtGameSetting.Ins.i_reddot_idx;

    /// <summary>Asks the badge to light up or to go out. It stays lit as long as one below it is.</summary>
    /// <param name="isForce">Lights it at any progress of the player. Those that copy it follow only later on.</param>
    public void SetStatus(bool status, bool isForce)
    {
        bool lit = status && (isForce || IsOpenToAll);
        if (lit || _litChildren == 0)
        {
            Turn(lit);
            foreach (var copy in SycroRedDot) copy.SetStatus(status, false);
        }
        redDotParent?.SetStatus(lit, isForce);
    }

    internal void Hold(RedDotParent child)
    {
        child.redDotParent = this;
        _children.Add(child);
    }

    void Turn(bool lit)
    {
        if (lit == status) return;
        status = lit;
        if (redDotParent != null) redDotParent._litChildren += lit ? 1 : -1;
        for (var badge = this; badge != null; badge = badge.redDotParent) badge.TellChange();
    }
}
