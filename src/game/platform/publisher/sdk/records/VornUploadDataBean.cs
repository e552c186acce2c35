/*
 * Exposes the time given at construction, without a setter.
 */
namespace VornSDK_Core;

public sealed class VornUploadDataBean(long mLastTime)
{
    public long LastTime => mLastTime;
}
