/*
 * Exposes the version and time given at construction, without setters.
 */
namespace VornSDK_Core;

public sealed class VornRequestDataBean(string mVer, long mLastTime)
{
    public string Version => mVer;
    public long LastTime => mLastTime;
}
