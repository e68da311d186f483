using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The water before fishing opens: nobody is there, and a clock tells how long.</summary>
sealed class ClosedWater : Node
{
    public ClosedWater()
    {
        Fills = true;
        Add(new Panel(Style.Hud with { Radius = 24 })
        {
            Pin = new(.5f, 1, 0, -24),
            Pad = new(28, 18),
            Content =
            [
                new Row
                {
                    Gap = 18,
                    Content =
                    [
                        new IconView(Icon.Lock, 72),
                        new Column
                        {
                            Content =
                            [
                                new CountdownLabel(SecondsLeft, Style.TitleLight, Align.Start, "Fishing/OpensIn") { AtZero = "Fishing/OpensSoon" },
                                Words.Term("Fishing/OpensWithStage", Style.BodyLight, Align.Start, ZtGameSetting.Ins.i_fishing_open_stg),
                            ],
                        },
                    ],
                },
            ],
        });
    }

    static long SecondsLeft()
    {
        long begun = DB_PlayerGameData.Ins.tStartDay.Value;
        return begun == 0 ? 0 : Math.Max(0, begun + ZtGameSetting.Ins.i_fishing_open_time - ZtTime.Ins.serverEpochTime);
    }
}
