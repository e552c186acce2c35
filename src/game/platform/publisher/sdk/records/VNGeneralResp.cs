/*
 * Bundles four texts into one record, compared by content.
 */
namespace VornSDK_Core;

public sealed record VNGeneralResp(string param, string information, string email, string qq);
