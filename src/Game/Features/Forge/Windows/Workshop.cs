using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Anvil and hammer in the light of the fire, each with its level and what lifts it.</summary>
sealed class Workshop : Node
{
    const float Tools = 202;

    readonly AnvilView _tools = new(Tools) { X = ForgeRoom.Middle - Tools * .46f, Y = 8 };
    readonly Label _anvil = Level(Align.Start), _hammer = Level(Align.End);
    readonly PriceButton _rise;
    readonly Label _next = new(Style.NoteLight) { Grow = 1 }, _items = new(Style.NoteLight) { Plain = true };
    readonly Gauge _learnt = Looks.Gauge(Style.Honey, 16);

    public Workshop()
    {
        _rise = new PriceButton(static () => Anvil.LevelUp(), Style.Mint, "Party/LevelUp", repeats: true) { Name = "level up", Height = 62, Width = 318 };
        Content =
        [
            new RoundedView(18) { Fills = true, Content = [new Painting(ForgeRoom.Paint) { Fills = true }, _tools] },
            Plate("Forge/Anvil", _anvil, Align.Start).Pinned(0, 0, 16, 108), Plate("Forge/Hammer", _hammer, Align.End).Pinned(1, 0, -16, 108),
            _rise.Placed(12, 188),
            new Panel(Style.Hud with { Radius = 18 })
            {
                Width = 318,
                Height = 62,
                Pin = new(1, 0, -12, 188),
                Content = [new Column { Fills = true, Pad = new(14, 7, 14, 9), Gap = 5, Content = [new Row { Content = [_next, _items] }, _learnt] }],
            },
        ];
    }

    public void Show()
    {
        _tools.Show(Anvil.Picture, Hammer.Picture);
        _anvil.Text = Words.Level(Anvil.Level);
        _hammer.Text = Words.Level(Hammer.Level);
        if (Anvil.IsFull) _rise.ShowFull();
        else _rise.Show(GoodsType.EquipDust, Anvil.Price);
        _next.Text = Hammer.IsFull ? Scene.Terms["Kit/Full"] : Scene.Terms.Format("Forge/ItemsToLevel", Hammer.Level + 1);
        _items.Text = Hammer.IsFull ? Words.Whole(Hammer.Items) : $"{Words.Whole(Hammer.Items)} / {Words.Whole(Hammer.ItemsToNext)}";
        _learnt.Fill = Hammer.IsFull ? 1 : Math.Clamp((float)Hammer.Items / Hammer.ItemsToNext, 0, 1);
    }

    protected override void OnWake() => RandomEquipManager.instance.Happened += Play;

    protected override void OnDestroyed() => RandomEquipManager.instance.Happened -= Play;

    /// <summary>One strike welcomes the player.</summary>
    protected override void OnShown() => Scene.AfterStep(Strike);

    void Play(ForgeMoment moment)
    {
        if (!IsLive) return;
        if (moment == ForgeMoment.Struck) Strike();
        else if (moment == ForgeMoment.AnvilRose) WordBurst.Play(this, ForgeLight.LevelUp, "Forge/AnvilUp");
    }

    void Strike()
    {
        if (!IsLive) return;
        _tools.Strike();
        _tools.Add(new FilmView(new FilmReel(ForgeLight.Strike)) { X = Tools * AnvilView.Hit.X, Y = Tools * AnvilView.Hit.Y });
    }

    static Label Level(Align align) => new(Style.TitleLight with { LineHeight = 1.1f }, align) { Plain = true };

    static Column Plate(string name, Label level, Align align) => new() { Items = align, Content = [Words.Term(name, Style.BodyLight with { LineHeight = 1.1f }, align), level] };
}
