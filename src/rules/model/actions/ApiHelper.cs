using System.Numerics;

namespace Dragonship.Model;

/// <summary>
/// Everything that the player can do. An operation checks, pays, changes the player, tells the others and answers: 0 done, 10 refused
/// after a tip said why, 15 a gun draw without enough technology points. A refusal changes nothing.
/// </summary>
public static partial class ApiHelper
{
    public const int Done = 0;
    public const int Refused = 10;
    const int TooFewTechnologyPoints = 15;

    static void Tip(string text) => DialogManager.Instance.AddTipDialog(text);

    internal static void Refuse(string tip, Action<int>? callback)
    {
        Tip(tip);
        callback?.Invoke(Refused);
    }

    internal static void Refuse(string tip, Action<int, List<GoodsInfo>>? callback)
    {
        Tip(tip);
        callback?.Invoke(Refused, []);
    }

    // Some answer before the tip shows, so that a screen can make way for it.
    static void RefuseThenTip(string tip, Action<int, List<GoodsInfo>>? callback)
    {
        callback?.Invoke(Refused, []);
        Tip(tip);
    }

    static void Emit(string route, object? msg = null) => MessageManager.Instance.EmitMessage(route, msg);

    static long GetCount(string propsID) => UserModel.Instance.mProps.GetValueOrDefault(propsID);

    // ---- can it be paid?

    /// <summary>Whether an item can change by so many. With isShowTip a shortage tells where to get more.</summary>
    public static bool PropsIsEnough(string propsID, long count, bool isShowTip)
    {
        // What is no item can be given away for nothing, but never pay.
        var row = StaticDataInterface.Props.GetProps(propsID);
        if (UserModel.Instance.mProps.GetValueOrDefault(propsID) + count >= 0 && (count >= 0 || row != null)) return true;
        if (!isShowTip || row == null) return false;
        if (RunningManager.Instance.UserGroup != 1 && StaticDataInterface.GetFunction.GetFunctionData(row.GetFunctionID) != null)
            GameFunction.OpenGetFunctionDialog((GetPropType)row.GetFunctionID);
        else Tip(row.Name + "不足");
        return false;
    }

    /// <summary>Whether a price, two list cells side by side, can be paid.</summary>
    public static bool PropsCostIsEnough(string propsIDs, string counts, bool isShowTip) => PropsCostIsEnough(CellLists.Texts(propsIDs), CellLists.Counts(counts), isShowTip);

    public static bool PropsCostIsEnough(IReadOnlyList<string>? propIDs, IReadOnlyList<long>? propCounts, bool isShowTip)
    {
        if (propIDs == null || propCounts == null || propIDs.Count != propCounts.Count) return false;
        for (var i = 0; i < propIDs.Count; i++)
        {
            // An item may stand in the price twice.
            var sum = propCounts[i];
            for (var j = 0; j < i; j++)
                if (propIDs[j] == propIDs[i]) sum += propCounts[j];
            if (!PropsIsEnough(propIDs[i], -sum, isShowTip)) return false;
        }
        return true;
    }

    /// <summary>Pays a price, all of it or nothing.</summary>
    public static bool CostProps(string propsID, string count, PropChannelType channel)
    {
        var (ids, counts) = (CellLists.Texts(propsID), CellLists.Counts(count));
        if (!PropsCostIsEnough(ids, counts, true)) return false;
        for (var i = 0; i < ids.Count; i++) UpdateProps(ids[i], -counts[i], ShowRewardEffectType.Fly, channel);
        return true;
    }

    /// <summary>Pays so many of one item; false when there are not enough, of which the player is told.</summary>
    internal static bool Pay(string propsID, long count, PropChannelType channel)
    {
        if (!PropsIsEnough(propsID, -count, true)) return false;
        UpdateProps(propsID, -count, channel);
        return true;
    }

    // ---- items

    /// <summary>Gives or takes an item; empty when there are not enough to take.</summary>
    public static List<GoodsInfo> UpdateProps(string propsID, long count, ShowRewardEffectType effectType, PropChannelType channel) =>
        PropsIsEnough(propsID, count, true) ? UpdateGoods(GoodsType.Props, propsID, count, effectType, Vector3.Zero, channel) : [];

