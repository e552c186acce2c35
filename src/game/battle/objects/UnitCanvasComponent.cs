namespace Dragonship.Battle;

/// <summary>What a template may hang over a unit: signs of its skills, its moods, a message. No unit has any yet.</summary>
public sealed class UnitCanvasComponent : CustomBehaviour
{
    public List<SceneObject> mSkillEffectObject = [];
    public CanvasGroup? mCanvasGroupStatusObject;
    public List<Figure> mSkeletonGraphicExpressionList = [];
    public SceneObject? mMsgObject;
    public Text? mTextMsg;
}
