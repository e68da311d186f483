/*
 * Shows the grades in a row and lets today's pay be claimed. Show passes the boss to each
 * GradePlace, which compares its own grade with the best against him, and then sets the head from
 * GradeReward. A place that has just become the best one remembers to swell and does so in its
 * OnFrame, once the raid's window is on top.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>All ten grades with what each pays a day, and today's pay. Hers stands out; a new one swells.</summary>
sealed class GradeRow : Panel
{
    const float Small = 56, Own = 80, Head = 42, Wide = 130, Narrow = 42, SwellSeconds = .4f;

    readonly GradePlace[] _places = [.. RaidGrade.All.Select(static grade => new GradePlace(grade))];
    readonly Label _today = new(Style.NoteLight) { Name = "today" };
    readonly GoodsList _pay = new(size: 26, style: Style.BodyLight);
    readonly ClaimPlace _claim = new(GradeReward.Claim) { Name = "grade", Height = 42 };

    public GradeRow() : base(new(Style.Plum, Style.PlumDeep, 20, Style.Honey, 3, Shadow: 10))
    {
        Solid = Keeps = true;
        // When the claim has landed, Collect sends the goods off from where the pay is written.
        _claim.Landed += Collect;
        Add(new Column
        {
            Fills = true,
            Pad = new(20, 6, 16, 6),
            Content =
            [
                new Row { Height = Head, Gap = 12, Content = [Words.Term("Raid/PaysEveryDay", Style.BodyLight).Growing(), _today, _pay, _claim] },
                new Row { Grow = 1, Items = Align.Stretch, Content = _places },
            ],
        });
    }

    public void Show(RaidBoss boss)
    {
        foreach (var place in _places) place.Show(boss);
        var paying = GradeReward.Today;
        // Without a grade that pays today the list is emptied, the claim is hidden and the words
        // give a promise instead.
        _pay.Show(paying is null ? [] : GradeReward.Of(paying));
        bool waits = GradeReward.IsWaiting;
        _claim.Active = paying != null;
        _claim.Show(waits ? ClaimState.Ready : ClaimState.Taken);
        // A claim that is taken needs less room, which makes way for the words beside it.
        _claim.Width = waits ? Wide : Narrow;
        _today.Active = !waits;
        _today.Term = paying != null ? "Raid/TakenToday" : GradeReward.Promise;
    }

    void Collect()
    {
        if (GradeReward.Today is not { } grade) return;
        foreach (var goods in GradeReward.Of(grade)) GoodsPill.Collect(_pay, goods.AsReward);
    }

    sealed class GradePlace : Column
    {
        readonly RaidGrade _grade;
        readonly GradeMedal _medal;
        readonly Label _diamonds = new(Style.NoteLight) { Plain = true };
        RaidBoss? _boss;
        /// <summary>
        /// _wasOwn holds what the last Show found, and _swells waits for OnFrame.
        /// </summary>
        bool _wasOwn, _swells;

        public GradePlace(RaidGrade grade)
        {
            _grade = grade;
            (Items, Along, Gap) = (Align.Center, Align.Center, 4);
            _medal = new(Small) { Grade = grade };
            // The tip is made when it is asked for, as there is no boss yet while the place is
            // built.
            Tip = () => new GradeTip(_grade, _boss!);
            Content = [_medal, new Row { Gap = 3, Content = [new IconView(Icon.Diamond, 22), _diamonds] }];
        }

        public void Show(RaidBoss boss)
        {
            // Grades count from 1, so 0 stands for none: no place is hers and no medal is reached.
            int own = boss.Grade?.Number ?? 0;
            // New only if the last Show was for the same boss and found another grade. Neither the
            // first Show nor a change of boss makes a medal swell.
            bool isOwn = _grade.Number == own, isNew = isOwn && !_wasOwn && _boss == boss;
            (_boss, _wasOwn) = (boss, isOwn);
            Grow = isOwn ? 1.3f : 1;
            _medal.Width = _medal.Height = isOwn ? Own : Small;
            _medal.IsReached = _grade.Number <= own;
            _diamonds.Style = isOwn ? Style.BodyLight : Style.NoteLight;
            _diamonds.Text = Words.Whole(ZtGameSetting.Ins.i_raid_diamond_reward[_grade.Number - 1]);
            // Added to what is there, so that a second Show before the swell doesn't lose it.
            _swells |= isNew;
        }

        /// <summary>The result of the run that brought it may still lie above.</summary>
        protected override void OnFrame()
        {
            // The last entry of the stack is the window on top; while another one covers the raid,
            // the swell is kept for later.
            if (!_swells || PopupManager.instance.popupGoStack is not [.., GameScenePopupIndex.WorldRaidTabView]) return;
            _swells = false;
            // The medal has its full size already, so it starts at 56 / 80 = .7, just as large as
            // it was before.
            _medal.Scale = Small / Own;
            _medal.ScaleTo(1, SwellSeconds, Ease.OutBack);
        }
    }
}
