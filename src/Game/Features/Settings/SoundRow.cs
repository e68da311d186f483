using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>A switch and a slider for one group of sounds.</summary>
public sealed class SoundRow : Panel
{
    readonly Func<SoundChoice> _choice;
    readonly Icon _on, _off;
    readonly IconView _icon;
    readonly Toggle _switch;
    readonly Slider _volume;

    public SoundRow(string term, Icon on, Icon off, Func<SoundChoice> choice) : base(Style.Card)
    {
        (_choice, _on, _off) = (choice, on, off);
        Grow = 1;
        Name = term;
        _icon = new IconView(on, 46).Pinned(.5f, .5f);
        _switch = SettingRow.Switch(ChangeStatus);
        _volume = new Slider(Looks.Slider, changed: ChangeGauge) { Grow = 1 };
        Add(new SwitchLine
        {
            Fills = true,
            Pad = new(14, 6, 16, 6),
            Gap = Style.Gap,
            Content =
            [
                new Panel(Style.Patch(Style.Mint)) { Width = 56, Height = 56, Content = [_icon] },
                new Node { Width = 110, Content = [Words.Term(term, Style.BodyText)] },
                // a click that misses the slider by a little silences nothing
                new Row { Solid = true, Grow = 1, Height = 60, Content = [_volume] },
                _switch,
            ],
        });
    }

    /// <summary>Shows it as it is kept; a group that is off is silenced once more.</summary>
    public void Show()
    {
        var choice = _choice();
        _switch.IsOn = choice.IsOn;
        _volume.Value = choice.Volume;
        choice.Apply();
        ShowStatus(choice.IsOn);
    }

    void ChangeStatus(bool on)
    {
        _choice().IsOn = on;
        ShowStatus(on);
    }

    void ChangeGauge(float volume) => _choice().Volume = volume;

    void ShowStatus(bool on)
    {
        _icon.Picture = IconPictures.Name(on ? _on : _off);
        _volume.Alpha = on ? 1 : .45f;
    }
}
