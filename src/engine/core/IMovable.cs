namespace Dragonship.Engine;

/// <summary>Content that refers to objects or components inside a value of its own, such as a button's calls.</summary>
public interface IMovable
{
    /// <summary>A copy in which every object and component is replaced by what <paramref name="twin"/> answers for it.</summary>
    object MoveTo(Func<object, object> twin);
}
