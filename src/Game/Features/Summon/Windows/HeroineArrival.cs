using Tarnwick.Art.Illustrations;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>A heroine fills the screen with her own light, and comes the way that her team does.</summary>
sealed class HeroineArrival : LargePicture
{
    const float Seconds = 3, Lands = .48f, Step = .1f;

    /// <summary>In her picture's units: who is smaller than most looks smaller.</summary>
    const float UsualHeight = 940, Gauge = .1f;

    readonly CharacterInfo _she;
    readonly bool _isNew;
    readonly ShelfView _behind, _ground, _sign;
    readonly LivingFigure _stand, _small;
    readonly Node _stage;
    readonly Label _closes = new(Style.BodyLight) { Name = "closes" };

    public HeroineArrival(int heroine, bool isNew)
    {
        _she = CharacterInfoManager.instance.characters[heroine];
        _isNew = isNew;
        _behind = new($"Arrival/{heroine}/behind", size => ArrivalArt.Behind(heroine, size)) { Fills = true };
        _ground = new($"Arrival/{heroine}/ground", size => ArrivalArt.Ground(heroine, size)) { Fills = true };
        _sign = new($"Arrival/{heroine}/sign", _ => ArrivalArt.Sign(heroine)) { Width = 1, Height = 1, Pin = new(ArrivalArt.Across, .46f) };
        _stand = new($"{heroine}_Illust", 0);
        _small = new($"{heroine}_idle", .5f) { Deed = "cheer" };
        _stage = new Node { Fills = true, Content = [_stand] };
    }

    public override bool IsPainted => _stand.Shown != null && _behind.IsPainted & _ground.IsPainted & _sign.IsPainted;

    public override void Begin()
    {
        base.Begin();
        SoundManager.instance.Play("Sounds/SFX/Gacha_UR", useRewind: true);
    }

    protected override Moment Build()
    {
        var flash = new Panel(new(Style.White, Style.White, 0)) { Fills = true };
        var letters = new RankLetters(230) { Rank = _she.characterRank };
        var badge = new Panel(Style.Ribbon) { Height = 56, Pad = new(32, 4), Active = _isNew, Content = [Words.Term("Summon/NewHeroine", Style.HeadingLight, Align.Center)] };
        var name = new Node { Content = [_small.Pinned(1, 0, -30, 86), Words.Plain(_she.name, Style.Logo with { Size = 150, Color = Style.White, LineHeight = 1.1f })] };
        var epithet = Words.Plain(_she.nickName, Style.TitleLight with { Size = 40, Color = Style.StarLit.Lit(.35f) });
        var (kind, team) = (_she.characterClass, _she.characterTeam);
        var chips = new Row { Gap = 12, Content = [Chip($"{(int)kind}c", kind.Term()), Chip($"{(int)team}t", team.Term())] };
        var words = new Column { Pin = new(0, .5f, 92, -40), Gap = 8, Items = Align.Start, Content = [letters, badge, name, epithet, chips] };
        var moment = new Moment(Close)
        {
            ClosesAtOnce = true,
            ClosesAfter = .01f,
            Content = [_behind, _sign, _stage, _ground, words, new Panel(Style.Pill) { Pin = new(1, 1, -40, -36), Height = 48, Pad = new(20, 0), Content = [_closes] }, flash],
        };
        moment.Play(0, .15f, t => flash.Alpha = 1 - t)
            .Play(0, Seconds, t => _closes.Text = Scene.Terms.Format("New/Popup_Auto_Close", Math.Max(1, (int)MathF.Ceiling(Seconds * (1 - t)))))
            .Play(.1f, Lands - .1f, t => (_sign.ShiftX, _sign.ShiftY, _sign.Alpha) = (760 * (1 - t), -440 * (1 - t), t is > 0 and < 1 ? 1 : 0))
            // without a layer to fade in: she comes out of the flash
            .Play(Lands, .2f, t => (_stage.Alpha, _stage.ScaleX, _stage.ScaleY) = (t > 0 ? 1 : 0, 1.08f - .08f * t, 1.08f - .08f * t))
            .Appear(letters, Lands + .3f, 1.6f, .2f)
            .Slide(name, Lands + .3f + Step, -80)
            .Slide(epithet, Lands + .3f + 2 * Step, -80)
            .Appear(badge, Lands + .3f + 2 * Step)
            .Slide(chips, Lands + .3f + 3 * Step, -80);
        return moment;
    }

    protected override void OnFrame()
    {
        if (_stand.Zoom > 0 || Scene.Pictures.Get(_stand.Who, Gauge) is not { } small) return;
        _stand.Zoom = (Size.Height - 24) / Math.Max(UsualHeight, small.Pivot.Y / Gauge);
        (_stand.X, _stand.Y) = (Size.Width * ArrivalArt.Across, Size.Height - 20);
    }

    static Panel Chip(string mark, string term) => new(Style.Pill)
    {
        Height = 56, Pad = new(10, 4, 24, 4), Content = [new Row { Gap = 10, Content = [new IconView(mark, 44), Words.Term(term, Style.HeadingLight)] }],
    };
}
