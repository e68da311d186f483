namespace Tarnwick.Game.Features.Forge;

/// <summary>A forge at work without any window.</summary>
public abstract class ForgeTest : IDisposable
{
    protected const int Places = 10;

    protected HeadlessGame Game { get; } = new();

    protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    protected static RandomEquipManager Forge => RandomEquipManager.instance;
    protected static ForgeItem[] Waiting => [.. RandomEquipManager.Waiting];
    protected static ForgeItem[] Worn => [.. RandomEquipManager.Worn];

    /// <summary>Strikes once and waits until the item can be decided on.</summary>
    protected ForgeItem Strike()
    {
        Forge.CreateEquip();
        Game.Run(2.5);
        return Forge.Chosen!.Value;
    }

    /// <summary>All that automatic forging asks for.</summary>
    protected static void WearPlainItems(int preset = 0)
    {
        for (int place = 0; place < Places; place++)
            (Player.presetForgeList[preset][place].Rare.Value, Player.presetForgeList[preset][place].Part.Value) = (0, place);
        Player.hammerLevel.Value = Math.Max(Player.hammerLevel.Value, Hammer.AutomaticLevel);
    }

    public virtual void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
