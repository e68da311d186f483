namespace Tarnwick.Game.UI;

/// <summary>Shows the message boxes that wait; only the topmost takes input.</summary>
public sealed class MessageBoxLayer : Node
{
    readonly MessageBoxes _boxes = RunningGame.Current.Get<MessageBoxes>();
    readonly Dictionary<MessageBox, ModalLayer> _shown = [];

    public MessageBoxLayer() => Fills = true;

    /// <summary>The topmost box answers; false when there is none.</summary>
    public bool TakeKey(Key key)
    {
        if (_boxes.Open.Count == 0) return false;
        var top = _shown[_boxes.Open[^1]].Find<MessageBoxView>();
        if (key == Key.Enter) top.Confirm();
        if (key == Key.Escape && ZtGameSetting.Ins.i_backkey_onoff == 1) top.Decline();
        return true;
    }

    protected override void OnWake()
    {
        _boxes.Changed += Refresh;
        Refresh();
    }

    protected override void OnDestroyed() => _boxes.Changed -= Refresh;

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
            if (!_shown.TryGetValue(box, out var layer)) _shown[box] = layer = Add(new ModalLayer(new MessageBoxView(_boxes, box), Style.Dusk));
            layer.BringToFront();
        }
    }
}
