namespace Dragonship.Data;

/// <summary>Where to get more of one kind of thing.</summary>
public sealed class Static_GetFunction_t
{
    /// <summary>A GetPropType.</summary>
    [Between(1, 10)] public int Id;

    /// <summary>GetFunctionTypes, and what each needs to know.</summary>
    [List<int>] public new string GetType;
    [List<int>, SameLength(nameof(GetType))] public string GetTypeID;
}
