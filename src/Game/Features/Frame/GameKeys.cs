using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Chat;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Frame;

/// <summary>
/// What the keys of the main scene do. Message boxes come first, then talks, then windows, then the fight. Those that
/// stand for a button press it, so that what can't be clicked can't be keyed.
/// </summary>
public sealed class GameKeys
{
    /// <summary>A dialog may go by itself just before she presses Enter, and then she would write what she means for the game.</summary>
    const double SecondsBeforeChat = 2;

    readonly GameUI _ui;
    readonly KeyDeed[] _deeds;
    readonly KeyList _list;
    readonly GameClock _clock = RunningGame.Current.Get<Scene>().Clock;
    double _asked;

    public GameKeys(GameUI ui)
    {
        _ui = ui;
        _asked = _clock.RealTime;
        _deeds =
        [
            new("Esc", "Keys/Back", Is(Key.Escape), static _ => PopupManager.instance.GoBack(), InDialogs: true),
            new("Enter", "Keys/Confirm", Is(Key.Enter), _ => Confirm(), InDialogs: true),
            new("1 – 9, 0, Tab", "Keys/Menu", IsMenuPlace, key => Press($"menu{(key.Key == Key.Tab ? 0 : key.Key - Key.D0)}")),
            new("1 – 3", "Keys/RaidSkills", static key => !key.Command && IsRaid && key.Key is >= Key.D1 and <= Key.D3, key => Press($"raid skill {key.Key - Key.D0}")),
            new("Q, E", "Keys/Tabs", Is(Key.Q, Key.E), key => TurnTab(key.Key == Key.E), InDialogs: true),
            new("Ctrl + 1 – 4", "Keys/Presets", static key => key is { Command: true, Key: >= Key.D1 and <= Key.D4 }, key => ChoosePreset(key.Key - Key.D1)),
            new("← →", "Keys/Items", Is(Key.Left, Key.Right), key => TopWindow?.StepItem(key.Key == Key.Left ? -1 : 1), InDialogs: true),
            new("↑ ↓", "Keys/Scroll", Is(Key.Up, Key.Down), key => Scroll(key.Key == Key.Up ? -1 : 1), InDialogs: true),
            new("Space", "Keys/Quest", Is(Key.Space), _ => Press("quest")),
            new("C", "Keys/Create", Is(Key.C), _ => Press("create")),
            new("M", "Keys/Map", Is(Key.M), _ => Press("map")),
            new("B", "Keys/Boss", Is(Key.B), _ => Press("boss")),
            new("A", "Keys/AutomaticBoss", Is(Key.A), _ => Screen<Toggle>("automatic boss")?.Turn()),
            new("P", "Keys/PowerSaving", Is(Key.P), static _ => PopupManager.instance.Popup(GameScenePopupIndex.EnergySavingPanel)),
            new("F11, Alt + Enter", "Keys/FullScreen", static _ => false, static _ => { }),
            new("F1", "Keys/List", Is(Key.F1), _ => _list!.Open()),
        ];
        _list = ui.Above.Add(new KeyList(_deeds));
    }

    /// <summary>To be called in each frame.</summary>
    public void Follow()
    {
        if (!IsFree || UI_Controller.Ins.IsWaiting || UI_PopUp.iPopUpCnt > 0 || UI_NpcPopUp.Current != null || UnlockEffectManager.instance.Waiting.Count > 0)
            _asked = _clock.RealTime;
    }

    public void Take(KeyPress key)
    {
        if (key.Repeated && key.Key is < Key.Left or > Key.Down) return;
        if (UI_Controller.Ins.IsWaiting || _ui.Front.Boxes.TakeKey(key.Key)) return;
        // what has just opened by itself takes no key either
        if (UI_Controller.Ins.uiTouchBlockFront.Runs || _list.TakeKey() || _ui.Talks.TakeKey(key.Key)) return;
        if (key.Key != Key.Escape && TopWindow?.TakeKey(key) == true)
        {
            _asked = _clock.RealTime;
            return;
        }
        if (TopWindow is null && _ui.Screen.Kids.OfType<FirstChoiceView>().Any(choice => choice.TakeKey(key.Key))) return;
        foreach (var deed in _deeds)
        {
            if (!deed.Fits(key) || !deed.InDialogs && !IsFree) continue;
            deed.Do(key);
            return;
        }
    }

    static PopupObjectParent? TopWindow => PopupManager.instance.popupGoStack is [.., var top] ? PopupManager.instance.Find(top) : null;

    /// <summary>Nothing has to be answered or watched first.</summary>
    static bool IsFree => !PopupManager.instance.IsHeld && TopWindow is not { Kind: not (WindowKind.Side or WindowKind.Full) };

    static UserInput Input => RunningGame.Current.Get<Scene>().Input;

    static bool IsRaid => CurrentFight.Ins.IsRaid;

    static Func<KeyPress, bool> Is(params Key[] keys) => key => !key.Command && keys.Contains(key.Key);

    static bool IsMenuPlace(KeyPress key) => !key.Command && !IsRaid && key.Key is Key.Tab or >= Key.D0 and <= Key.D9;

    static T? InTopWindow<T>(Func<T, bool>? fits = null) where T : Node =>
        TopWindow?.Everything().OfType<T>().FirstOrDefault(node => node.IsLive && fits?.Invoke(node) != false);

    /// <summary>
    /// Where there is nothing to confirm, she has something to say. Who may not write yet has only pressed once too often.
    /// </summary>
    void Confirm()
    {
        if (InTopWindow<Button>(static button => button.Name == "main") is { } main) Input.PressByKey(main);
        else if (IsFree && ChatManager.MayWrite) OpenChat();
    }

    /// <summary>Who goes on pressing still means what has gone.</summary>
    void OpenChat()
    {
        if (_clock.RealTime - _asked >= SecondsBeforeChat) Press("chat");
        else _asked = _clock.RealTime;
    }

    static void TurnTab(bool forward)
    {
        if (InTopWindow<Tabs>() is not { } tabs) return;
        if (forward) tabs.Next();
        else tabs.Previous();
    }

    static void ChoosePreset(int index)
    {
        if (InTopWindow<PresetButtons>() is { } presets && index < presets.Count) presets.Choose(index);
    }

    static void Scroll(int way)
    {
        if (InTopWindow<Scroller>(static scroller => scroller.Most > 0) is { } scroller) scroller.ScrollTo(scroller.Position + way * scroller.Notch, ride: true);
    }

    void Press(string name)
    {
        if (Screen<Button>(name) is { } button) Input.PressByKey(button);
    }

    T? Screen<T>(string name) where T : Node => _ui.Screen.Everything().OfType<T>().FirstOrDefault(node => node.Name == name);
}
