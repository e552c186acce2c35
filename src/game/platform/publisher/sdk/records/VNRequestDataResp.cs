/*
 * Answers a data request with the saved text, its version and two times.
 */
namespace VornSDK_Core;

public sealed record VNRequestDataResp(string gameData, string version, long lastTime, long curTime);
