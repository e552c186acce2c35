namespace VornSDK_Core;

/// <summary>The server's keys, ready to use.</summary>
public sealed record VNConfigResp(string key, string xml_key);
