using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>Where the fight is: stage, wave, and the way to the boss.</summary>
public sealed class StagePanel : Panel
{
    readonly Label _name = new(Style.HeadingLight) { Name = "stage" };
    readonly Gauge _strength = Looks.Gauge(Style.Coral, 24);
    readonly Column _automatic;

    public StagePanel(Action map, Action boss, Action<bool> automatic) : base(Style.Hud)
    {
        Width = 560;
        Height = 92;
        BossButton = Buttons.Make("Hud/Boss", Style.Coral, boss, Icon.Boss, Style.HeadingLight).Named("boss").Sized(126, 60);
        AutomaticBoss = new Toggle(Looks.Toggle, changed: automatic) { Name = "automatic boss", Width = 58 };
        _automatic = new Column { Width = 66, Items = Align.Center, Gap = 3, Along = Align.Center, Content = [Words.Term("Hud/Auto", Style.NoteLight, Align.Center), AutomaticBoss] };
        Add(new Row
        {
            Fills = true,
            Pad = new(18, 8, 14, 8),
            Gap = Style.Margin,
            Content =
            [
                new Button(Surface.None, map) { Name = "map", Grow = 1, Height = 74, Content = [new Column { Fills = true, Along = Align.Center, Gap = 2, Content = [_name, Waves, _strength] }] },
                BossButton,
                _automatic,
            ],
        });
    }

    public Button BossButton { get; }
    public Toggle AutomaticBoss { get; }
    public WaveBar Waves { get; } = new() { Height = 34 };

    /// <summary>How strong a boss still is, in place of the waves; below 0 there is none.</summary>
    public float BossStrength
    {
        set
        {
            _strength.Active = value >= 0;
            Waves.Active = value < 0;
            _strength.Fill = Math.Clamp(value, 0, 1);
        }
    }

    public string StageName { set => _name.Text = value; }

    /// <summary>What has not opened isn't drawn.</summary>
    public bool ShowsAutomatic { set => _automatic.Active = value; }
}
