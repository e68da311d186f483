namespace Tarnwick.Game.Battle;

/// <summary>The gift boxes of a new account. The next one comes once the one before it is opened.</summary>
public sealed class GiftBoxes
{
    const int FirstRemark = 7, RemarksOfBox = 2;

    /// <summary>The seconds since the last full minute.</summary>
    float _seconds;

    /// <summary>The one that waits or can be opened; null before the first and after the last.</summary>
    public GiftBox? Present => Array.Find(GiftBox.All, static box => box.IsHere);

    public float SecondsLeft => Present is { } box ? Math.Max(0, box.SecondsLeft - _seconds) : 0;

    public bool IsReady => Present != null && SecondsLeft <= 0;

    static BattleRemarks Remarks => GameManager.instance.soulmessage;

    /// <summary>Once an account. The server settles by which guide quest the first one comes.</summary>
    public void Begin()
    {
        if (GiftBox.All[0].Stage.Value != 0 || DB_PlayerGameData.Ins.questGuideNumber.Value < ZtGameSetting.Ins.i_box_reward_way) return;
        GiftBox.All[0].Come();
        Remarks.SayLater(FirstRemark);
    }

    public void Count(float passed)
    {
        if (Present is not { } box || IsReady) return;
        _seconds += passed;
        if (IsReady)
        {
            box.Ripen();
            _seconds = 0;
        }
        else if (_seconds >= GiftBox.Minute)
        {
            box.CountMinute();
            _seconds -= GiftBox.Minute;
        }
    }

    public void Take()
    {
        if (Present is not { } box) return;
        box.Take();
        _seconds = 0;
        int remark = FirstRemark + RemarksOfBox * box.Number + 1;
        Remarks.SayLater(remark);
        if (BringNext()) Remarks.SayLater(remark + 1);
    }

    /// <summary>True if another one has come.</summary>
    public bool BringNext()
    {
        var next = Array.Find(GiftBox.All, static box => !box.IsTaken);
        if (next is not { Number: > 0, Stage.Value: 0 }) return false;
        next.Come();
        return true;
    }
}
