using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The two buttons of the title screen that lead to the choice of a language and of a region.</summary>
public sealed class Start_Local_Select : Row
{
    const int First = 1, Last = 8;

    readonly Label _language = new(Style.BodyLight), _region = new(Style.BodyLight);
    readonly Button language_Button, region_Button;

    public Start_Local_Select()
    {
        Gap = Style.Gap;
        language_Button = Add(Pill(_language, StartScenePopupIndex.Language_Popup, "language"));
        region_Button = Add(Pill(_region, StartScenePopupIndex.Local_Popup, "region"));
    }

    /// <summary>The World region has no switch: it is always there.</summary>
    internal static IEnumerable<GameRegion> OpenRegions
    {
        get
        {
            var setting = ZtGameSetting.Ins;
            int[] open =
            [
                setting.i_open_korea, setting.i_open_us, setting.i_open_japan, setting.i_open_taiwan,
                setting.i_open_asia, setting.i_open_europe, setting.i_open_global, 1,
            ];
            return Enumerable.Range(First, Last).Where(region => open[region - 1] == 1).Select(static region => new GameRegion(region, NameOf(region)));
        }
    }

    /// <summary>A number without a language means English.</summary>
    internal static void Buttonlanguage(int num) =>
        TD.ResetLanguage((TD.Languages.FirstOrDefault(language => language.Value == num) ?? TD.Languages[0]).Value, 0);

    internal static void ButtonLocal(int num) => TD.EnterRegion(num is >= First and <= Last ? num : SignedIn.Ins.iServerRegion);

    protected override void OnFrame()
    {
        var client = ZtServerAction.Ins;
        language_Button.Active = client.isCompleteFirstSetting && ZtGameSetting.Ins.i_language_select != 0;
        region_Button.Active = client.isCompleteFirstSetting && ZtGameSetting.Ins.i_region_select != 0;
        if (!client.isCompleteFirstSetting) return;
        _language.Term = $"Language/{TD.SpokenLanguage.Name}";
        _region.Term = $"Region/{NameOf(SignedIn.Ins.iServerRegion)}";
    }

    static string NameOf(int region) => SignedIn.NameOfRegion(region);

    static Button Pill(Label label, StartScenePopupIndex opens, string name) => new(Style.Pill, () => PopupManagerStartScene.instance.Popup(opens))
    {
        Name = name,
        Height = 48,
        Pad = new(26, 0),
        Active = false,
        Content = [label],
    };
}
