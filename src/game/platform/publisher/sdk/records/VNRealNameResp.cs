namespace VornSDK_Core;

/// <summary>Whether the player may play now, and how many years old the player is.</summary>
public sealed record VNRealNameResp(bool isCanPlay, int age);
