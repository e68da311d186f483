/*
 * Presents the shore and drives the fishing trip while the window is open. OnFrame hands the
 * elapsed time to the trip, whose Stepped event leads to Follow, which shows or hides the catch,
 * plays the sound and rewrites the parts; RanOut leads to the log. The trip is a shared object and
 * not owned by this window, so the handlers added in Build are taken off again in OnDestroyed.
 * Whether the place is open decides between the fishing view and the closed one.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The shore. A cast runs to its end whatever the player does; leaving ends a series with the cast under way.</summary>
public sealed class FishingPopup() : PopupObjectParent(WindowKind.Full)
{
    const string Music = "Sounds/BGM/Fishing_bgm";
    const float MusicVolume = .8f, SideWidth = 440;

    readonly FishingTrip _trip = FishingTrip.Ins;
    readonly WaterView _water = new();
    readonly CatchCard _card = new();
    readonly RodPanel _rod = new();
    readonly CastButton _cast = new();
    readonly ClosedWater _closed = new();
    readonly Panel _quick = new(Style.Pill)
    {
        Height = 46,
        Pad = new(8, 2, 18, 2),
        Content = [new Row { Gap = 8, Content = [new IconView(Icon.Hourglass, 36), Words.Term("Fishing/Quick", Style.BodyLight)] }],
    };
    CatchLog _log = null!;
    BaitBar _baits = null!;
    Node _open = null!;

    public override bool HoldsMenu => _trip.IsLineOut;

    static bool IsOpen => RunningGame.Current.Get<Openings>().IsOpen("Fishing/Water");

    public override void PopupStart()
    {
        base.PopupStart();
        BGMManager.instance.PlayBGM(Music, 0, MusicVolume);
        _log.Write();
        Write();
    }

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        _trip.Leave();
        // Puts the card away so that an old catch is not still on show when the window starts
        // again.
        _card.Active = false;
        BGMPlayer.PlayMainBGM();
    }

    public override void Leave()
    {
        // While the line is out the window stays. The request only switches off automatic casting
        // and tells the player why, so leaving has to be asked for again once the line is in.
        if (!_trip.IsLineOut)
        {
            base.Leave();
            return;
        }
        _trip.IsAutomatic = false;
        _baits.Write();
        UI_Controller.Ins.ShowToast(TD.Text("Fishing/LineIsOut"));
    }

    protected override Node Build()
    {
        _log = new CatchLog(_trip) { Grow = 1 };
        _baits = new BaitBar(_trip) { Pin = new(0, 1, 16, -16) };
        _cast.Clicked += Throw;
        // Each of these two needs its counterpart in OnDestroyed, or the shared trip would go on
        // calling a destroyed window.
        _trip.Stepped += Follow;
        _trip.RanOut += Land;
        var side = new Panel(Style.Window with { Radius = 20 })
        {
            Width = SideWidth,
            Content = [new Column { Fills = true, Pad = new(16, 14, 16, 16), Gap = Style.Gap, Content = [_rod, new EnergyPanel(), _log, Ways()] }],
        };
        // Pins at the right edge add the side panel's width to their margins: the cast button sits
        // 16 + 440 + 16 = 472 from the edge, clear of the panel. A change of SideWidth moves them
        // along.
        _open = new Node
        {
            Fills = true,
            Content =
            [
                new CastFilm(_trip, () => _card.Active),
                new PlaceBar(_trip) { Pin = new(0, 0, 16, 16) },
                _baits,
                _cast.Pinned(1, 1, -(16 + SideWidth + 16), -16),
                new EarnedGoods { Pin = new(1, 0, -(16 + SideWidth + 24), 16) },
                _card,
                new Row { Fills = true, Pad = new(16), Along = Align.End, Items = Align.Stretch, Content = [side] },
            ],
        };
        var player = DB_PlayerGameData.Ins;
        this.Follows([player.fishMap, player.fishDay, player.fishBoostPackBuyCnt], Write);
        return new WindowFrame("Fishing/Title", new RoundedView { Fills = true, Rim = Style.PaperDeep, Content = [_water, _open, _closed] }, Leave, _quick);
    }

    protected override void OnDestroyed()
    {
        _trip.Stepped -= Follow;
        _trip.RanOut -= Land;
    }

    protected override void OnFrame()
    {
        // Opening may come about without a change in the values followed in Build, so a closed
        // shore asks again every frame. Once it is open, the first test ends the check.
        if (!_open.Active && IsOpen) Write();
        _trip.Pass(Scene.Clock.Delta);
    }

    static Row Ways()
    {
        var book = Buttons.Make("Fishing/Book", Style.Violet, static () => PopupManager.instance.Popup(GameScenePopupIndex.FishingBookPopup), grow: 1).Named("book");
        book.Add(new BoundBadge("Menu/Fishing/Book") { Pin = new(1, 0, 8, -8) });
        var shop = Buttons.Make("Fishing/Shop", Style.Sky, static () => PopupManager.instance.Popup(GameScenePopupIndex.FishingShopPopup), Icon.Shop).Named("shop");
        shop.Width = 150;
        shop.Add(new BoundBadge("Menu/Fishing/Shop") { Pin = new(1, 0, 8, -8) });
        return new Row { Height = 60, Gap = Style.Gap, Items = Align.Stretch, Content = [book, shop] };
    }

    void Throw()
    {
        if (_trip.IsLineOut) return;
        // A toast appears only when the throw is refused and the bait gives a reason; a refusal
        // without one stays silent.
        if (!_trip.Throw() && Cast.Lacks(_trip.Bait) is { } lacks) UI_Controller.Ins.ShowToast(TD.Text(lacks));
    }

    void Land() => _log.Land();

    void Follow()
    {
        // A new cast clears the last catch from view. The steps Shown and Landed count on the trip
        // holding a cast, which is why they read it without a null check.
        if (_trip.Step == CastStep.Out) _card.Active = false;
        if (_trip.Step == CastStep.Shown) ShowCatch(_trip.Cast!);
        if (_trip.Step == CastStep.Landed) SoundManager.instance.PlayAside(SoundOf(_trip.Cast!.Fish));
        _log.Write();
        _baits.Write();
        Write();
    }

    /// <summary>
    /// Null means that nothing was landed. The rare case has to stand before the general one, which
    /// would otherwise take every fish.
    /// </summary>
    static string SoundOf(Fish? landed) => landed switch
    {
        null => "Sounds/SFX/Fishing_Fail",
        { Rarity.IsRare: true } => "Sounds/SFX/Fishing_reward",
        _ => "Sounds/SFX/Fishing_catch",
    };

    void ShowCatch(Cast cast)
    {
        _card.Show(cast);
        SoundManager.instance.PlayAside("Sounds/SFX/Fishing_get");
        if (cast.RodHasGrown) SoundManager.instance.PlayAside("Sounds/SFX/Gacha1");
    }

    void Write()
    {
        // The pictures count from 0 and the places from 1, so place 1 gets picture 0.
        _water.Show(Water.Present.Number - 1);
        _open.Active = IsOpen;
        _closed.Active = !IsOpen;
        _quick.Active = Cast.IsQuick;
        _cast.Write(_trip);
        // The rod is left alone while the line is out, so that experience or a level gained by
        // this cast does not give the catch away early.
        if (_trip.Step != CastStep.Out) _rod.Write();
    }
}
