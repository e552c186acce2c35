namespace Dragonship.UI.Voyage;

/// <summary>A thing out of the box: its card unfolds.</summary>
public sealed class NewDiscoveriesItem : Component
{
    Image m_Icon, m_Quality;
    Text m_GoodsName, m_Description;
    SceneObject mRoot;

    public void Init(string name, string icon, int quality, string description, string count)
    {
        EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{icon}.png", m_Icon, isSetNativeSize: false);
        EngineHelper.UpdateSprite($"Common/ImageRes/QualityImages/img_tongyong_daojudi{quality}.png", m_Quality, isSetNativeSize: false);
        m_GoodsName.Value = count == "1" ? name : $"{name} x{count}";
        m_Description.Value = description;
        m_Icon.Object.SetActive(false);
        mRoot.LocalScale = new(0.3f, 1);
        new Sequence().EndWith(this).Interval(0.2f).Call(() => m_Icon.Object.SetActive(true)).Append(mRoot.TweenScale(1, 0.3f).With(Ease.OutBack));
    }
}
