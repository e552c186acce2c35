namespace Dragonship.Data;

/// <summary>What the gold miner's hook can catch.</summary>
public sealed class StaticHuangJinKuangGongSundries() : StaticMap<string, Static_HuangJinKuangGongSundries_t>("HuangJinKuangGongSundries", row =>
    row.ID)
{
    public Static_HuangJinKuangGongSundries_t? GetDataByID(string? id) => Find(id);
}
