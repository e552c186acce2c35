/*
 * Answers a login with two times as numbers and a date as text.
 */
namespace VornSDK_Core;

public sealed record VNLoginResp(string userId, long curTime, long createTime, string createDate);
