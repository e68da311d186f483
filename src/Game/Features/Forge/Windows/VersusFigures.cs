using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Both items' numbers around the names of what they are. What only one of them has stands at its own side.</summary>
sealed class VersusFigures : Panel
{
    /// <summary>The first lines of an item decide; at most so many follow.</summary>
    const int Deciding = 2, MostOthers = 3;

    readonly VersusBar[] _bars = [new(), new()];
    readonly VersusLine[] _lines = [.. Enumerable.Range(0, MostOthers).Select(static _ => new VersusLine())];
    readonly SetCount _wornSet = new(isNew: false), _newSet = new(isNew: true);
    readonly Row _sets;

    public VersusFigures() : base(Style.Card)
    {
        _sets = new Row { Height = 36, Pad = new(14, 0), Content = [_wornSet, new Node { Grow = 1 }, _newSet] };
        Add(new Column { Pad = new(4, 5), Gap = 2, Content = [.. _bars, .. _lines, _sets] });
    }

    public void Show(ForgeItem worn, ForgeItem item)
    {
        var (old, fresh) = (worn.IsThere ? worn.Lines : [], item.Lines);
        for (int i = 0; i < Deciding; i++) _bars[i].Show(old.Count > i ? old[i] : null, fresh[i]);
        var pairs = Pair([.. old.Skip(Deciding)], [.. fresh.Skip(Deciding)]).ToArray();
        for (int i = 0; i < MostOthers; i++)
        {
            _lines[i].Active = i < pairs.Length;
            if (i < pairs.Length) _lines[i].Show(pairs[i].Old, pairs[i].New);
        }
        _wornSet.Show(worn);
        _newSet.Show(item);
        _sets.Active = _wornSet.Active || _newSet.Active;
    }

    /// <summary>Stats that both have share a line; the others fill the lines below from above.</summary>
    static IEnumerable<(ForgeLine? Old, ForgeLine? New)> Pair(List<ForgeLine> old, List<ForgeLine> fresh)
    {
        foreach (var line in old.ToArray())
        {
            int at = fresh.FindIndex(other => other.Name == line.Name);
            if (at < 0) continue;
            yield return (line, fresh[at]);
            old.Remove(line);
            fresh.RemoveAt(at);
        }
        for (int i = 0; i < Math.Max(old.Count, fresh.Count); i++) yield return (i < old.Count ? old[i] : null, i < fresh.Count ? fresh[i] : null);
    }

    sealed class VersusLine : Row
    {
        readonly Label _old = new(Style.BodyText) { Plain = true }, _oldName = new(Style.SoftText) { Grow = 1 };
        readonly Label _both = new(Style.SoftText, Align.Center) { Grow = 1 };
        readonly Label _newName = new(Style.SoftText, Align.End) { Grow = 1 }, _new = new(Style.BodyText, Align.End) { Plain = true };

        public VersusLine()
        {
            Height = 29;
            Pad = new(14, 0);
            Gap = 10;
            Content = [_old, _oldName, _both, _newName, _new];
        }

        public void Show(ForgeLine? old, ForgeLine? fresh)
        {
            bool isShared = old != null && fresh != null && old.Value.Name == fresh.Value.Name;
            _old.Text = old?.Text ?? "";
            _new.Text = fresh?.Text ?? "";
            _both.Active = isShared;
            _oldName.Active = _newName.Active = !isShared;
            _both.Text = isShared ? Scene.Terms[old!.Value.Name] : "";
            _oldName.Text = old is { } left ? Scene.Terms[left.Name] : "";
            _newName.Text = fresh is { } right ? Scene.Terms[right.Name] : "";
        }
    }

    /// <summary>How many pieces of its set there are with this item.</summary>
    sealed class SetCount : Row
    {
        readonly IconView _picture = new("", 30);
        readonly Label _text = new(Style.BodyText);

        public SetCount(bool isNew)
        {
            Gap = 8;
            Content = isNew ? [_text, _picture] : [_picture, _text];
        }

        public void Show(ForgeItem item)
        {
            Tip = SetTip.With(item);
            Active = Tip != null;
            if (item is not { IsThere: true, Set: { } set }) return;
            var worn = RandomEquipManager.WornWith(item);
            _picture.Picture = set.Picture;
            _text.Text = Scene.Terms.Format("Forge/SetPieces", Scene.Terms[set.Name], set.CountIn(worn).All, worn.Length);
        }
    }
}
