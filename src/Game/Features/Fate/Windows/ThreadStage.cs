using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The leader and her first supporter under the heart that their thread draws, and in it the places for skills.</summary>
sealed class ThreadStage : Node
{
    const float Figure = .9f, Feet = 776, Aside = 178, RunSeconds = .6f;

    static readonly SKColor Waiting = Colors.Hex(0x8A6AA8);

    readonly HeartMoon _moon = new() { Fills = true };
    readonly ThreadHeart _thread = new() { Fills = true };
    readonly LivingFigure _leader = new(zoom: Figure) { X = Aside, Y = Feet }, _friend = new(zoom: Figure) { Mirrored = true, X = HeartCurve.Width - Aside, Y = Feet };
    readonly IconView _bow = Bow(-12, 214, 652), _friendsBow = Bow(12, HeartCurve.Width - 280, 652);
    readonly Sprite _stranger = new() { Picture = $"{Stranger.Number}_Full", Width = 350, Height = 468, X = HeartCurve.Width - Aside - 175, Y = 378 };
    readonly IconView _spark = new(Icon.Star, 46) { Active = false };
    readonly Node _burst = new() { Width = 0, Height = 0 };
    readonly FatePlace[] _places;
    readonly SkillChoice _choice = new() { Fills = true };
    int _level = -1;

    public ThreadStage()
    {
        _places = [.. FateSkills.Stars.Select((_, place) => new FatePlace(place, Click) { X = HeartCurve.MiddleX - 73 + (place - 1) * 150, Y = 236 })];
        Add(new RoundedView
        {
            Fills = true,
            Content =
            [
                new FateSky { Fills = true },
                new Node
                {
                    Width = HeartCurve.Width,
                    Height = HeartCurve.Height,
                    Pin = new(.5f, 1),
                    Content = [_moon, _leader, _friend, _stranger, _thread, _bow, _friendsBow, .. _places, _spark, _burst],
                },
            ],
        });
        Add(_choice);
    }

    /// <summary>Where skeins roll to.</summary>
    public Node Hand => _bow;

    /// <summary>False if no choice was open.</summary>
    public bool CloseChoice()
    {
        bool wasOpen = _choice.Active;
        _choice.Close();
        return wasOpen;
    }

    public void Refresh()
    {
        var player = DB_PlayerGameData.Ins;
        int friend = player.subCharacterEquipArr.Select(static place => place.Value).FirstOrDefault(static heroine => heroine >= 0, -1);
        _leader.Who = $"{player.equippedCharacter.Value}_idle";
        _friend.Who = friend < 0 ? "" : $"{friend}_idle";
        _stranger.Active = friend < 0;
        _friend.Active = friend >= 0;
        foreach (var place in _places) place.Refresh();
        ShowLevel();
    }

    protected override void OnHidden() => _choice.Close();

    void ShowLevel()
    {
        int before = _level, now = _level = FateGrowth.Level;
        _moon.Level = _thread.Level = now;
        _friendsBow.Color = now < FateGrowth.FullLevel ? Waiting : default;
        if (before < 0 || before >= now) return;
        if (before / FateStars.Levels < now / FateStars.Levels) Run(now / FateStars.Levels);
        else Burst(HeartCurve.At(now), "Prefabs/Job_lv_up0", .5f);
    }

    /// <summary>A spark runs along the thread, and its star bursts.</summary>
    void Run(int star)
    {
        int levels = star * FateStars.Levels;
        _spark.Active = true;
        _spark.KillTweens();
        _spark.Change(RunSeconds, Ease.InOutQuad, () => share =>
        {
            var at = HeartCurve.At((int)(levels * share));
            (_spark.X, _spark.Y) = (at.X - _spark.Width / 2, at.Y - _spark.Height / 2);
        }).Then(() =>
        {
            _spark.Active = false;
            Burst(HeartCurve.StarAt(star), "Prefabs/UI/UI_Fate_Up");
        });
    }

    void Burst(SKPoint at, string film, float size = 1)
    {
        (_burst.X, _burst.Y) = (at.X, at.Y);
        FilmBurst.Play(_burst, film, size);
    }

    void Click(int place)
    {
        SoundManager.instance.Play("Sounds/SFX/ButtonClick");
        if (FateSkills.IsOpen(place)) _choice.Open(place);
        else UI_Controller.Ins.ShowToast(Scene.Terms.Format("Fate/SlotOpens", FateSkills.Stars[place]));
    }

    static IconView Bow(float turn, float x, float y) => new(GoodsKind.Of(GoodsType.FateLight).Icon, 66) { Rotation = turn, X = x, Y = y };
}
