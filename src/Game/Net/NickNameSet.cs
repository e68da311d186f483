namespace Tarnwick.Game.Net;

/// <summary>A new nickname: the first one that a player chooses is free, later ones cost diamonds.</summary>
public sealed class NickNameSet
{
    public const int Price = 10000;

    /// <summary>Begins the names that new accounts are given.</summary>
    const char GivenName = '@';

    public static NickNameSet Ins => RunningGame.Current.Get<NickNameSet>();

    public bool isFree => DB_PlayerGameData.Ins.nickname.Value is not { Length: > 0 } name || name[0] == GivenName;

    public bool CanPay => isFree || DB_PlayerGameData.Ins.diamond.Value >= Price;

    public void ChangeNickName(string name)
    {
        if (CanPay) ZtServerAction.Ins.account_nickname_change_doing(name, isPaid: !isFree);
    }

    /// <summary>The server has accepted a name that isn't free. Diamonds may have been spent since it was asked.</summary>
    public void RealChangeNameToPay()
    {
        var diamonds = GoodsKind.Of(GoodsType.Diamond);
        diamonds.Take(Math.Min(Price, diamonds.Amount));
    }
}
