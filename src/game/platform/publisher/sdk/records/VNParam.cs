namespace VornSDK_Core;

/// <summary>What every request hands over: one of the two is answered, once, in a later frame.</summary>
public abstract class VNParam<T>
{
    public Action<T>? success;
    public Action<VNErrorResp>? fail;
}
