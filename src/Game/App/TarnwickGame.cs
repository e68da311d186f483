using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Frame;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.Net;
using Tarnwick.Game.Stats;
using Tarnwick.Game.Texts;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>One running game with all its services. Two scenes follow each other in it: the title and the fight.</summary>
public sealed class TarnwickGame : IDisposable
{
    readonly RunningGame _services = new();

    public TarnwickGame(GameOptions options)
    {
        Options = options;
        _services.Bind();
        Log = _services.Put(new GameLog(options.DataFolder is { } folder ? Path.Combine(folder, "log.txt") : null));
        Scene = _services.Put(new Scene { Pictures = new(GamePictures.Books) { PaintsAtOnce = options.PaintsAtOnce } });
        GameTexts.AddTo(Scene.Terms);
        Scene.Terms.FindsMarks = TD.MarksOf;
        Mixer = _services.Put(new Mixer());
        _services.Put(this);
        _services.Put(options);
        _services.Get<QuitApplication>().Asked += () => Quits?.Invoke();
        _services.Put(options.Clock);
        _services.Put(options.DataFolder is { } saves ? new PreferenceStore(Path.Combine(saves, "player.db")) : new PreferenceStore()).Delays = Scene.AfterStep;
        HandInFeatures();
        TD.ShowLanguage();
        _services.Put(new PlayerStatManager());
        _services.Put(Scene.Root.Add(new GControl()));
        Scene.Root.Add(new StorageNotice());
        Scene.Root.Add(new ReminderWatch());
    }

    /// <summary>Raised when the game wants to end.</summary>
    public event Action? Quits;

    /// <summary>Raised when another scene has come, before it begins.</summary>
    public event Action? SceneChanged;

    public static TarnwickGame Current => RunningGame.Current.Find<TarnwickGame>()!;

    public GameOptions Options { get; }
    public GameLog Log { get; }
    public Scene Scene { get; }
    public Mixer Mixer { get; }

    /// <summary>What shows now; loading another one destroys it.</summary>
    public Node? Showing { get; private set; }

    public T Load<T>(T scene) where T : Node
    {
        Showing?.Destroy();
        Showing = scene;
        SceneChanged?.Invoke();
        return Scene.Root.Add(scene);
    }

    /// <summary>What the rooms below ask of the features.</summary>
    void HandInFeatures()
    {
        PopupManager.instance.Makes = WindowBook.Make;
        var badges = _services.Get<RedDotManager.Source>();
        (badges.Fill, badges.Delays) = (BadgeBook.Fill, Scene.AfterStep);
        var party = _services.Get<PartyAtStart>();
        (party.Choose, party.BringBack) = (SelectCharacter.instance.Begin, CharacterEquipManager.instance.PresetInit);
        BattleShow.Ins.Paid += ItemEarnPopup.ShowPopup;
        var server = ZtServerAction.Ins;
        (server.Mailbox, server.MoneyStore) = (Mailbox.Ins, MyIAPManager.Ins);
        server.PlayerSignedIn += static () =>
        {
            ZtAds.Ins.InitializeAdsConsent();
            MyIAPManager.Ins.Init();
        };
    }

    public void Dispose()
    {
        Showing?.Destroy();
        Scene.Pictures.Dispose();
        _services.Dispose();
    }
}
