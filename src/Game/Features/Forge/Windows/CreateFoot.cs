using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Wishes, Auto and Create. While something waits Create is gone and Auto rests.</summary>
sealed class CreateFoot : Panel
{
    const float Tall = 136, Low = 64, CreateWidth = 266, Between = 8;

    readonly DeedButton[] _wishes;
    readonly DeedButton _auto;
    readonly Button _create;
    readonly AnvilView _anvil = new(92);
    readonly Label _deed = new(Style.TitleLight, Align.Center), _material = new(Style.BodyLight) { Plain = true };
    readonly Column _closed;
    bool _rests;

    public CreateFoot(Action openWishes) : base(Style.Well)
    {
        Pad = new(8);
        _wishes = [.. new[] { "grade", "stats", "at once" }.Select(name => Wish(name, openWishes))];
        _auto = new DeedButton("Hud/Auto", Style.Violet, ForgeDeeds.TurnAutomatic) { Name = "auto" };
        _create = new Button(Style.Strike, RandomEquipManager.instance.CreateEquip)
        {
            Name = "create",
            Content =
            [
                new Row
                {
                    Fills = true, Pad = new(10, 0, 14, 0), Gap = 6,
                    Content =
                    [
                        _anvil,
                        new Column
                        {
                            Grow = 1,
                            Along = Align.Center,
                            Items = Align.Center,
                            Content = [_deed, new Row { Gap = 4, Content = [new IconView(Icon.Ore, 32), _material] }],
                        },
                    ],
                },
            ],
        };
        _closed = new Column
        {
            Along = Align.Center,
            Items = Align.Center,
            Gap = 4,
            Content =
            [
                new IconView(Icon.Lock, 38),
                Words.Term("Forge/Automatic", Style.BodyText, Align.Center),
                Words.Term("New/Forge_Anvil_Auto_Level", Style.NoteText, Align.Center),
            ],
        };
        Content = [.. _wishes, _auto, _create, _closed];
        this.Follows([DB_PlayerGameData.Ins.equipMaterial], () => _material.Text = Words.Whole(DB_PlayerGameData.Ins.equipMaterial.Value));
    }

    /// <param name="waits">Something has to be decided first.</param>
    public void Show(bool waits)
    {
        var forge = RandomEquipManager.instance;
        bool isOpen = Hammer.StrikesByItself, isRunning = forge.State == ForgeState.Running;
        _rests = waits;
        Height = waits ? Low : Tall;
        _create.Active = !waits;
        _closed.Active = !isOpen;
        _auto.Active = isOpen;
        _auto.Interactable = !waits;
        _auto.Color = isRunning ? Style.Mint : Style.Violet;
        foreach (var wish in _wishes) wish.Active = isOpen;
        _create.Alpha = forge.IsStopping ? .7f : 1;
        _anvil.Show(Anvil.Picture, Hammer.Picture);
        _deed.Term = isRunning ? "Forge/Stop" : "Hud/Create";
        _auto.Subject = isRunning;
        ShowWishes(forge.Wishes);
    }

    protected override void OnWake() => RandomEquipManager.instance.Happened += Strike;

    protected override void OnDestroyed() => RandomEquipManager.instance.Happened -= Strike;

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        float create = _rests ? 0 : CreateWidth + Between, left = room.Width - create;
        int columns = _rests ? 4 : 2;
        float width = (left - Between * (columns - 1)) / columns, height = _rests ? room.Height : (room.Height - Between) / 2;
        Node[] all = [.. _wishes, _auto];
        for (int i = 0; i < all.Length; i++)
            all[i].Arrange(room.Left + i % columns * (width + Between), room.Top + i / columns * (height + Between), width, height);
        _closed.Arrange(room.Left, room.Top, left, room.Height);
        _create.Arrange(room.Left + left + Between, room.Top - 2, CreateWidth, room.Height + 4);
    }

    void ShowWishes(ForgeWishes wishes)
    {
        int[] stats = [.. wishes.Stats.OfType<int>()];
        string[] texts =
        [
            Scene.Terms.Format("New/More", Scene.Terms[ForgeGrade.All[wishes.Grade].Name]),
            stats.Length == 0 ? Scene.Terms["Forge/AddStat"] : Scene.Terms[ForgeSubStat.All[stats[0]].WishName] + (stats.Length > 1 ? $" +{stats.Length - 1}" : ""),
            Scene.Terms.Format("Forge/AtOnce", wishes.AtOnce),
        ];
        for (int i = 0; i < texts.Length; i++) _wishes[i].Deed.Text = texts[i];
    }

    void Strike(ForgeMoment moment)
    {
        if (moment == ForgeMoment.Struck && _create.IsLive) _anvil.Strike();
    }

    static DeedButton Wish(string name, Action open)
    {
        var button = new DeedButton("", Style.White, open, style: Style.NoteText with { Color = Style.Text }) { Name = name, Pad = new(8, 2) };
        button.Deed.Active = true;
        button.Surface = Style.Card with { Radius = 13, Lip = 3 };
        return button;
    }
}
