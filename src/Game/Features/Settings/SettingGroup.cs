using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>Settings of one kind under their heading. Each takes as much room as it has rows.</summary>
public sealed class SettingGroup : Column
{
    public SettingGroup(string heading, params Node[] rows)
    {
        Gap = Style.RowGap;
        Grow = rows.Length;
        Add(Words.Term(heading, Style.HeadingText));
        foreach (var row in rows) Add(row);
    }
}
