namespace Dragonship.Framework;

/// <summary>An asset that <see cref="ResourceManager"/> keeps.</summary>
public sealed class ResouceItem(string path, object asset)
{
    public readonly string m_Path = path;
    public readonly object m_Obj = asset;

    /// <summary>Seconds since 1970 by the device's clock.</summary>
    public long m_LastUseTime;

    /// <summary>1 while it is in use, 0 after its release.</summary>
    public int m_RefCount = 1;
}
