/*
 * Fills a card and unfolds it in half a second: it stands narrow for 0.2 seconds, then the icon
 * appears and the card widens over 0.3 with a slight overshoot.
 */
namespace Dragonship.UI.Voyage;

/// <summary>A thing out of the box: its card unfolds.</summary>
public sealed class NewDiscoveriesItem : Component
{
    Image m_Icon, m_Quality;
    Text m_GoodsName, m_Description;
    SceneObject mRoot;

    public void Init(string name, string icon, int quality, string description, string count)
    {
        Icons.Show("PropIcons/" + icon, m_Icon);
        Icons.Show($"QualityImages/img_tongyong_daojudi{quality}", m_Quality);
        // The count comes as formatted text, so a single piece is known by "1" and shows the bare
        // name; "5" gives the name followed by x5.
        m_GoodsName.Value = count == "1" ? name : $"{name} x{count}";
        m_Description.Value = description;
        m_Icon.Object.SetActive(false);
        mRoot.LocalScale = new(0.3f, 1);
        new Sequence().EndWith(this).Interval(0.2f).Call(() => m_Icon.Object.SetActive(true)).Append(mRoot.TweenScale(1, 0.3f).With(Ease.OutBack));
    }
}
