using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>All titles. One that is earned is worn with a click.</summary>
public sealed class ProfileSidePopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    ProfileSideIcon[] _icons = [];

    public override void PopupStart()
    {
        base.PopupStart();
        UpdateUI();
    }

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        ProfilePopup.ShowAnew();
    }

    protected override Node Build()
    {
        _icons = [.. Enumerable.Range(0, PlayerTitles.Count).Select(title => new ProfileSideIcon(title, UpdateUI))];
        return new WindowFrame("Profile/Titles", new ScrollView(new Grid { Columns = 2, Gap = Style.RowGap, CellHeight = 84, Content = _icons }), Leave);
    }

    void UpdateUI()
    {
        foreach (var icon in _icons) icon.ProfileSideSelect_UIset();
    }
}
