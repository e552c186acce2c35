namespace Zu.Combat;

/// <summary>A visual effect that a skill or buff carries.</summary>
public sealed class EffectConfig : ToggleClass
{
    /// <summary>The path of the effect's template.</summary>
    public string? EffectRes;
    public bool IsAttachUnit;
    public ViewPointType ViewPointType;
    public float Scale = 1;
    public bool IsAutoDestory = true;
    public float AutoDestoryTime = 2;
    public EffectDirectionType EffectDirection;

    // A file may set it; the game does not read it.
    public LayerOrder LayerOrder;
}
