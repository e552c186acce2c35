namespace VornSDK_Core;

public sealed record VornRequestDataBean(string Version, long LastTime);
