using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>All ten grades with what each pays a day; hers stands out.</summary>
sealed class GradeRow : Panel
{
    const float Small = 56, Own = 76;

    readonly GradePlace[] _places = [.. RaidGrade.All.Select(static grade => new GradePlace(grade))];

    public GradeRow() : base(new(Style.Plum, Style.PlumDeep, 20, Style.Honey, 3, Shadow: 10))
    {
        Solid = true;
        Add(new Column
        {
            Fills = true,
            Pad = new(20, 10, 20, 8),
            Content = [Words.Term("Raid/PaysEveryDay", Style.BodyLight), new Row { Grow = 1, Items = Align.Stretch, Content = _places }],
        });
    }

    public void Show(RaidGrade? own)
    {
        foreach (var place in _places) place.Show(own?.Number ?? 0);
    }

    sealed class GradePlace : Column
    {
        readonly RaidGrade _grade;
        readonly GradeMedal _medal;
        readonly Label _diamonds = new(Style.NoteLight) { Plain = true };

        public GradePlace(RaidGrade grade)
        {
            _grade = grade;
            Grow = 1;
            (Items, Along, Gap) = (Align.Center, Align.Center, 5);
            _medal = new(Small) { Grade = grade };
            Content = [_medal, new Row { Gap = 3, Content = [new IconView(Icon.Diamond, 22), _diamonds] }];
        }

        public void Show(int own)
        {
            bool isOwn = _grade.Number == own;
            _medal.Width = _medal.Height = isOwn ? Own : Small;
            _medal.IsReached = _grade.Number <= own;
            _diamonds.Style = isOwn ? Style.BodyLight : Style.NoteLight;
            _diamonds.Text = Words.Whole(ZtGameSetting.Ins.i_raid_diamond_reward[_grade.Number - 1]);
        }
    }
}
