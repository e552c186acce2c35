namespace Dragonship.Data;

/// <summary>Where to get more of something.</summary>
public sealed class StaticGetFunction() : StaticMap<int, Static_GetFunction_t>("GetFunction", row => row.Id)
{
    public Static_GetFunction_t? GetFunctionData(int functionID) => Find(functionID);
}
