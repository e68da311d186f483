using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One team: its level, what it gives its leader, and the button that raises it.</summary>
sealed class TeamRow : Panel
{
    static readonly string[] OwnBonus =
        ["New/Movement_Speed", "New/Attack_Speed", "New/Strategy_Skill_Cooldown_Reduction", "New/Max_Stamina", "New/Critical_Hit_Damage", "New/Stamina_Recovery_Time_Reduction"];

    readonly TeamReinforcement _team;
    readonly Label _level = new(Style.NoteText) { Name = "level", Plain = true };
    readonly Growth _damage = new("New/Attack_Power"), _own;
    readonly PriceButton _price;
    readonly Label _coins = new(Style.NoteText) { Name = "coins", Plain = true };

    public TeamRow(TeamReinforcement team, Action rise) : base(Style.Card)
    {
        _team = team;
        Name = $"{team.Team}";
        _own = new(OwnBonus[(int)team.Team]);
        _price = new PriceButton(rise, Style.Mint) { Width = 150, Height = 50 };
        Mark = new IconView($"{(int)team.Team}t", 72);
        Add(new Row
        {
            Fills = true,
            Pad = new(14, 6),
            Gap = Style.Gap,
            Content =
            [
                Mark,
                new Column
                {
                    Grow = 1,
                    Along = Align.Center,
                    Content = [new Row { Gap = 10, Content = [Words.Term(team.Team.Term(), Style.HeadingText), _level] }, _damage, _own],
                },
                new Column { Along = Align.Center, Items = Align.Center, Gap = 2, Content = [new Row { Gap = 4, Content = [new IconView(GoodsKind.Of(team.Team.Coin()).Icon, 22), _coins] }, _price] },
            ],
        });
    }

    public Node Mark { get; }

    public void UpdateUI()
    {
        int level = _team.Level.Value;
        _level.Text = $"Lv. {level} / {_team.Highest}";
        _damage.Show(_team.DamageAt(level), _team.IsFull ? "" : _team.DamageAt(level + 1));
        string own = _team.OwnBonusAt(level), nextOwn = _team.OwnBonusAt(level + 1);
        _own.Show(own, _team.IsFull || own == nextOwn ? "" : nextOwn);
        if (_team.IsFull) _price.ShowFull();
        else _price.Show(_team.Team.Coin(), _team.Price);
        _coins.Text = Words.Whole(_team.Coins.Value);
    }

    /// <summary>A bonus now and with the next level.</summary>
    sealed class Growth : Row
    {
        readonly Label _now = new(Style.BodyText) { Plain = true }, _next = new(Style.GainText) { Plain = true, Grow = 1 };
        readonly GrowthArrow _arrow = new();

        public Growth(string term)
        {
            Gap = Style.Tight;
            Content = [Words.Term(term, Style.NoteText), _now, _arrow, _next];
        }

        public void Show(string now, string next)
        {
            _now.Text = now;
            _next.Text = next;
            _arrow.Active = next != "";
        }
    }
}
