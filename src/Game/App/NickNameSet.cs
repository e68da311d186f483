namespace Tarnwick.Game.App;

/// <summary>The window for a new nickname. So far it only pays for a change that the server has accepted.</summary>
public sealed partial class NickNameSet
{
    public static NickNameSet Ins => RunningGame.Current.Get<NickNameSet>();

    public void RealChangeNameToPay() { }
}
