/*
 * Stacks the level card, the gains, the skein buttons and a row of large buttons beside the heart.
 * Refresh, called from outside, copies the state of FateGrowth and FateStars into all of them. The
 * handlers change that state first through FateGrowth or FateStars, then play sounds or show a
 * toast. They do not call Refresh themselves. The stage serves only as the target of the flying
 * skeins.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Beside the heart: how long the thread is, what comes next, and the skeins to spin.</summary>
sealed class FateSheet : Column
{
    readonly ThreadStage _stage;
    readonly Label _level = new(Style.TitleText) { Name = "level", Term = "Fate/Level", Grow = 1 };
    readonly Label _length = new(Style.NoteText with { Color = Style.Text }) { Name = "length", Plain = true };
    readonly Gauge _bar = Looks.Gauge(Style.Coral, 24, groove: Style.Groove);
    readonly GainsCard _gains = new() { Grow = 1 };
    readonly SkeinButton[] _skeins;
    readonly DeedButton _spinAll;
    readonly PriceButton _light;

    public FateSheet(ThreadStage stage)
    {
        _stage = stage;
        Gap = Style.Gap;
        // Buttons take the order of Skein.All, and Roll finds them again by that order.
        _skeins = [.. Skein.All.Select((_, i) => new SkeinButton(i, Spin))];
        _spinAll = new DeedButton("Fate/SpinAll", Style.Honey, SpinAll, ButtonForm.Large) { Name = "spin all", Grow = 1 };
        _spinAll.Add(new BoundBadge("Menu/Fate/Growth/UseAll") { Pin = new(1, 0, 8, -10) });
        _light = new PriceButton(Light, Style.Honey, "Fate/LightStar", ButtonForm.Large, repeats: false) { Name = "light", Grow = 1, TooLittle = "Fate/FewThreads" };
        _light.Add(new BoundBadge("Menu/Fate/Growth/Star") { Pin = new(1, 0, 8, -10) });
        Add(LevelCard());
        Add(_gains);
        Add(new Row { Height = 172, Gap = Style.Gap, Items = Align.Stretch, Content = _skeins });
        Add(new Row { Height = 100, Gap = Style.Gap, Items = Align.Stretch, Content = [ShopButton(), _spinAll, _light] });
    }

    public void Refresh()
    {
        bool isComplete = FateGrowth.Level >= FateGrowth.FullLevel;
        _level.Values = [FateGrowth.Level];
        // The cast stands before the division, so 30 of 120 gives .25. A thread longer than needed
        // stays at 1, and a complete one is not divided at all.
        _bar.Fill = isComplete ? 1 : Math.Min(1, (float)FateGrowth.Length / FateGrowth.Need);
        _length.Text = isComplete ? Scene.Terms["Fate/Max"] : $"{Words.Whole(FateGrowth.Length)} / {Words.Whole(FateGrowth.Need)}";
        _gains.ShowNow();
        foreach (var skein in _skeins) skein.ShowNow();
        // The two buttons share one spot in the row: while a star is reached only lighting is
        // offered, otherwise only spinning.
        _light.Active = FateStars.IsReached;
        _spinAll.Active = !_light.Active;
        _spinAll.Interactable = !isComplete && FateGrowth.HasSkeins;
        // The next star is one more than those lit: with 3 lit it is 4.
        _light.Deed.Values = [FateStars.Lit + 1];
        _light.Show(GoodsType.FateLight, FateStars.Price);
    }

    static Button ShopButton() => new(Style.Button(Style.Sky, 20), static () => PopupManager.instance.Popup(GameScenePopupIndex.FateShopPopup))
    {
        Name = "shop",
        Width = 132,
        Content =
        [
            new Column
            {
                Pin = new(.5f, .5f),
                Items = Align.Center,
                Content = [new IconView(Icon.Shop, 42), Words.Term("Menu/Shop", Style.BodyLight with { LineHeight = 1.1f }, Align.Center)],
            },
        ],
    };

    Panel LevelCard() => new(Style.Card)
    {
        Height = 134,
        Content =
        [
            new Column
            {
                Fills = true,
                Pad = new(20, 10, 20, 16),
                Gap = 8,
                Along = Align.Center,
                Content =
                [
                    new Row { Gap = 8, Content = [_level, Words.Term("Fate/OfLevels", Style.NoteText, Align.End, FateGrowth.FullLevel)] },
                    _bar,
                    new Row { Content = [Words.Term("Fate/Thread", Style.NoteText).Growing(), _length] },
                ],
            },
        ],
    };

    void Spin(Skein skein)
    {
        // The level must be read before spinning, as Sound compares it with the level afterwards.
        int before = FateGrowth.Level;
        if (FateGrowth.Spin(skein))
        {
            Roll(skein, 1);
            Sound(before);
        }
        else UI_Controller.Ins.ShowToast(Scene.Terms[FateGrowth.IsComplete ? "New/Bond_Enough" : "New/Bond_Item_Notenough"]);
    }

    void SpinAll()
    {
        int before = FateGrowth.Level;
        // The skeins fly before SpinAll runs, so that the counts are those owned before the
        // spinning. At most 8 of a kind fly: 250 show 8, 3 show 3. The smaller number is picked as
        // a long, so the cast to int cannot overflow.
        foreach (var skein in Skein.All) Roll(skein, (int)Math.Min(skein.Owned, 8));
        if (FateGrowth.SpinAll()) Sound(before);
        else UI_Controller.Ins.ShowToast(Scene.Terms["New/Bond_Enough"]);
    }

    static void Light()
    {
        // The sound depends on the result, so a star that was not lit stays silent.
        if (FateStars.Ins.Light()) SoundManager.instance.Play("Sounds/SFX/ad_buff_on");
    }

    /// <summary>
    /// The button is found by the distance of its kind from Skein1, so Skein3 gives index 2. This
    /// holds only while the three kinds follow each other in GoodsType in the order of Skein.All.
    /// Without an effect instance nothing flies.
    /// </summary>
    void Roll(Skein skein, int count) =>
        GoodsMoveEffect.instance?.PlayEffect(GoodsKind.Of(skein.Kind).Icon, _skeins[skein.Kind - GoodsType.Skein1], _stage.Hand, count);

    static void Sound(int before)
    {
        SoundManager.instance.Play("Sounds/SFX/Gun_hit", useRewind: true);
        // Heard on top of the first sound, and only when the level has risen.
        if (FateGrowth.Level > before) SoundManager.instance.Play("Sounds/SFX/Dungeon_clear");
    }
}
