/*
 * Brings the raw reply back to VornRequest.Post, which reads it before answering the caller.
 */
namespace VornSDK_Core;

public sealed class VNNetReqCallback : VNParam<VNNetData>;
