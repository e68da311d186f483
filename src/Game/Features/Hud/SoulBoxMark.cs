using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.SoulBoxes;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The soul box fills with floors of the tower; a click opens a full one.</summary>
sealed class SoulBoxMark : RoundMark
{
    public SoulBoxMark() : base(Icon.SoulBox, "Hud/SoulBox", "SoulBox", SoulBox.Press) =>
        this.Follows([DB_PlayerGameData.Ins.repeatBoxSoulTowerCnt], () => Below = $"{SoulBox.Counted} / {SoulBox.Floors}");
}
