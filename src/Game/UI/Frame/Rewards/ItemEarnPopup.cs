namespace Tarnwick.Game.UI;

/// <summary>Shows what the player has already been paid, each thing once and one a frame, and closes by itself.</summary>
public sealed class ItemEarnPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const double SecondsAfterTheLast = 5;
    const float Frame = 176;
    const int RowsInView = 3;

    readonly List<List<ItemEarnDataContainer>> _grants = [];
    readonly RewardGrid _tiles = new();
    readonly Label _closes = new(Style.NoteText) { Term = "Frame/ClosesIn", Grow = 1 };
    readonly Node _box = new() { Width = 880, Pin = new(.5f, .5f) };
    ScrollView _scroll = null!;
    ItemEarnDataContainer[] _earned = [];
    double _left;
    int _counted;
    bool _wasClosed;

    /// <summary>What was handed over last. It may still grow while the window is open, and is empty after it has closed.</summary>
    public static List<ItemEarnDataContainer> itemEarnDataList => Window._grants is [.., var last] ? last : [];

    static ItemEarnPopup Window => PopupManager.instance.Find<ItemEarnPopup>(GameScenePopupIndex.ItemEarnPopup);

    /// <summary>While the window is open, what comes is added to what it shows.</summary>
    public static void ShowPopup(List<ItemEarnDataContainer> dataList)
    {
        ClaimRun.Begin();
        var window = Window;
        if (!window.IsLive && !PopupManager.instance.IsAwaiting(GameScenePopupIndex.ItemEarnPopup)) window._grants.Clear();
        if (!window._grants.Contains(dataList)) window._grants.Add(dataList);
        PopupManager.instance.Popup(GameScenePopupIndex.ItemEarnPopup, autoDirection: false);
    }

    public override bool PassesClicks => true;

    public override string TakesBy => "main";

    public override void PopupStart()
    {
        base.PopupStart();
        if (_wasClosed)
        {
            _tiles.DestroyKids();
            _scroll.ScrollTo(0);
        }
        _wasClosed = false;
        AddUp();
    }

    /// <summary>Space claims the quests that it comes after.</summary>
    public override bool TakeKey(KeyPress key)
    {
        if (key.Key == Key.Space) Leave();
        return key.Key == Key.Space;
    }

    /// <summary>What it has shown stays to be seen while it shrinks.</summary>
    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        _wasClosed = true;
        foreach (var grant in _grants) grant.Clear();
        _grants.Clear();
    }

    protected override Node Build()
    {
        _scroll = new ScrollView(_tiles) { Grow = 1, Bar = Style.Track };
        _scroll.Scrolled += StayOpen;
        var ok = Buttons.Make("Kit/OK", Style.Honey, Leave, style: Style.HeadingLight).Named("main").LeadingOn().Sized(240, 62);
        var content = new Column
        {
            Gap = Style.Margin,
            Content = [_scroll, new Row { Height = 62, Content = [_closes, ok, new Node { Grow = 1 }] }],
        };
        _box.Add(new WindowFrame("Frame/Rewards", content, Leave));
        return new Node { Content = [new Rays { Pin = new(.5f, .5f), Width = 1920, Height = 1920, Alpha = .4f }, _box] };
    }

    protected override void OnHidden() => _tiles.DestroyKids();

    protected override void OnFrame()
    {
        if (!PopupManager.instance.IsOpen(Index)) return;
        if (_grants.Sum(static grant => grant.Count) != _counted) AddUp();
        if (_tiles.Kids.Count < _earned.Length) ShowTile(_earned[_tiles.Kids.Count]);
        else if ((_left -= Scene.Clock.Delta) <= 0) Leave();
        ShowTimeLeft((int)Math.Ceiling(_left));
    }

    /// <summary>What is there already grows by what has come since.</summary>
    void AddUp()
    {
        StayOpen();
        _counted = _grants.Sum(static grant => grant.Count);
        _earned = [.. ItemEarnDataContainer.Sum(_grants.SelectMany(static grant => grant))];
        for (int i = 0; i < _tiles.Kids.Count; i++) ((EarnItemPanel)_tiles.Kids[i]).Count = RewardLook.Of(_earned[i]).Count;
        _tiles.Expected = _earned.Length;
        _box.Height = Frame + RewardGrid.HeightOf(Math.Min(RowsInView, _tiles.Rows));
    }

    void ShowTile(ItemEarnDataContainer earned)
    {
        StayOpen();
        _tiles.Add(new EarnItemPanel(RewardLook.Of(earned)));
        SoundManager.instance.PlayAside("Sounds/SFX/buff2");
    }

    void ShowTimeLeft(int seconds)
    {
        if (_closes.Values is not [int shown] || shown != seconds) _closes.Values = [seconds];
    }

    void StayOpen() => _left = SecondsAfterTheLast;
}
