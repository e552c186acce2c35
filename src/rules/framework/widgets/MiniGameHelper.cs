namespace Dragonship.Framework;

/// <summary>Holds the font that a host of small games lends to them.</summary>
public sealed class MiniGameHelper : CustomBehaviour
{
    static MiniGameHelper? instance;

    /// <summary>The font's file; empty where there is no such host.</summary>
    public string mWxFont = "";

    public static MiniGameHelper Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        if (Object.Parent == null) Scenes.Keep(Object);
    }
}
