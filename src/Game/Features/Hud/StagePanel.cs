using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.SoulTower;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>Where the fight is: stage, wave, and the way to the boss.</summary>
public sealed class StagePanel : Panel
{
    const float LeastSwelling = 1.1f, MostSwelling = 1.5f, Swells = .2f, Settles = .5f, Glow = 44, CallsASecond = .8f;

    readonly Label _name = new(Style.HeadingLight) { Name = "stage", Pivot = new(0, .5f) };
    readonly WaveBar _waves = new() { Height = 34 };
    readonly Gauge _strength = Looks.Gauge(Style.Coral, 24);
    readonly SwitchLine _automatic;
    readonly IconView _goods = new("", 34);
    readonly Label _won = new(Style.LevelLight) { Name = "won", Plain = true, Grow = 1 };
    readonly Row _spoils;
    readonly Label _enemies = new(Style.HeadingLight) { Name = "enemies", Active = false };
    readonly LightGauge _light = new() { Active = false };
    readonly Painting _call = new(PaintCall, Glow) { Fills = true };
    decimal _wonShown = -1;
    int? _enemiesShown;

    public StagePanel(Action map, Action boss, Action<bool> automatic) : base(Style.Hud)
    {
        Width = 560;
        Height = 92;
        BossButton = Buttons.Make("Hud/Boss", Style.Coral, boss, Icon.Boss, Style.HeadingLight).Named("boss").Sized(126, 60);
        AutomaticBoss = new Toggle(Looks.Toggle, changed: automatic) { Name = "automatic boss", Width = 58 };
        _spoils = new Row { Height = 36, Gap = 8, Active = false, Content = [_goods, _won] };
        var sign = Words.Term("Hud/Auto", Style.NoteLight, Align.Center);
        var toggle = new Node { Width = 58, Height = 30, Content = [_call, AutomaticBoss] };
        _automatic = new SwitchLine { Width = 66, Content = [new Column { Grow = 1, Items = Align.Center, Gap = 3, Content = [sign, toggle] }] };
        Add(new Row
        {
            Fills = true,
            Pad = new(18, 8, 14, 8),
            Gap = Style.Margin,
            Content =
            [
                new Button(Surface.None, map)
                {
                    Name = "map",
                    Grow = 1,
                    Height = 74,
                    Content =
                    [
                        new Column
                        {
                            Fills = true,
                            Along = Align.Center,
                            Gap = 2,
                            Content = [new Row { Gap = 10, Content = [_name.Growing(), _enemies] }, _waves, _strength, _spoils, _light],
                        },
                    ],
                },
                BossButton,
                _automatic,
            ],
        });
    }

    public Button BossButton { get; }
    public Toggle AutomaticBoss { get; }

    public void Show(FightLine line)
    {
        Node shown = line.Measure switch
        {
            FightMeasure.Boss => _strength,
            FightMeasure.Light => _light,
            FightMeasure.Goods => _spoils,
            _ => _waves,
        };
        foreach (var part in (ReadOnlySpan<Node>)[_waves, _strength, _spoils, _light]) part.Active = part == shown;
        if (shown == _strength) _strength.Fill = line.Share;
        else if (shown == _light) _light.Show(line.Share);
        else if (shown == _spoils) ShowGoods(line.Goods, line.Amount);
        else _waves.Fill = line.Share;
    }

    /// <summary>How many are left until the fight is won; nothing where they aren't counted.</summary>
    public int? Enemies
    {
        set
        {
            if (value == _enemiesShown) return;
            _enemiesShown = value;
            _enemies.Active = value != null;
            _enemies.Term = "Hud/Enemies";
            _enemies.Values = [value];
        }
    }

    public string StageName { set => _name.Text = value; }

    /// <summary>What has not opened isn't drawn.</summary>
    public bool ShowsAutomatic { set => _automatic.Active = value; }

    /// <summary>The switch glows until it has been used once.</summary>
    public bool AutomaticCalls { set => _call.Active = value; }

    /// <summary>The stage that it names has just opened: the name swells as far as there is room.</summary>
    public void Swell()
    {
        float room = _name.Size.Width / Scene.Text.WidthOf(_name.Text, _name.Style);
        _name.KillTweens();
        _name.ScaleTo(Math.Clamp(room, LeastSwelling, MostSwelling), Swells, Ease.Linear).Then(() => _name.ScaleTo(1, Settles, Ease.OutBack));
    }

    protected override void OnFrame()
    {
        if (_call.Active) _call.Alpha = .55f - .45f * (float)Math.Cos(Scene.Clock.RealTime * CallsASecond * Math.Tau);
    }

    static void PaintCall(Ink ink, SKSize size)
    {
        foreach (float x in (ReadOnlySpan<float>)[size.Height / 2, size.Width - size.Height / 2]) ink.Glow(x, size.Height / 2, Glow, Style.StarLit);
    }

    /// <summary>What the run has brought so far.</summary>
    void ShowGoods(GoodsType goods, decimal amount)
    {
        _goods.Picture = GoodsKind.Of(goods).Icon;
        if (amount == _wonShown) return;
        _wonShown = amount;
        _won.Text = Words.Amount(amount);
    }
}
