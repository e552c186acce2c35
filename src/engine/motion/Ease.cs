namespace Dragonship.Engine;

/// <summary>How a motion gathers and loses speed. "In" is slow at the start, "Out" at the end; "Back" overshoots.</summary>
public enum Ease
{
    OutQuad,
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    OutElastic, OutBounce,
    /// <summary>Stays at the start until the end is reached.</summary>
    Step,
}
