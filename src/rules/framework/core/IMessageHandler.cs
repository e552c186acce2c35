namespace Dragonship.Framework;

/// <summary>Hears the routes for which it was registered with <see cref="MessageManager"/>.</summary>
public interface IMessageHandler
{
    void MessageCallbackHandler(string route, object? msg);
}
