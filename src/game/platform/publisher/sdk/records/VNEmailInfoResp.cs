namespace VornSDK_Core;

/// <summary>The mailbox as JSON text.</summary>
public sealed record VNEmailInfoResp(string emailInfo);
