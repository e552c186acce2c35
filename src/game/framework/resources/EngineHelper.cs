using System.Collections;
using System.Net;
using System.Net.Mail;
using System.Net.NetworkInformation;

namespace Dragonship.Framework;

/// <summary>Short ways to things that most screens do with pictures, and a few that services need.</summary>
public static class EngineHelper
{
    /// <summary>Shows a picture on an image, in its own size if asked. A missing one leaves the image as it was.</summary>
    public static void UpdateSprite(string resPath, Image? image, bool isSetNativeSize = true, Action<Sprite?>? callback = null)
    {
        var sprite = Assets.LoadSprite(resPath, image);
        if (!image.IsAlive()) return;
        if (sprite != null)
        {
            image.Sprite = sprite;
            if (isSetNativeSize) image.SetNativeSize();
        }
        callback?.Invoke(sprite);
    }

    public static void UpdateSprite(string resPath, SpriteRenderer? renderer) => ResourceManager.UpdateSprite(resPath, renderer);

    /// <summary>Fades everything that an object and all below it show, and calls back once at the end.</summary>
    public static void SetObjectFadeOut(SceneObject target, float time, Action? callBack = null)
    {
        var sequence = new Sequence().Interval(time).EndWith(target);
        foreach (var graphic in target.GetComponentsInChildren<ITinted>()) sequence.Insert(0, graphic.TweenAlpha(0, time));
        if (callBack != null) sequence.OnEnd(callBack);
    }

    public static IEnumerator WaitUntilTweenCompeletd(Tween tween)
    {
        yield return tween;
    }

    /// <summary>The hardware address of the first network interface that has one.</summary>
    public static string GetMacAddress() =>
        NetworkInterface.GetAllNetworkInterfaces().Select(network => network.GetPhysicalAddress().ToString()).FirstOrDefault(address => address != "") ?? "";

    /// <summary>Sends a mail from a thread of its own; only the log learns whether it went out.</summary>
    public static void SendEmail(string smtpAddress, int port, string subject, string toEmail, string fromEmail, string password, string content) => Task.Run(() =>
    {
        try
        {
            using var client = new SmtpClient(smtpAddress, port) { EnableSsl = true, Credentials = new NetworkCredential(fromEmail, password) };
            client.Send(fromEmail, toEmail, subject, content);
        }
        catch (Exception e) when (e is SmtpException or InvalidOperationException or FormatException)
        {
            World.Post(() => Log.Error("The mail was not sent", e));
        }
    });
}
