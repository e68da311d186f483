using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Forge;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The anvil: the button that is pressed most, what it uses up, and the way to let it run by itself.</summary>
public sealed class ForgeCorner : Node
{
    const string Create = "Forge/Create", Material = "Forge/Orichalcum";

    /// <summary>From here on a number doesn't fit written out.</summary>
    const int Fitting = 100_000;

    const float DustFrom = -30, DustTo = -64, DustRises = .9f, DustFades = .3f;

    readonly RandomEquipManager _forge = RandomEquipManager.instance;
    readonly ForgedThing _made;
    readonly Button _create, _material;
    readonly DeedButton _auto;
    readonly AnvilView _anvil = new(78);
    readonly Label _deed = new(Style.TitleLight, Align.Center);
    readonly Node _news = new() { X = -112, Y = -150, Width = 560, Height = 120, Scale = .6f, Order = 3 };
    readonly GoodsLabel _dust = new(null, 40, Style.HeadingLight) { Writes = static dust => $"+{GoodsLabel.Write(dust)}", X = 16, Order = 3 };
    readonly Label _amount = new(Style.BodyLight, Align.Center) { Name = "material", Plain = true, Grow = 1 };

    public ForgeCorner()
    {
        Width = 336;
        Height = 110;
        Add(_news);
        Add(_dust);
        _made = Add(new ForgedThing { X = 140, Y = -58 });
        _create = Add(new Button(Style.Strike, _forge.CreateEquip)
        {
            Name = "create",
            IdleSurface = Style.GreatButton(Style.Idle),
            Width = 210,
            Height = 110,
            Content = [new Row { Fills = true, Pad = new(8, 0, 10, 0), Gap = 6, Content = [_anvil, _deed.Growing()] }],
        });
        _auto = Add(Buttons.Make("Hud/Auto", Style.Violet, ForgeDeeds.TurnAutomatic).Named("auto").Sized(116, 52));
        _auto.X = 220;
        _material = Add(new Button(Style.Pill, ForgeDeeds.OpenMaterial)
        {
            Name = "orichalcum",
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
        var hub = GameManager.instance;
        var player = DB_PlayerGameData.Ins;
        this.Follows([hub.MenuPlace(Create), hub.MenuPlace(Material), player.hammerLevel, player.forgeAutoCreateNum], ShowOpen);
        this.Follows([player.equipMaterial, DataChanged.OnLanguageChanged], ShowAmount);
        this.Follows([_forge.Changes, DataChanged.OnLanguageChanged], ShowWork);
        _forge.Happened += Play;
    }

    /// <summary>What has been made is decided in its window first.</summary>
    protected override void OnFrame() =>
        _create.Interactable = _auto.Interactable = !PopupManager.instance.Find<RanodmEquipSlotPopup>(GameScenePopupIndex.RanodmEquipSlotPopup).ShowsWaiting;

    protected override void OnDestroyed() => _forge.Happened -= Play;

    void ShowOpen()
    {
        var hub = GameManager.instance;
        _create.Active = hub.MenuPlace(Create).Shown;
        _material.Active = hub.MenuPlace(Material).Shown;
        _auto.Active = _create.Active && Hammer.StrikesByItself;
        ShowMade();
    }

    void ShowAmount()
    {
        long amount = DB_PlayerGameData.Ins.equipMaterial.Value;
        _amount.Text = amount < Fitting ? Words.Whole(amount) : ToStringWithUnit.GetValueWithUnit(amount, 0);
    }

    void ShowWork()
    {
        bool isRunning = _forge.State == ForgeState.Running;
        _anvil.Show(Anvil.Picture, Hammer.Picture);
        _deed.Term = isRunning ? "Forge/Stop" : "Hud/Create";
        _auto.Subject = isRunning;
        _auto.Color = isRunning ? Style.Mint : Style.Violet;
        _auto.Alpha = _create.Alpha = _forge.IsStopping ? .7f : 1;
        ShowMade();
    }

    /// <summary>It lies behind the button, and so comes and goes with it.</summary>
    void ShowMade()
    {
        if (!_create.Active || _forge.State == ForgeState.Idle) _made.Clear();
        else if (_forge.State == ForgeState.Waiting) _made.Show(_forge.Chosen!.Value);
    }

    void Play(ForgeMoment moment)
    {
        if (!_create.IsLive) return;
        switch (moment)
        {
            case ForgeMoment.Struck:
                _made.Clear();
                _anvil.Strike();
                Light(ForgeLight.Strike, 42, 34);
                break;
            case ForgeMoment.Appeared when _forge.Chosen is { } item:
                _made.Appear(item);
                break;
            case ForgeMoment.BrokenDown:
                if (_made.Active) Light(ForgeLight.Dust, _made.X + _made.Width / 2, _made.Y + _made.Height / 2);
                _made.Clear();
                ShowDust();
                break;
            case ForgeMoment.HammerRose:
                WordBurst.Play(_news, ForgeLight.LevelUp, "Forge/HammerUp");
                break;
        }
    }

    void ShowDust()
    {
        _dust.KillTweens();
        _dust.Amount = new(GoodsType.EquipDust, _forge.LastDust);
        (_dust.Y, _dust.Alpha) = (DustFrom, 1);
        _dust.Change(DustRises, Ease.OutCubic, () => t => _dust.Y = DustFrom + (DustTo - DustFrom) * t);
        _dust.FadeTo(0, DustFades).After(DustRises).Then(() => _dust.Amount = null);
    }

    void Light(string film, float x, float y) => Add(new FilmView(new FilmReel(film)) { X = x, Y = y, Order = 2 });
}
