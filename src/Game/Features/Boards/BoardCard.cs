using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>One board among the others: its picture, its level, the way to the next star, and today's sweep.</summary>
sealed class BoardCard : Button
{
    /// <summary>Of the figure, which leaves room for the words.</summary>
    public const float Zoom = .47f, Raised = 31;

    const float Radius = 20, TickSeconds = .25f;

    readonly WorldGrowth _growth;
    readonly BoardPicture _picture;
    readonly OrbTrail? _orbs;
    readonly SweepMark _mark = new() { Pin = new(0, 0, 10, 10) };
    readonly Label _level = new(Style.NoteLight with { Color = Style.LevelLight.Color }) { Name = "level" }, _next = new(Style.NoteLight) { Plain = true };
    readonly Label _closed = new(Style.NoteLight) { Name = "closed" };
    readonly Gauge _way = Looks.Gauge(Style.Honey, 14, groove: Style.PictureGroove);
    readonly Row _progress, _star, _switch;
    readonly IconView _lock = new IconView(Icon.Lock, 60).Pinned(.5f, .3f);

    public BoardCard(WorldGrowth growth) : base(new Surface(Style.PaperLine, Style.PaperLine, Radius, Lip: 5))
    {
        _growth = growth;
        Name = growth.Name;
        Clicked += Open;
        _picture = new BoardPicture(growth.Name, Zoom, Raised, Radius, isSmall: true) { Fills = true };
        _orbs = growth == WorldGrowth.Orbs ? new OrbTrail(Zoom, Raised) { Fills = true } : null;
        _star = new Row { Gap = 3, Content = [new IconView(Icon.Star, 22), _next] };
        _switch = new Row { Gap = 2, Content = [new IconView(Icon.Flame, 22), Words.Term("Boards/On", Style.NoteLight)] };
        _progress = new Row { Gap = 8, Height = 24, Content = [_level, _switch, _way.Growing(), _star] };
        Content =
        [
            _picture, _orbs,
            new PictureFoot(88, Radius),
            new Panel(Surface.None with { Border = Style.White, BorderWidth = 3, Radius = Radius }) { Fills = true },
            _lock,
            new Column
            {
                Fills = true, Along = Align.End, Pad = new(14, 0, 12, 11), Gap = 3,
                Content = [Words.Term(BoardFace.NameOf(growth), Style.HeadingLight), _progress, _closed],
            },
            _mark,
            new BoundBadge($"Menu/GrowthBoards/{growth.Name}") { Pin = new(1, 0, 8, -8) },
        ];
    }

    public WorldGrowth Growth => _growth;

    /// <summary>Its mark turns over, from what a sweep would bring to the tick.</summary>
    public void Tick()
    {
        Show();
        _mark.Scale = .5f;
        _mark.ScaleTo(1, TickSeconds, Ease.OutBack);
    }

    public void Show()
    {
        bool isOpen = _growth.IsOpen;
        _lock.Active = _closed.Active = !isOpen;
        _mark.Active = _progress.Active = isOpen;
        _picture.Shade = isOpen ? default : Style.Idle;
        _picture.Show(isOpen && _growth is GrowthBoard board ? board.Lit : 0);
        (_closed.Term, _closed.Values) = ("Party/OpensWithStage", [_growth.FirstStage]);
        if (_orbs != null)
        {
            _orbs.Active = isOpen;
            _orbs.Show();
        }
        if (isOpen) ShowProgress();
    }

    void ShowProgress()
    {
        int level = _growth.Level, next = _growth is GrowthBoard { Next: { } place } ? place.OpensAt : (level / 100 + 1) * 100, from = next - 100;
        bool isTop = level >= WorldGrowth.HighestLevel && _growth is not GrowthBoard { Next: not null };
        _mark.Show(_growth);
        _level.Text = isTop ? Scene.Terms["Kit/Full"] : Words.Level(level);
        _way.Fill = isTop ? 1 : Math.Clamp((level - from) / 100f, 0, 1);
        _star.Active = !isTop;
        _next.Text = Words.Whole(next);
        _switch.Active = _growth == WorldGrowth.FightingSoul && FightingSoulSwitch.IsOn;
    }

    void Open()
    {
        if (_growth.IsOpen) PopupManager.instance.Popup(BoardFace.WindowOf(_growth));
        else UI_Controller.Ins.ShowToast(Scene.Terms.Format("Party/OpensWithStage", _growth.FirstStage));
    }
}
