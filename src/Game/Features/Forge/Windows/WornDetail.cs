using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>One of the ten places: the item in the light of its grade, what it gives, its set, and what all ten give together.</summary>
sealed class WornDetail : Column
{
    const int MostLines = 5;

    readonly ItemStage _stage = new();
    readonly Label _title = new(Style.HeadingText) { Name = "name" };
    readonly (Row Row, Label Name, Label Value)[] _lines;
    readonly SetSteps _steps = new();
    readonly PriceButton _change;
    readonly DetailBox _box;
    readonly Label _full = new(Style.BodyText) { Name = "full bonus", Grow = 1 }, _bonus = new(Style.GainText, Align.End) { Plain = true };
    ForgeItem _item;

    public WornDetail()
    {
        Gap = 8;
        _lines = [.. Enumerable.Range(0, MostLines).Select(static _ => MakeLine())];
        _change = new PriceButton(ChangeSet, Style.Violet, "Forge/ChangeSet", ButtonForm.Tall, repeats: false) { Name = "change set" };
        var card = new Panel(Style.Card) { Content = [new Column { Pad = new(16, 7), Gap = 1, Content = [_title, .. _lines.Select(static line => line.Row), _steps] }] };
        _box = new DetailBox(new Column { Gap = 8, Content = [_stage.Growing(), _change] }, card) { Grow = 1 };
        Content =
        [
            _box,
            new Panel(Style.Well) { Height = 40, Content = [new Row { Fills = true, Pad = new(16, 0), Gap = 10, Content = [_full, _bonus] }] },
        ];
    }

    public void Show(ForgePlace place, ForgeItem[] worn)
    {
        _item = worn[place.Number];
        _stage.Show(_item, place);
        _box.Show(_item.IsThere, hasMuchToTell: _item is { IsThere: true, Set: not null });
        if (_item.IsThere) ShowLines(worn);
        else _change.Active = false;
        ShowFullBonus(worn);
    }

    void ShowLines(ForgeItem[] worn)
    {
        _title.Text = _item.ShortName;
        var lines = _item.Lines;
        for (int i = 0; i < MostLines; i++)
        {
            var (row, name, value) = _lines[i];
            row.Active = i < lines.Count;
            if (!row.Active) continue;
            name.Text = Scene.Terms[lines[i].Name];
            value.Text = lines[i].Text;
        }
        ShowSet(worn);
    }

    void ShowSet(ForgeItem[] worn)
    {
        var set = _item.Set;
        _steps.Active = _change.Active = set != null;
        if (set is null) return;
        _steps.Write(set, worn);
        if (SetChange.PriceFor(_item) is { } price) _change.Show(price.Kind, (decimal)price.Count);
    }

    void ShowFullBonus(ForgeItem[] worn)
    {
        bool isFull = worn.All(static item => item.IsThere);
        _bonus.Active = isFull;
        if (!isFull)
        {
            _full.Text = Scene.Terms["Forge/FullBonusMissing"];
            return;
        }
        var lowest = worn.MinBy(static item => item.Grade.Number).Grade;
        _full.Text = Scene.Terms.Format("Forge/FullBonus", Scene.Terms[lowest.Name]);
        _bonus.Text = $"{Scene.Terms["New/Attack_Power"]} +{lowest.FullBonus}%";
    }

    void ChangeSet()
    {
        if (!SetChange.ChangeSet(_item)) return;
        SoundManager.instance.Play("Sounds/SFX/buff2", useRewind: true);
        _stage.Light(ForgeLight.NewSet);
    }

    static (Row, Label, Label) MakeLine()
    {
        var (name, value) = (new Label(Style.SoftText) { Grow = 1 }, new Label(Style.BodyText, Align.End) { Plain = true });
        return (new Row { Height = 28, Gap = 10, Content = [name, value] }, name, value);
    }
}
