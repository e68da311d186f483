using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>On a card: what a sweep would bring, that it is done, or what opens it.</summary>
sealed class SweepMark : Panel
{
    static readonly Surface Ready = new(Style.Honey.Lit(.18f), Style.Honey, 17, Style.White, 2), Rest = Style.Pill with { Radius = 17 };

    readonly GoodsLabel _brings = new(null, 26, Style.NoteLight with { Color = Style.White, OutlineWidth = 2.5f }) { Writes = static goods => $"+{GoodsLabel.Write(goods)}" };
    readonly IconView _sign = new(Icon.Lock, 24);
    readonly Label _words = new(Style.NoteLight);
    readonly Row _rest;

    public SweepMark() : base(Rest)
    {
        Height = 34;
        Pad = new(7, 0, 11, 0);
        _rest = new Row { Gap = 5, Content = [_sign, _words] };
        Content = [new Row { Content = [_brings, _rest] }];
    }

    public void Show(WorldGrowth growth)
    {
        bool isReady = growth.CanSweep;
        Surface = isReady ? Ready : Rest;
        _brings.Amount = isReady ? growth.SweepBrings : null;
        _rest.Active = !isReady;
        if (isReady) return;
        bool isDone = growth.KnowsSweep && growth.Level >= growth.SweepLevel;
        _sign.Picture = IconPictures.Name(isDone ? Icon.Check : Icon.Lock);
        (_words.Term, _words.Values) = isDone ? ("Boards/Swept", [])
            : growth.Level < growth.SweepLevel ? ("Boards/SweepLevel", [growth.SweepLevel])
            : ("Boards/SweepWorld", new object?[] { growth.SweepWorld });
    }
}
