namespace Dragonship.Engine;

/// <summary>
/// Chooses what a figure or a row of frames shows, by a small state machine in a text file. Parameters that the machine does not know are
/// ignored. Switched off and on, it begins anew.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>The machine's path, such as "Common/Battle/Crew/crew.animator". Without one every clip is a state.</summary>
    [Content] public string Machine { get; set; } = "";
    [Content] public float Speed { get; set; } = 1;

    /// <summary>The name of the present state.</summary>
    public string State { get; private set; } = "";

    /// <summary>How far the state's clip is: 1 = at its first end, 2.5 = in the middle of the third loop.</summary>
    public float NormalizedTime => 0;

    public void SetBool(string name, bool value) { }
    public bool GetBool(string name) => false;

    /// <summary>Sets a trigger; it stays set until a change of state uses it.</summary>
    public void SetTrigger(string name) { }
    public void ResetTrigger(string name) { }

    /// <summary>Goes to a state at once and plays it from a part of its clip.</summary>
    public void Play(string state, float normalizedTime = 0) => State = state;

    /// <summary>Back to the first state, all parameters cleared.</summary>
    public void Restart() { }
}
