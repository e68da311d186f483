/*
 * Shows what memory is held and lets it be given back. Lists are filled only by Show, which runs
 * on the manager's Measured event, so each release is followed by a call to Measure. The process
 * figures take another way: OnFrame copies them from the usage node, which also feeds the chart.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The pictures and sounds that are held, the largest first; each can be given back, or all.</summary>
sealed class MemoryPage : Node
{
    readonly ZtManagerMemory _memory = new() { isMemoryCheckerDoing = true };
    readonly MemoryUsage _usage = new();
    readonly HeldList _pictures, _sounds;
    readonly Label _again = new(Style.NoteText) { Plain = true, Active = false };
    /// <summary>
    /// Filled by Figure while the constructor runs and read by colour in OnFrame, so the three
    /// chart colours must differ.
    /// </summary>
    readonly Dictionary<SKColor, Label> _figures = [];
    readonly DeedButton _all;

    public MemoryPage()
    {
        Fills = true;
        _pictures = new("Gallery/Pictures", Style.Honey, isSound: false, GiveBackPicture);
        _sounds = new("Gallery/Sounds", Style.Violet, isSound: true, GiveBackSound);
        // Only raises a flag on the manager; OnFrame watches for it to fall again.
        _all = Buttons.Make("Gallery/UnloadAll", Style.Coral, () => _memory.isMemoryAllRelease = true);
        _memory.Measured += Show;
        Add(_memory);
        Add(_usage);
        Add(new Row
        {
            Fills = true,
            Gap = Style.Edge,
            Items = Align.Stretch,
            Content =
            [
                new Column { Width = 420, Gap = Style.Gap, Content = [new MemoryChart(_usage) { Grow = 1 }, Figures(), Timers(), _all] },
                _pictures.Growing(1.4f),
                _sounds.Growing(),
            ],
        });
    }

    protected override void OnStart() => _memory.Measure();

    protected override void OnFrame()
    {
        // True for one frame after a full release: the button is still disabled from the frame
        // before, but the flag has fallen. It must be read before the next line enables the
        // button, or the new measurement would be missed.
        bool isGone = !_all.Interactable && !_memory.isMemoryAllRelease;
        _all.Interactable = !_memory.isMemoryAllRelease;
        if (isGone) _memory.Measure();
        var now = _usage.Latest;
        _figures[MemoryChart.Total].Text = $"{now.Total} MB";
        _figures[MemoryChart.Heap].Text = $"{now.Heap} MB";
        _figures[MemoryChart.UsedHeap].Text = $"{now.UsedHeap} MB";
    }

    Panel Figures() => new(Style.Card)
    {
        Pad = new(18, 12),
        Content =
        [
            new Column
            {
                Content =
                [
                    Figure("Gallery/Process", MemoryChart.Total), Figure("Gallery/Heap", MemoryChart.Heap), Figure("Gallery/UsedHeap", MemoryChart.UsedHeap),
                ],
            },
        ],
    };

    Row Figure(string term, SKColor color)
    {
        var figure = _figures[color] = new Label(Style.BodyText, Align.End) { Plain = true, Width = 120 };
        var dot = new Panel(new(color, color, 9)).Sized(18, 18);
        return new Row { Height = 36, Gap = Style.Gap, Content = [dot, Words.Term(term, Style.BodyText).Growing(), figure] };
    }

    Panel Timers() => new(Style.Card)
    {
        Pad = new(18, 14),
        Content =
        [
            new Column
            {
                // The first switch starts on to match the value _memory was created with.
                Gap = Style.Gap,
                Content =
                [
                    Timer("Gallery/Measure", isOn: true, isOn => _memory.isMemoryCheckerDoing = isOn),
                    Timer("Gallery/UnloadAgain", isOn: false, isOn => _memory.isMemoryReleaseOne = isOn),
                    _again,
                ],
            },
        ],
    };

    /// <summary>
    /// The refresh time is put into the words once, when the line is built.
    /// </summary>
    SwitchLine Timer(string term, bool isOn, Action<bool> turned) =>
        new() { Gap = Style.Gap, Content = [Words.Term(term, Style.BodyText, Align.Start, _memory.refreshTimer).Growing(), new Toggle(Looks.Toggle, isOn, turned)] };

    void GiveBackPicture(string name)
    {
        // The name is left with the manager and shown under the switches, so the last picture
        // given back can be seen there; sounds leave it as it is.
        _memory.ReleaseTextureName = _again.Text = name;
        _again.Active = true;
        _memory.unloadTexture(name);
        _memory.Measure();
    }

    void GiveBackSound(string name)
    {
        ZtManagerMemory.unloadAudioClip(name);
        _memory.Measure();
    }

    void Show()
    {
        _pictures.Show([.. _memory.Textures], _memory.totalMemory);
        Held[] sounds = [.. ZtManagerMemory.AudioClips];
        // Divides each sound before adding, as the rows do, so the sum matches the rows: two
        // sounds of 1,999 bytes count as 2 KB, not 3.
        _sounds.Show(sounds, sounds.Sum(static sound => sound.Bytes / 1000));
    }
}
