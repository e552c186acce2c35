namespace Dragonship.Data;

/// <summary>Where to get more of one kind of thing.</summary>
public sealed class Static_GetFunction_t
{
    /// <summary>A GetPropType.</summary>
    public int Id;

    /// <summary>GetFunctionTypes, and what each needs to know.</summary>
    public new string GetType;
    public string GetTypeID;
}
