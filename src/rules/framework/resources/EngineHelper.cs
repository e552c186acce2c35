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
        var sprite = ResourceManager.FindSprite(resPath);
        if (!image.IsAlive()) return;
        if (sprite != null)
        {
            image.Sprite = sprite;
            if (isSetNativeSize) image.SetNativeSize();
        }
        callback?.Invoke(sprite);
    }

    public static void UpdateSprite(string resPath, SpriteRenderer? spriteRenderer) => ResourceManager.UpdateSprite(resPath, spriteRenderer);

    /// <summary>Fades the object's image, and the images and texts below it. The callback hears the end of every single fade.</summary>
    public static void SetObjectFadeOut(SceneObject gameObj, float time, Action? callBack = null)
    {
        Fade(gameObj.GetComponent<Image>());
        foreach (var child in gameObj.Children)
        {
            Fade(child.GetComponent<Image>());
            Fade(child.GetComponent<Text>());
            if (child.Children.Count > 0) SetObjectFadeOut(child, time, callBack);
        }

        void Fade(Graphic? graphic) => graphic?.TweenAlpha(0, time).OnEnd(() => callBack?.Invoke());
    }

    public static T? GetAssetConfig<T>(string path) where T : class => ResourceManager.LoadResource<T>(path);

    /// <summary>Hands a pointer's event on to what lies under the object that it hit.</summary>
    public static void PassEvent(PointerEvent data, PointerEventKind kind) =>
        Pointers.Send(Pointers.RaycastAll(data.Place).Find(hit => hit != data.Hit), kind, data);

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
        catch (Exception e) when (e is SmtpException or InvalidOperationException or FormatException or ArgumentException)
        {
            World.Post(() => Log.Error("The mail was not sent", e));
        }
    });
}
