namespace Tarnwick.Game.UI;

/// <summary>How the player forms a mode's party: she clicks a heroine and then the place that takes her, or a place and then who comes there.</summary>
/// <param name="lookAt">Tells more about a heroine.</param>
public sealed class PartyForming(ModeParty party, Action<int> lookAt)
{
    const int None = -1;

    /// <summary>Raised when the party or the choice has changed.</summary>
    public event Action? Changed;

    public ModeParty Party
    {
        get;
        set
        {
            field = value;
            Stop();
        }
    } = party;

    /// <summary>Who waits for a place, or -1.</summary>
    public int Heroine { get; private set; } = None;

    /// <summary>The place that waits for somebody, or -1.</summary>
    public int Place { get; private set; } = None;

    public bool IsChoosing => Heroine != None || Place != None;

    /// <summary>Who hasn't been met can only be looked at.</summary>
    public void ClickHeroine(int heroine)
    {
        if (!CharacterInfo.IsOwned(heroine)) lookAt(heroine);
        else if (Place != None) Put(heroine, Place);
        else Choose(heroine == Heroine ? None : heroine, None);
    }

    public void ClickPlace(int place)
    {
        if (!Party.IsOpen(place)) return;
        if (Heroine != None) Put(Heroine, place);
        else Choose(None, place == Place ? None : place);
    }

    public void TakeOut(int place)
    {
        Party.TakeOut(place);
        Stop();
    }

    public void FormItself()
    {
        Party.Form();
        Stop();
    }

    public void Stop() => Choose(None, None);

    public void LookAtChosen() => lookAt(Heroine);

    void Put(int heroine, int place)
    {
        if (Party.Put(heroine, place) is { } reason) UI_Controller.Ins.ShowToast(TD.Text(reason));
        Stop();
    }

    void Choose(int heroine, int place)
    {
        (Heroine, Place) = (heroine, place);
        Changed?.Invoke();
    }
}
