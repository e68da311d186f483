#if DEBUG
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.GameMaster;

/// <summary>The developers' shortcuts. Ctrl and G open and close it.</summary>
public sealed class GameMasterPanel : Panel
{
    const int Columns = 2;

    UserInput? _input;

    public GameMasterPanel() : base(Style.Hud)
    {
        Width = 420;
        Pin = new(0, .5f, 24);
        Pad = new(Style.Gap);
        Add(new Grid { Width = 420 - 2 * Style.Gap, Columns = Columns, Gap = Style.Tight, Content = GameMasterTool.Deeds.Select(Make) });
    }

    protected override void OnWake()
    {
        _input = Scene.Input;
        _input.KeyPressed += Take;
        Active = false;
    }

    protected override void OnDestroyed()
    {
        if (_input != null) _input.KeyPressed -= Take;
    }

    static Button Make((string Name, Action Do) deed) => new(Style.Button(Style.Violet), () => Do(deed.Do))
    {
        Name = deed.Name,
        Height = 44,
        Content = [new Label(Style.NoteLight, Align.Center) { Text = deed.Name, Plain = true, Pin = new(.5f, .5f) }],
    };

    static void Do(Action deed)
    {
        deed();
        GameManager.instance.UpdateUI();
    }

    void Take(KeyPress key)
    {
        if (key is { Key: Key.G, Command: true, Repeated: false }) Active = !Active;
    }
}
#endif
