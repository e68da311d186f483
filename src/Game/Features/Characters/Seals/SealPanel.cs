using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The seals of the three classes: choose one, see its ten lines, and raise them in turn.</summary>
public sealed class SealPanel : Column
{
    /// <summary>While the light of a full tier shines, nothing is bought.</summary>
    const float TierSeconds = .6f;

    readonly SealTab[] _tabs;
    readonly SealDiagram _diagram = new() { Height = 150 };
    readonly SealRow[] _rows = [.. Enumerable.Range(0, ClassSeal.Lines).Select(static _ => new SealRow())];
    readonly PriceButton[] _prices;

    ClassSeal _shown = ClassSeal.All[0];
    bool _isEffect;

    public SealPanel()
    {
        Fills = true;
        Gap = Style.Gap;
        _tabs = [.. ClassSeal.All.Select(seal => new SealTab(seal, () => ContentSet(seal)))];
        _prices = [.. ClassSeal.All.Select(seal => new PriceButton(StoneOf(seal.Class), Reinforce) { Name = $"{seal.Class}", Width = 260, Height = Buttons.Height })];
        Add(new Row { Gap = Style.RowGap, Content = _tabs });
        Add(_diagram);
        Add(new Panel(Style.Card) { Grow = 1, Content = [new Column { Fills = true, Pad = new(16, 4), Along = Align.Center, Content = _rows }] });
        Add(new Row { Along = Align.Center, Content = _prices });
    }

    static string StoneOf(CharacterClass kind) => $"{kind.ToString().ToLowerInvariant()}Stone";

    public void ContentSet(ClassSeal seal)
    {
        _shown = seal;
        UpdateUI();
    }

    public void Reinforce()
    {
        if (_isEffect || !_shown.Reinforce()) return;
        bool full = _shown.Risen == 0;
        SoundManager.instance.Play("Sounds/SFX/buff8");
        _diagram.Flash(full ? ClassSeal.Lines - 1 : _shown.Risen - 1);
        if (full) Run(CelebrateTier());
        UpdateUI();
    }

    protected override void OnShown() => ContentSet(ClassSeal.All[0]);

    protected override void OnHidden() => _isEffect = false;

    IEnumerator<Wait> CelebrateTier()
    {
        _isEffect = true;
        FilmBurst.Play(_tabs[(int)_shown.Class], "Prefabs/Job_lv_up1");
        yield return Wait.Seconds(TierSeconds);
        _isEffect = false;
        SoundManager.instance.Play("Sounds/SFX/Class_Lvup");
        UpdateUI();
    }

    void UpdateUI()
    {
        foreach (var tab in _tabs) tab.UpdateUI(tab.Seal == _shown);
        _diagram.Show(_shown.Class, _isEffect ? ClassSeal.Lines : _shown.Risen);
        for (int i = 0; i < _rows.Length; i++) _rows[i].Show(_shown.Values[i], _shown.Level.Value, i == _shown.Risen);
        for (int i = 0; i < _prices.Length; i++) ShowPrice(_prices[i], ClassSeal.All[i]);
    }

    void ShowPrice(PriceButton price, ClassSeal seal)
    {
        price.Active = seal == _shown;
        price.ShowPrice($"{seal.Tier} / {Words.Whole(seal.Stones.Value)}", seal.CanRise);
        price.Button.Interactable = seal.CanRise;
        if (!seal.CanRise) price.Button.PointerUp();
    }
}
