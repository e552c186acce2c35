/*
 * Keys the fields by ID, to find one by number or hand out the whole map for a caller to choose
 * from.
 */
namespace Dragonship.Data;

/// <summary>The gold miner's fields.</summary>
public sealed class StaticHuangJinKuangGong() : StaticMap<int, Static_HuangJinKuangGong_t>("HuangJinKuangGong", row => row.ID)
{
    public Static_HuangJinKuangGong_t? GetDataByID(int id) => Find(id);
    public IReadOnlyDictionary<int, Static_HuangJinKuangGong_t> GetAllSalvageDatas() => mDatas;
}
