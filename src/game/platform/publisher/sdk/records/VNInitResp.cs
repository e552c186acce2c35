/*
 * Holds two numbers that are 1 and 0 when left out.
 */
namespace VornSDK_Core;

public sealed record VNInitResp(int realNameType = 1, int isShowPay = 0);
