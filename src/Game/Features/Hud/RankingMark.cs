using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Rankings;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The ranking, and the player's place there once it is known.</summary>
sealed class RankingMark : RoundMark
{
    public RankingMark() : base(Icon.Trophy, "Hud/Ranking", "Menu/Ranking", static () => PopupManager.instance.Popup(GameScenePopupIndex.Ranking_Popup))
    {
        this.Follows([DB_PlayerGameData.Ins.stageClearIndex], static () => StagePlace.Ins.Ask());
        this.Follows([StagePlace.Ins, DataChanged.OnLanguageChanged], Write);
    }

    void Write()
    {
        int place = StagePlace.Ins.Number;
        Below = place > 0 ? Scene.Terms.Format("New/Ranking_Number", Words.Whole(place)) : null;
    }
}
