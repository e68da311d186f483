namespace Tarnwick.Game.UI;

/// <summary>Shows the message boxes that wait; only the topmost takes input.</summary>
public sealed class MessageBoxLayer : Node
{
    readonly MessageBoxes _boxes = RunningGame.Current.Get<MessageBoxes>();
    readonly Dictionary<MessageBox, ModalLayer> _shown = [];
    readonly UI_TouchBlock _deafness = new();

    public MessageBoxLayer()
    {
        Fills = true;
        Add(_deafness.MakeShield()).Order = int.MaxValue;
    }

    /// <summary>The topmost box answers; false when there is none.</summary>
    public bool TakeKey(Key key)
    {
        if (_boxes.Open is not [.., var top]) return false;
        if (_deafness.Runs) return true;
        if (key == Key.Enter) Give(top, top.MainAnswer);
        if (key == Key.Escape && ZtGameSetting.Ins.i_backkey_onoff == 1) Give(top, top.WayOut);
        return true;
    }

    protected override void OnWake()
    {
        _boxes.Changed += Refresh;
        Refresh();
    }

    protected override void OnDestroyed() => _boxes.Changed -= Refresh;

    /// <summary>Who presses on may still mean what led here: that only closes what has been read.</summary>
    void Give(MessageBox box, MessageButton answer)
    {
        if (answer.Pressed is null || !Scene.Input.KeyGoesOn) _boxes.Press(box, answer);
    }

    void Refresh()
    {
        foreach (var (box, layer) in _shown.Where(shown => !_boxes.Open.Contains(shown.Key)).ToArray())
        {
            layer.Close();
            _shown.Remove(box);
            SoundManager.instance.Play("Sounds/SFX/ad_buff_on", useRewind: true);
        }
        foreach (var box in _boxes.Open)
        {
            if (!_shown.TryGetValue(box, out var layer)) _shown[box] = layer = Open(box);
            layer.BringToFront();
        }
    }

    ModalLayer Open(MessageBox box)
    {
        bool hasAsked = Scene.Input.UsedAt == Scene.Clock.RealTime;
        if (!hasAsked) _deafness.Show(UI_TouchBlock.FirstMoment);
        return Add(new ModalLayer(new MessageBoxView(_boxes, box), Style.Dusk));
    }
}
