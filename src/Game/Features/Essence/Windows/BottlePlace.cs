using Tarnwick.Art.Hand;
using Tarnwick.Art.Places;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

/// <summary>A world's bottle on its shelf: filled by its level, with its flag, a mark when it can rise, and tickets when there are some to claim.</summary>
sealed class BottlePlace : Button
{
    static readonly Surface Chosen = new(Style.ChosenCard.Top, Style.Honey.Lit(.35f), 14, Style.Honey.Lit(.3f), 4);

    readonly SmallBottle _bottle = new() { Width = 70, Height = 92, Pin = new(.5f, 0, 0, 4) };
    readonly IconView _flag = new IconView("", 34).Pinned(.5f, 0, 0, 54);
    readonly Label _level = new(Style.NoteLight, Align.Center) { Name = "level", Plain = true, Pin = new(.5f, 1, 0, 1) };
    readonly Label _number = new(Style.NoteLight) { Name = "number", Plain = true, Pin = new(0, 0, 8, 3) };
    readonly Panel _light = new(Chosen) { Height = 96, Active = false };
    readonly Badge _calls = new() { Pin = new(1, 0, 2, -4) };
    readonly Node _tickets;
    WorldEssence? _shown;

    public BottlePlace(int land, Action<int> look) : base(Surface.None)
    {
        Name = $"bottle{land}";
        Clicked += () => look(_shown!.World);
        _tickets = new Node
        {
            Width = 42,
            Height = 42,
            Pin = new(1, 0, 4, -4),
            Content = [new IconView(GoodsKind.Of(GoodsType.CharacterTicket).Icon, 42), new Badge { Pin = new(1, 0, 8, -8) }],
        };
        foreach (var part in (ReadOnlySpan<Node>)[_light, _bottle, _flag, _number, _level, _calls, _tickets]) Add(part);
    }

    public void Show(WorldEssence essence, bool isChosen)
    {
        _shown = essence;
        _light.Active = isChosen;
        _number.Text = $"{essence.World + 1}";
        _bottle.Show(essence);
        _flag.Picture = PlacePictures.FlagOf(essence.World);
        _level.Text = essence.IsFull ? Scene.Terms["Kit/Full"] : Words.Level(essence.Level);
        _level.Style = essence.IsFull ? Style.NoteLight with { Color = Style.StarLit } : Style.NoteLight;
        _calls.Active = essence.CanRise;
        _tickets.Active = essence.CanClaim;
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        _light.Arrange(0, 0, room.Width, _light.Height);
    }

    sealed class SmallBottle : Control
    {
        const float Zoom = .6f;

        int _world, _level;

        public void Show(WorldEssence essence)
        {
            Show(ref _world, essence.World);
            Show(ref _level, essence.Level);
        }

        protected override void Paint(SKCanvas canvas)
        {
            var ink = new Ink(canvas);
            float full = _level / (float)WorldEssence.FullLevel, x = Size.Width / 2, y = Size.Height - 58 * Zoom;
            ink.Glow(x, y, 46, EssenceBottle.Colour(_world).WithAlpha(130));
            ink.At(x, y, 0, Zoom, () => EssenceBottle.Paint(ink, _world, full, hasGoldenCork: full == 1));
        }
    }
}
