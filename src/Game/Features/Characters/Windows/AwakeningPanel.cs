using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>What the awakenings of a heroine give: what she has, and the next steps.</summary>
sealed class AwakeningPanel : Column
{
    readonly StarRow _before = new() { Width = 130, Height = 30 }, _after = new() { Width = 130, Height = 30 };
    readonly Label _attack = new(Style.BodyText) { Plain = true }, _nextAttack = new(Style.GainText) { Plain = true };
    readonly GrowthArrow _arrow = new(), _starArrow = new();
    readonly AwakeningRow[] _steps = [.. Enumerable.Range(0, AwakeningStep.Half).Select(static _ => new AwakeningRow())];
    readonly Button _awaken;
    readonly Label _copies = new(Style.BodyLight, Align.Center) { Name = "copies" };

    CharacterInfo _she = CharacterInfoManager.instance.characters[0];

    public AwakeningPanel(Action back)
    {
        Gap = Style.Tight + 2;
        _awaken = new Button(Style.Button(Style.Violet), Awaken)
        {
            Name = "awaken now", Grow = 2, Height = Buttons.Height, Pad = new(8, 4), IdleSurface = Style.Button(Style.Idle), Content = [_copies.Pinned(.5f, .5f)],
        };
        Add(new Row { Gap = Style.Tight, Height = 38, Content = [_before, _starArrow, _after] });
        Add(new Row { Gap = Style.Tight, Height = 34, Content = [Words.Term("Party/Attack", Style.SoftText), _attack, _arrow, _nextAttack] });
        foreach (var step in _steps) Add(step);
        Add(new Node { Grow = 1 });
        Add(new Row { Gap = Style.Tight + 2, Content = [_awaken, Buttons.Make("Party/Back", Style.Sky, back, grow: 1).Named("back")] });
    }

    /// <summary>Raised when she has awakened once more.</summary>
    public event Action? Awakened;

    public void Show(CharacterInfo she)
    {
        _she = she;
        UpdateUI();
    }

    public void UpdateUI()
    {
        var player = DB_PlayerGameData.Ins;
        int awakening = player.characterAwakeningArr[_she.index].Value, level = player.characterLevelArr[_she.index].Value;
        bool full = CharacterAwakening.IsFull(_she.index), ready = CharacterAwakening.CanAwaken(_she.index);
        _before.Lit = awakening;
        _after.Lit = awakening + 1;
        _attack.Text = Words.Whole(_she.Attack);
        _nextAttack.Text = Words.Whole(_she.AttackAt(level, awakening + 1));
        _after.Active = _starArrow.Active = _arrow.Active = _nextAttack.Active = !full;
        var steps = AwakeningStep.Of(_she, awakening);
        for (int i = 0; i < steps.Length; i++) _steps[i].Show(steps[i], steps[i].Number <= awakening, ready && steps[i].Number == awakening + 1);
        _copies.Text = full ? Scene.Terms["Party/Awakened"]
            : Scene.Terms.Format("Party/Awaken", player.characterCount[_she.index].Value, CharacterAwakening.GetCostAwakening(_she.index));
        _awaken.Interactable = ready;
    }

    void Awaken()
    {
        if (!CharacterAwakening.Awaken(_she.index)) return;
        SoundManager.instance.Play("Sounds/SFX/Char_Awaken");
        Awakened?.Invoke();
    }
}
