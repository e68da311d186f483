using Tarnwick.Game.Features.Frame;

namespace Tarnwick.Game.Features.Summon;

/// <summary>A game in which summons can be paid, and whose reveals wait for the test to open the cards.</summary>
public abstract class SummonTest : IDisposable
{
    protected SummonTest() => Start(new());

    protected HeadlessGame Game { get; private set; } = null!;

    protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    protected static ZtGameSetting Settings => ZtGameSetting.Ins;
    protected static Summons Summons => Summons.Ins;

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Start(GameOptions options)
    {
        Game?.Dispose();
        Game = new(options);
        PopupManager.instance.Makes = static index => SummonKind.All.Any(kind => kind.Window == index) ? new Reveal() : WindowBook.Make(index);
    }

    /// <summary>So many heroines were summoned before.</summary>
    protected static void Veteran(int summons) => Player.sumCharacterTicketSummonCount.Value = summons;

    sealed class Reveal() : PopupObjectParent(WindowKind.Full)
    {
        protected override Node Build() => new();
    }
}
