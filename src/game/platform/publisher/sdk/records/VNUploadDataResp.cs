/*
 * Answers an upload with two times and none of the data.
 */
namespace VornSDK_Core;

public sealed record VNUploadDataResp(long lastTime, long curTime);
