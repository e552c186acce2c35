namespace Dragonship.Battle;

/// <summary>
/// All attributes of one unit. A code below 10000 names an attribute as a whole; a longer one names one of its parts. What does not
/// exist reads as 0 and cannot be changed.
/// </summary>
public sealed class AttributeComponent
{
    const int FirstPartCode = 10000, Base = 1, Add = 2, Pct = 3, FinalAdd = 4, FinalPct = 5;

    static readonly AttributeType[] wholes = [.. Enum.GetValues<AttributeType>().Where(type => (int)type < FirstPartCode)];
    static readonly Dictionary<int, int> places = wholes.Index().ToDictionary(one => (int)one.Item, one => one.Index);

    // A unit uses a dozen of all the attributes, so each gets its room when it is first written. Until then it reads room 0, which stays zero.
    readonly byte[] rooms = new byte[places.Count];
    AttributeData[] mAttributeList = new AttributeData[16];
    int lastRoom;

    /// <summary>All back to 0.</summary>
    public void Init()
    {
        Array.Clear(rooms);
        lastRoom = 0;
    }

    public float GetAbilityByType(AttributeType type)
    {
        var code = (int)type;
        if (code < FirstPartCode) return places.TryGetValue(code, out var whole) ? mAttributeList[rooms[whole]].Get() : 0;
        var (place, part) = Find(type);
        return place < 0 ? 0 : part switch
        {
            Base => mAttributeList[rooms[place]].GetBaseValue(),
            Add => mAttributeList[rooms[place]].GetFixedValue(),
            Pct => mAttributeList[rooms[place]].GetPercentValue(),
            FinalAdd => mAttributeList[rooms[place]].GetFinalFixedValue(),
            FinalPct => mAttributeList[rooms[place]].GetFinalPercentValue(),
            _ => 0,
        };
    }

    /// <summary>Sets a part, or the Base part of an attribute.</summary>
    public void SetAbilityByType(AttributeType type, float num)
    {
        var (place, part) = Find(type);
        if (place < 0) return;
        switch (part)
        {
            case Base: Written(place).SetBaseValue(num); break;
            case Add: Written(place).SetFixedValue(num); break;
            case Pct: Written(place).SetPercentValue(num); break;
            case FinalAdd: Written(place).SetFinalFixedValue(num); break;
            case FinalPct: Written(place).SetFinalPercentValue(num); break;
        }
    }

    /// <summary>Adds to a part, or to the Base part of an attribute.</summary>
    public void ChangeAbilityByType(AttributeType type, float num)
    {
        var (place, part) = Find(type);
        if (place < 0) return;
        switch (part)
        {
            case Base: Written(place).ChangeBaseValue(num); break;
            case Add: Written(place).ChangeFixedValue(num); break;
            case Pct: Written(place).ChangePercentValue(num); break;
            case FinalAdd: Written(place).ChangeFinalFixedValue(num); break;
            case FinalPct: Written(place).ChangeFinalPercentValue(num); break;
        }
    }

    // One part by its name. These take the code of a whole attribute; that of a part finds nothing.
    public void SetBaseAbilityByType(AttributeType type, float value) => SetAbilityByType(PartOf(type, Base), value);
    public void SetFixedAbilityByType(AttributeType type, float value) => SetAbilityByType(PartOf(type, Add), value);
    public void SetPercentAbilityByType(AttributeType type, float value) => SetAbilityByType(PartOf(type, Pct), value);
    public void ChangeBaseAbilityByType(AttributeType type, float value) => ChangeAbilityByType(PartOf(type, Base), value);
    public void ChangeFixedAbilityByType(AttributeType type, float value) => ChangeAbilityByType(PartOf(type, Add), value);
    public void ChangePercentAbilityByType(AttributeType type, float value) => ChangeAbilityByType(PartOf(type, Pct), value);

    ref AttributeData Written(int place)
    {
        if (rooms[place] == 0)
        {
            rooms[place] = checked((byte)++lastRoom);
            if (lastRoom == mAttributeList.Length) Array.Resize(ref mAttributeList, 2 * lastRoom);
            mAttributeList[lastRoom].Init(wholes[place]);
        }
        return ref mAttributeList[rooms[place]];
    }

    static AttributeType PartOf(AttributeType type, int part) => places.ContainsKey((int)type) ? (AttributeType)((int)type * 100 + part) : AttributeType.Max;

    static (int Place, int Part) Find(AttributeType type)
    {
        var code = (int)type;
        var (whole, part) = code < FirstPartCode ? (code, Base) : (code / 100, code % 10);
        return places.TryGetValue(whole, out var place) ? (place, part) : (-1, part);
    }
}
