/*
 * Lays out the game settings in two sheets: sound, language, notices and rest on one, fight
 * effects and frame rate on the other. The controls pass each change straight on to the player
 * data, GameManager, GControl or a SoundChoice. The constructor builds the rows once, and Show
 * copies the kept values into them, so call it whenever those may have changed elsewhere.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>How the game sounds, looks and speaks.</summary>
sealed class GamePage : Row
{
    readonly SoundRow[] _sounds =
    [
        new("Settings/Music", Icon.Music, Icon.MusicOff, static () => SoundChoice.Music),
        new("Settings/Effects", Icon.Sound, Icon.SoundOff, static () => SoundChoice.Effects),
    ];

    /// <summary>
    /// Shown fills this while the constructor runs and Show walks it, so a switch made through
    /// Shown needs no line of its own in Show.
    /// </summary>
    readonly List<(Toggle Toggle, Func<DB_PrefBool_Client> Value)> _shown = [];
    readonly Label _language = new(Style.NoteText) { Name = "language" };
    /// <summary>
    /// The switch's new value is ignored; Show reads the outcome from isAutoEnergy.
    /// </summary>
    readonly Toggle _rests = SettingRow.Switch(static _ => GameManager.instance.AutoEnergyOffMode());
    readonly Tabs _frames = new(Looks.Tabs, "60", "30", "20") { Name = "frames", Width = 210 };

    public GamePage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Stretch;
        _frames.Changed += ChooseFrames;
        Add(SettingRow.Sheet(
            SettingRow.Heading("Settings/Sound"), _sounds[0], _sounds[1],
            SettingRow.Heading("Settings/Game"), Language(), Notices(), PowerSaving()));
        Add(SettingRow.Sheet(
            SettingRow.Heading("Settings/Fight"),
            Shown(Icon.Sword, "Numbers", static () => DB_PlayerGameData.Ins.playFont),
            Shown(Icon.Slash, "Attacks", static () => DB_PlayerGameData.Ins.playATK),
            Shown(Icon.Flame, "Skills", static () => DB_PlayerGameData.Ins.playEffect),
            Shown(Icon.Gold, "Goods", static () => DB_PlayerGameData.Ins.playGoodsEffect),
            SettingRow.Heading("Settings/Screen"),
            new SettingRow(Icon.Play, Style.Violet, "Settings/Frames", SettingRow.About("Settings/FramesAbout"), _frames)));
    }

    /// <summary>Everything as it is kept.</summary>
    public void Show()
    {
        foreach (var sound in _sounds) sound.Show();
        foreach (var (toggle, value) in _shown) toggle.IsOn = value().Value;
        _rests.IsOn = GameManager.instance.isAutoEnergy;
        // iBeforeSpec counts from 1 and the tabs from 0: a 1 chooses the first tab, "60".
        _frames.Chosen = GControl.Ins.iBeforeSpec - 1;
        ShowLanguage();
    }

    public void ShowLanguage() => _language.Term = $"Language/{TD.GetLanguageType().Name}";

    /// <summary>
    /// Follows the order of the labels given to _frames: 0 is "60", 1 is "30", and any other index
    /// ends in SetSpecLow, so the two must change together.
    /// </summary>
    static void ChooseFrames(int chosen)
    {
        if (chosen == 0) GControl.Ins.SetSpecHigh();
        else if (chosen == 1) GControl.Ins.SetSpecNormal();
        else GControl.Ins.SetSpecLow();
    }

    SettingRow Shown(Icon icon, string name, Func<DB_PrefBool_Client> value)
    {
        // The name serves for the texts too: "Attacks" gives Settings/Attacks and
        // Settings/AttacksAbout. The setting is looked up anew at each use, not held.
        var toggle = SettingRow.Switch(on => value().Value = on).Named(name);
        _shown.Add((toggle, value));
        return new(icon, Style.Honey, $"Settings/{name}", SettingRow.About($"Settings/{name}About"), toggle);
    }

    SettingRow Language() => new(Icon.Globe, Style.Sky, "Settings/Language", _language, Opens(GameScenePopupIndex.SelectLanguagePopup));

    static SettingRow Notices() =>
        new(Icon.Notice, Style.Sky, "Settings/Notices", SettingRow.About("Settings/NoticesAbout"), Opens(GameScenePopupIndex.AlramOptionPopup));

    SettingRow PowerSaving() => new(Icon.PowerSaving, Style.Sky, "Settings/Rest", SettingRow.About("Settings/RestAbout"), _rests);

    static Button Opens(GameScenePopupIndex window) =>
        SettingRow.Open("Settings/Change", () => PopupManager.instance.Popup(window)).Named($"{window}");
}
