using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>One class: who stands for it, what it wears, its level, and the bonuses that both things together light.</summary>
sealed class ClassCard : Node
{
    const float BonusWidth = 300, Ground = 60;

    static readonly Icon[][] Icons =
    [
        [Icon.Sword, Icon.Target, Icon.Slash, Icon.Power, Icon.Arrows, Icon.Heroes],
        [Icon.Sword, Icon.Eye, Icon.BrokenShield, Icon.Power, Icon.Meteor, Icon.Hourglass],
        [Icon.Sword, Icon.Slash, Icon.Bow, Icon.Power, Icon.Boot, Icon.Heart],
    ];

    readonly ClassPlace _place;
    readonly Panel _sky = new(Surface.None) { Fills = true };
    readonly LivingFigure _who = new(zoom: .36f) { CastsShadow = true };
    readonly Label _level = new(Style.HeadingLight with { Color = Style.StarLit }) { Name = "level", Plain = true };
    readonly PriceButton _rise;
    readonly ClassBonus[] _bonuses;

    /// <param name="hasHeroine">Where there is room for her.</param>
    public ClassCard(ClassPlace place, bool hasHeroine, Action<ClassPlace, ClassGear> pressed)
    {
        _place = place;
        var color = Style.Of(place.Class);
        _rise = new PriceButton(Rise, Style.Mint, icon: hasHeroine ? Icon.Up : null) { Name = "level up" };
        Worn = [new WornThing(place, ClassGear.Books, () => pressed(place, ClassGear.Books)), new WornThing(place, ClassGear.Pendants, () => pressed(place, ClassGear.Pendants))];
        _bonuses = [.. ClassEquipStats.Options[place.Number].Select((bonus, i) => new ClassBonus(Icons[place.Number][i], $"Gear/{place.Class}{i}", bonus, RankMarks.Names[i]))];
        _sky.Surface = new(color.Shaded(.3f), color.Lit(.45f), 0);
        var rays = new Rays(Style.White.WithAlpha(70), 14) { Width = 900, Height = 900, Pin = new(0, .5f, -320, 0) };
        Add(new RoundedView(20) { Fills = true, Content = [_sky, rays, hasHeroine ? _who : null] });
        var head = new Row { Height = 40, Gap = 8, Content = [new IconView($"{(int)place.Class}c", 40), Words.Term(place.Class.Term(), Style.HeadingLight), _level] };
        var rise = new Column { Width = hasHeroine ? 210 : 124, Along = Align.End, Content = [_rise] };
        Node[] things = hasHeroine ? [rise, .. Worn] : [.. Worn, rise];
        Add(new Row
        {
            Fills = true,
            Items = Align.Stretch,
            Pad = new(14, 10, 12, 10),
            Gap = 10,
            Content =
            [
                new Column { Grow = 1, Content = [head, new Row { Grow = 1, Items = Align.Stretch, Gap = 8, Along = Align.Center, Content = things }] },
                new Panel(Style.Card)
                {
                    Keeps = true,
                    Width = hasHeroine ? BonusWidth : BonusWidth - 20,
                    Content = [new Column { Fills = true, Pad = new(8, 5), Content = _bonuses }],
                },
            ],
        });
    }

    /// <summary>The book and the pendant.</summary>
    public WornThing[] Worn { get; }

    public void Show()
    {
        _level.Text = Words.Level(_place.Level.Value);
        if (_place.IsFull) _rise.ShowFull();
        else _rise.Show(GoodsType.ClassEquipReinforce, _place.Price);
        _who.Who = $"{WhoStands()}_idle";
        foreach (var thing in Worn) thing.Show();
        for (int i = 0; i < _bonuses.Length; i++) _bonuses[i].Show(i < _place.Bonuses);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        (_who.X, _who.Y) = (118, room.Height - Ground);
    }

    /// <summary>The first of the party who is of this class, or else the first heroine that there is.</summary>
    int WhoStands()
    {
        var all = CharacterInfoManager.instance.characters;
        foreach (int who in CharacterEquipManager.Members)
            if (who != CharacterEquipManager.Nobody && all[who].characterClass == _place.Class) return who;
        return Array.FindIndex(all, she => she.characterClass == _place.Class);
    }

    void Rise()
    {
        if (!_place.LevelUp()) return;
        SoundManager.instance.Play("Sounds/SFX/buff2", useRewind: true);
        FilmBurst.Play(Worn[0], "Gear/Enchant", .4f);
        FilmBurst.Play(Worn[1], "Gear/Enchant", .4f);
    }
}
