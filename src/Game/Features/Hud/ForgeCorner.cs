using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The anvil: the button that is pressed most, what it uses up, and the way to let it run by itself.</summary>
public sealed class ForgeCorner : Node
{
    const int CreateEntry = 23, MaterialEntry = 31;

    /// <summary>From here on a number doesn't fit written out.</summary>
    const int Fitting = 100_000;

    readonly Button _create, _auto, _material;
    readonly Label _amount = new(Style.BodyLight, Align.Center) { Name = "material", Plain = true, Grow = 1 };

    public ForgeCorner(Action create, Action automatic, Action material)
    {
        Width = 336;
        Height = 110;
        _create = Add(new Button(Style.Strike, create)
        {
            Name = "create",
            Width = 210,
            Height = 110,
            Content = [new Row { Pin = new(.5f, .5f), Gap = 4, Content = [new IconView(Icon.Forge, 74), Words.Term("Hud/Create", Style.TitleLight, Align.Center)] }],
        });
        _auto = Add(Buttons.Make("Hud/Auto", Style.Violet, automatic).Named("auto").Sized(116, 52));
        _auto.X = 220;
        _material = Add(new Button(Style.Pill, material)
        {
            X = 220,
            Y = 60,
            Width = 116,
            Height = 50,
            Content =
            [
                new Row { Fills = true, Pad = new(8, 4), Gap = 4, Content = [new IconView(Icon.Ore, 34), _amount] },
                new BoundBadge("Material") { Pin = new(1, 0, 8, -10) },
            ],
        });
    }

    protected override void OnWake()
    {
        var entries = GameManager.instance.unlockMenuGoArr;
        var player = DB_PlayerGameData.Ins;
        this.Follows([entries[CreateEntry], entries[MaterialEntry], player.questGuideNumber], ShowOpen);
        this.Follows([player.equipMaterial, DataChanged.OnLanguageChanged], ShowAmount);
    }

    void ShowOpen()
    {
        var hub = GameManager.instance;
        _create.Active = hub.unlockMenuGoArr[CreateEntry].Shown;
        _material.Active = hub.unlockMenuGoArr[MaterialEntry].Shown;
        _auto.Active = _create.Active && QuestGate.IsOpen("Forge/Auto");
    }

    void ShowAmount()
    {
        long amount = DB_PlayerGameData.Ins.equipMaterial.Value;
        _amount.Text = amount < Fitting ? Words.Whole(amount) : ToStringWithUnit.GetValueWithUnit(amount, 0);
    }
}
