namespace VornSDK_Core;

public sealed record VornUploadDataBean(long LastTime);
