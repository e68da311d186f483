using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>Everything that grows has a medal, and every step of it pays.</summary>
public sealed class AchievementPopup() : PopupObjectParent(WindowKind.Side)
{
    const float Between = 7;
    const int GoodsInView = 3;

    readonly WindowPet _pet = new();
    readonly GoodsList _due = new(size: 36, columns: GoodsInView);
    AchievementRow[] _rows = [];
    ScrollView _list = null!;
    ClaimFoot _foot = null!;

    static AchievementBook Book => AchievementBook.Ins;

    protected override Node Build()
    {
        _rows = [.. Book.All.Select(achievement => new AchievementRow(achievement, () => Claim(achievement)))];
        _list = new ScrollView(new Column { Gap = Between, Pad = new(0, 0, 18, 0), Content = _rows }) { Grow = 1, Bar = Style.Track };
        _foot = new ClaimFoot(_due, ClaimAll);
        this.Follows([DataChanged.OnChallengeChanged], Write);
        return new Node { Content = [_pet, new WindowFrame("Menu/Achievements", new Column { Gap = Style.Gap, Content = [_list, _foot] }, Leave)] };
    }

    void Claim(Achievement achievement)
    {
        if (achievement.Reward is null)
        {
            PopupManager.instance.Popup(GameScenePopupIndex.AchievementSelectPopup, achievement);
            return;
        }
        Book.Claim(achievement);
        _pet.Hop();
    }

    void ClaimAll()
    {
        Book.ClaimAll();
        _pet.Hop();
    }

    void Write()
    {
        for (int i = 0; i < _rows.Length; i++)
        {
            _rows[i].Show();
            _rows[i].Order = _rows[i].Place * _rows.Length + i;
        }
        _due.Show(Book.Due.Take(GoodsInView));
        _foot.Show(Book.Waiting, Book.Waiting > 0);
    }
}
