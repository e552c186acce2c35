namespace Dragonship.Engine;

/// <summary>A component that knows more about what its fields may hold than their types tell, such as the clips of a figure.</summary>
public interface ICheckedContent
{
    /// <summary>Reports what is wrong; called on the template after all its fields were set.</summary>
    void CheckContent(Action<string> report);
}
