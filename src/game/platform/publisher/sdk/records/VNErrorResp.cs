namespace VornSDK_Core;

/// <summary>Why something failed: a code of the client, the server or the transport, and a text for the player.</summary>
public sealed record VNErrorResp(string errCode, string errMsg);
