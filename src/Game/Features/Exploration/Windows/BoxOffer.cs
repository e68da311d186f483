using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>One way to a box: what lies in it, and the deed that it takes.</summary>
sealed class BoxOffer : Panel
{
    const float BoxSize = 216, RaysSize = 420;

    readonly Label _stage = new(Style.SoftText, Align.Center) { Name = "stage" }, _weapons = new(Style.HeadingText, Align.Center) { Term = "Explore/Weapons", Name = "weapons" };
    readonly IconView _box = new("", BoxSize);
    readonly RoundedView _view;

    public BoxOffer(string deed, SKColor color, int diamonds, Action take, string name) : base(Style.Card)
    {
        Grow = 1;
        _view = new RoundedView(14)
        {
            Grow = 1,
            Content =
            [
                new Panel(Style.Patch(color)) { Fills = true },
                new Node
                {
                    Width = 0,
                    Height = 0,
                    Pin = new(.5f, .5f),
                    Content = [new Rays(Style.Glare) { X = -RaysSize / 2, Y = -RaysSize / 2, Width = RaysSize, Height = RaysSize }],
                },
                _box.Pinned(.5f, .5f),
            ],
        };
        Deed = new DeedButton(deed, color, take, style: Style.HeadingLight) { Name = name, Height = 66, Goods = new(GoodsType.ExploreKey, 1) };
        Add(new Column
        {
            Fills = true,
            Pad = new(16, 14),
            Gap = 10,
            Items = Align.Stretch,
            Content =
            [
                _stage,
                _view,
                _weapons,
                new Row { Along = Align.Center, Content = [new GoodsLabel(new(GoodsType.Diamond, diamonds), 40, Style.HeadingText)] },
                Deed,
            ],
        });
    }

    public DeedButton Deed { get; }

    /// <param name="closedBy">A term: why the deed can't be done yet, or any more.</param>
    public void Show(int stage, bool isPaid, string? closedBy)
    {
        Surface = closedBy is null ? Style.Card : Style.Well;
        _view.Alpha = closedBy is null ? 1 : .5f;
        _stage.Term = closedBy ?? "Explore/Stage";
        _stage.Values = [stage % Explorer.StagesOfPlace + 1, Explorer.StagesOfPlace];
        _box.Picture = ExplorationBox.PictureOf(stage);
        _weapons.Values = [ExplorationBox.CountOf(stage)];
        Deed.Interactable = closedBy is null && isPaid;
    }
}
