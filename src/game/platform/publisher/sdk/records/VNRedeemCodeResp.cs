namespace VornSDK_Core;

/// <summary>What the code is worth, as JSON text.</summary>
public sealed record VNRedeemCodeResp(string content);
