namespace VornSDK_Core;

/// <summary>A reply, and when the server says it wrote it.</summary>
public sealed record VNNetData(string result, DateTime? date);
