namespace VornSDK_Core;

/// <summary>The server understood the request and said no.</summary>
sealed class RefusedException(string code, string message) : Exception(message)
{
    public VNErrorResp Answer => new(code, Message);
}
