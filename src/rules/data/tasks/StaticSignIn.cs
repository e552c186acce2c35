namespace Dragonship.Data;

/// <summary>Presents for coming back each day.</summary>
public sealed class StaticSignIn() : StaticMap<int, Static_SignIn_t>("SignIn", row => row.DayIndex)
{
    /// <summary>The present of a day. After the last row its last seven days repeat.</summary>
    public Static_SignIn_t? GetSignInData(int dayIndex)
    {
        var last = GetCount();
        if (dayIndex > last) dayIndex = dayIndex % 7 == 0 ? last : last + dayIndex % 7 - 7;
        return Find(dayIndex);
    }
}
