using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Who can be summoned here, at her home, with the buttons that call her. Without somebody special, three of all stand there.</summary>
sealed class PickUpStage : Node
{
    /// <summary>What covers the right edge.</summary>
    const float Sheet = 454;

    const float Foot = 96;

    /// <summary>Three who are known from the start, their places as a share of what the sheet leaves, and their sizes.</summary>
    static readonly (int Who, float Across, float Zoom)[] All = [(47, .24f, 1.25f), (54, .78f, 1.25f), (28, .51f, 1.5f)];

    readonly HeroineStage _she;
    readonly RoundedView _all = new(18) { Fills = true, Active = false };
    readonly Column _words = new() { Pin = new(0, 1, 34, -150), Items = Align.Start };
    readonly Column _tags = new() { Pin = new(1, 1, -Sheet - 22, -160), Gap = 10, Items = Align.End };
    readonly DrawButtons _draws = new(SummonKind.Heroines, static kind => kind.PageCounts, "character summon") { Grow = 1 };
    readonly Button _choose;
    readonly Label _why = new(Style.HeadingLight) { Name = "why" };
    readonly Panel _lock;
    HeroineSummon _kind = (HeroineSummon)SummonKind.Heroines;
    int _shown = PickUp.Nobody;

    public PickUpStage()
    {
        _she = Add(new HeroineStage(Preview, .97f, Sheet) { Fills = true, Name = "picture" });
        Add(_all);
        Add(new RoundedView(18) { Fills = true, Content = [new Shade { Fills = true }] });
        Add(_words);
        Add(_tags);
        _choose = Buttons.Make("Party/Choose", Style.Honey, Choose, style: Style.HeadingLight).Named("choose");
        _choose.Width = 240;
        _choose.Height = 72;
        _lock = new Panel(Style.Hud) { Height = 72, Pad = new(24, 0, 30, 0), Content = [new Row { Gap = Style.Gap, Content = [new IconView(Icon.Lock, 40), _why] }] };
        Add(new Node
        {
            Fills = true,
            Pad = new(24, 0, Sheet + 14, 20),
            Content =
            [
                new Column
                {
                    Fills = true,
                    Along = Align.End,
                    Gap = Style.Gap,
                    Content = [new Row { Along = Align.Center, Content = [_choose] }, new Row { Height = Foot, Along = Align.Center, Content = [_draws, _lock] }],
                },
            ],
        });
        Fill();
    }

    public void Show(HeroineSummon kind)
    {
        _kind = kind;
        int heroine = kind is PickUp pickUp ? pickUp.Heroine : PickUp.Nobody;
        bool isSomebody = heroine != PickUp.Nobody;
        _she.Active = isSomebody;
        _all.Active = !isSomebody;
        _lock.Active = kind.ClosedBy != null;
        _why.Text = kind.ClosedBy ?? "";
        _draws.Active = !_lock.Active;
        _choose.Active = kind == SummonKind.ChosenPickUp && PickUp.IsUnlocked;
        _draws.Show(kind);
        _words.DestroyKids();
        _tags.DestroyKids();
        if (isSomebody) Tell(CharacterInfoManager.instance.characters[heroine]);
    }

    void Tell(CharacterInfo she)
    {
        if (_shown != she.index) _she.Show(_shown = she.index);
        _words.Add(new RankLetters(120) { Rank = she.characterRank });
        _words.Add(Words.Plain(she.name, Style.DisplayLight with { LineHeight = 1.1f }));
        _words.Add(Words.Plain(she.nickName, Style.HeadingLight));
        _tags.Add(Tag($"{(int)she.characterClass}c", Words.Term(she.characterClass.Term(), Style.BodyLight)));
        _tags.Add(Tag($"{(int)she.characterTeam}t", Words.Term(she.characterTeam.Term(), Style.BodyLight)));
        if (she.ownEffectValue != "") _tags.Add(Tag(IconPictures.Name(Icon.Heart), Words.Plain(she.OwnEffect, Style.BodyLight)));
    }

    /// <summary>Everybody can come here, so that nobody stands alone.</summary>
    void Fill()
    {
        _all.Add(new LandView { Index = 13, Zoom = .95f, Road = .8f });
        var room = new Node { Fills = true, Pad = new(0, 0, Sheet, 0) };
        foreach (var (who, across, zoom) in All)
            room.Add(new LivingFigure($"{who}_idle", zoom) { Deed = "cheer", CastsShadow = true, Pin = new(across, .8f) });
        _all.Add(room);
    }

    void Preview()
    {
        if (_kind is PickUp { Heroine: not PickUp.Nobody } pickUp) PopupManager.instance.Popup(GameScenePopupIndex.SrSelectCheckPopup, pickUp.Heroine);
    }

    static void Choose() => PopupManager.instance.Popup(GameScenePopupIndex.SelectCharacterPickup);

    static Panel Tag(string picture, Label words) => new(Style.Pill)
    {
        Height = 50, Pad = new(10, 4, 20, 4), Content = [new Row { Gap = 10, Content = [new IconView(picture, 36), words] }],
    };

    /// <summary>Dark below, for the words and buttons.</summary>
    sealed class Shade : Control
    {
        protected override void Paint(SKCanvas canvas)
        {
            float top = Size.Height * .6f;
            var dusk = Pens.Ramp(Style.PlumDeep.WithAlpha(0), Style.PlumDeep.WithAlpha(235), top, Size.Height);
            canvas.DrawRect(0, top, Size.Width, Size.Height * .4f, dusk);
        }
    }
}
