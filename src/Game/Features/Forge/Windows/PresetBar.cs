using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The presets; beside them the sets in force, or how many items wait; and the dust.</summary>
sealed class PresetBar : Row
{
    /// <summary>A single piece is no set.</summary>
    const int FewestPieces = 2;

    readonly PresetButtons _presets = new([.. Enumerable.Range(1, ForgePresets.Count).Select(static number => $"{number}")], ForgePresets.ChangePreset, each: 58)
    {
        Now = static () => ForgePresets.Current,
        ClosedBy = ForgePresets.ClosedBy,
    };
    readonly Label _kept = new(Style.HeadingText, Align.Center) { Name = "kept", Grow = 1 };
    readonly Row _sets = new() { Grow = 1, Gap = 12, Along = Align.End };
    readonly Label _dust = new(Style.BodyText) { Name = "dust", Plain = true };
    readonly SetSign[] _signs;

    public PresetBar()
    {
        Gap = 12;
        _signs = [.. ForgeSet.All.Select(set => _sets.Add(new SetSign(set)))];
        var purse = new Row { Gap = 6, Content = [new IconView(GoodsKind.Of(GoodsType.EquipDust).Icon, 36), _dust], Tip = static () => new GoodsTip(GoodsType.EquipDust) };
        Content = [_presets, _kept, _sets, purse];
        this.Follows([GoodsKind.Of(GoodsType.EquipDust).Changes], () => _dust.Text = Words.Owned(GoodsKind.Of(GoodsType.EquipDust).Amount));
    }

    /// <param name="waiting">How many items wait; with none the sets stand there.</param>
    public void Show(ForgeItem[] worn, int waiting)
    {
        _presets.ShowNow();
        _kept.Active = waiting > 0;
        _kept.Text = Scene.Terms.Format("Forge/Kept", waiting);
        _sets.Active = waiting == 0;
        foreach (var sign in _signs) sign.Show(worn);
    }

    sealed class SetSign : Row
    {
        readonly ForgeSet _set;
        readonly Label _count = new(Style.BodyText) { Name = "count", Plain = true };

        public SetSign(ForgeSet set)
        {
            _set = set;
            Gap = 5;
            Content = [new IconView(set.Picture, 32), _count];
            Tip = () => new SetTip(set, [.. RandomEquipManager.Worn]);
        }

        public void Show(ForgeItem[] worn)
        {
            int pieces = _set.CountIn(worn).All;
            Active = pieces >= FewestPieces;
            _count.Text = $"{pieces}";
        }
    }
}