    public static List<GoodsInfo> UpdateProps(string propsID, long count, PropChannelType channel) => UpdateProps(propsID, count, ShowRewardEffectType.Fly, channel);

    public static List<GoodsInfo> UpdateProps(string propsIDs, string propsCounts, ShowRewardEffectType effectType)
    {
        var (ids, counts) = (CellLists.Texts(propsIDs), CellLists.Counts(propsCounts));
        var granted = new List<GoodsInfo>();
        if (ids.Count != counts.Count) return granted;
        for (var i = 0; i < ids.Count; i++) granted.AddRange(UpdateProps(ids[i], counts[i], effectType, PropChannelType.None));
        return granted;
    }

    // ---- goods of any kind

    public static List<GoodsInfo> UpdateGoods(GoodsType goodsType, string goodsID, long count, PropChannelType channel) =>
        UpdateGoods(goodsType, goodsID, count, ShowRewardEffectType.Fly, Vector3.Zero, channel);

    public static List<GoodsInfo> UpdateGoods(GoodsInfo? goodsInfo, PropChannelType channel) => UpdateGoods(goodsInfo, ShowRewardEffectType.Fly, Vector3.Zero, channel);

    public static List<GoodsInfo> UpdateGoods(GoodsInfo? goodsInfo, ShowRewardEffectType effectType, Vector3 vec, PropChannelType channel) =>
        goodsInfo == null ? [] : UpdateGoods(goodsInfo.type, goodsInfo.ID, goodsInfo.count, effectType, vec, channel);

    public static List<GoodsInfo> UpdateGoods(string goodsTypes, string goodsIDs, string counts, PropChannelType channel) => UpdateGoods(goodsTypes, goodsIDs, counts, 1, channel);

    /// <summary>Grants three list cells side by side, each so many times.</summary>
    public static List<GoodsInfo> UpdateGoods(
        string goodsTypes, string goodsIDs, string counts, int multiply, PropChannelType channel, ShowRewardEffectType effectType = ShowRewardEffectType.Fly)
    {
        var (types, ids, numbers) = (CellLists.Numbers(goodsTypes), CellLists.Texts(goodsIDs), CellLists.Counts(counts));
        var granted = new List<GoodsInfo>();
        if (types.Count != ids.Count || ids.Count != numbers.Count) return granted;
        for (var i = 0; i < types.Count; i++) granted.AddRange(Multiply((GoodsType)types[i], ids[i], numbers[i], multiply, effectType, channel));
        return granted;
    }

    static List<GoodsInfo> Multiply(GoodsType type, string id, long count, int multiply, ShowRewardEffectType effectType, PropChannelType channel)
    {
        if (type != GoodsType.Props || StaticDataInterface.Props.GetProps(id) is not { IsBox: true }) return UpdateGoods(type, id, multiply * count, effectType, default, channel);
        var granted = new List<GoodsInfo>();
        for (var i = 0; i < multiply; i++) granted.AddRange(UpdateGoods(type, id, count, effectType, default, channel));
        return granted;
    }

    /// <summary>Grants goods and answers what the player really got. A position in the world shows where they came from.</summary>
    public static List<GoodsInfo> UpdateGoods(GoodsType goodsType, string goodsID, long count, ShowRewardEffectType effectType, Vector3 vec, PropChannelType channel)
    {
        var granted = new List<GoodsInfo>();
        switch (goodsType)
        {
            case GoodsType.Props: GrantProps(granted, goodsID, count, effectType, vec, channel); break;
            case GoodsType.Hero: Add(granted, AddMyHero(goodsID)); break;
            case GoodsType.Treasure: Add(granted, AddTreasure(goodsID)); break;
            case GoodsType.Salvage: Log.Error("配置数据错误,道具表不能配置打捞物"); break;
            case GoodsType.Collection: AddCollections(goodsID, (int)count, (_, uid) => granted.Add(GetCollectionGoods(uid))); break;
        }
        return granted;
    }

    static void Add(List<GoodsInfo> granted, GoodsInfo? goods)
    {
        if (goods != null) granted.Add(goods);
    }
}
