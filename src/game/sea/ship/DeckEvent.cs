namespace Dragonship.Sea;

/// <summary>
/// Work on deck that is done once more than <see cref="Need"/> has been put into it, by the player's taps or by a crew member. Each tap
/// brings as much as the ship's attribute says.
/// </summary>
public sealed class DeckEvent(AttributeType tapGain, Action finish)
{
    public bool IsOpen { get; private set; }
    public float Charge, Need = 100;

    /// <summary>Seconds until it opens by itself.</summary>
    public float Timer;

    /// <summary>What is being worked on, if it matters.</summary>
    public string Item = "";

    /// <summary>Who works on it.</summary>
    public BattleCrewObjectData? Crew;

    public bool HasCrew => Crew is { IsActive: true };

    public void Open(float need, string item = "")
    {
        IsOpen = true;
        Need = need;
        Item = item;
    }

    /// <summary>Closes it undone; what was put into it stays for the next time.</summary>
    public void Stop(float pause = 0)
    {
        IsOpen = false;
        Timer = pause;
    }

    public void Tap()
    {
        if (!IsOpen) return;
        Charge += RunningManager.Instance.GetShipAttribute(tapGain);
        Update();
    }

    public void Update()
    {
        if (Charge <= Need) return;
        Charge = 0;
        IsOpen = false;
        finish();
    }
}
