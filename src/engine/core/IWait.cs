namespace Dragonship.Engine;

/// <summary>What a routine may yield besides null (the next frame), another routine and an IEnumerator.</summary>
public interface IWait
{
    /// <summary>Asked once a frame; true lets the routine go on.</summary>
    bool IsOver(float time);
}
