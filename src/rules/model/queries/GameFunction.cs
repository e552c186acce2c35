using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Dragonship.Model;

/// <summary>
/// The questions of the rules: what things are worth, what is unlocked, what the player can do next. Only the few operations that say
/// so change anything.
/// </summary>
public static partial class GameFunction
{
    // Closing the reward pop-up goes on with what the player was doing, so this must not get lost when another one takes its place.
    static Action? afterReward;
    static int rewardCount;

    static GameFunction() => World.OnReset(() => afterReward = null);

    /// <summary>"9999", "1.5m", "1b": whole numbers up to 9999, then ten thousands and hundred millions with one decimal.</summary>
    public static string GetScienceNumber(long number) => GetShortNumber(number, "m", "b");

    /// <summary>The same with "万" and "亿".</summary>
    public static string GetScienceNumberNormalFont(long number) => GetShortNumber(number, "万", "亿");

    static string GetShortNumber(long number, string small, string large) => number switch
    {
        < 10_000 => number.ToString(CultureInfo.InvariantCulture),
        < 100_000_000 => Tenths(number / 1_000) + small,
        _ => Tenths(number / 10_000_000) + large,
    };

    static string Tenths(long count) => (count / 10m).ToString(CultureInfo.InvariantCulture);

    /// <summary>A share in whole percent, what is behind the point cut off. The noise in a float's last digits takes none away.</summary>
    public static int GetPercent(float share) => (int)Math.Round(share * 100.0, 3);

    /// <summary>Shows a rewarded video. What it pays is granted by the callback, which runs only if the player saw it to the end. Otherwise nobody answers.</summary>
    public static void ShowRewardAd(string adPosition, Action? callBack)
    {
        DataAnalyticsManager.OnRewardVideoButtonClick(adPosition);
        Outside.ShowRewardAd?.Invoke(adPosition, closeType =>
        {
            if (closeType != AdCloseType.FINISHED) return;
            callBack?.Invoke();
            ExecTaskEvent(TaskType.PlayAdsOnce, 1, "-1");
            ApiHelper.AddAdsAssistanceTimes();
            UserModel.Instance.AddAdsTotalTimes();
        });
    }

    /// <summary>Opens a web page. Anything but a plain web address is ignored, since the text may come from a server.</summary>
    public static void OpenUrl(string? url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp))
            Outside.OpenUrl?.Invoke(address);
    }

    /// <summary>A wave script or the like by its name; empty when there is none or it cannot be read.</summary>
    public static JsonObject GetJsonObject(string name)
    {
        if (name != Path.GetFileName(name)) return [];
        var text = ResourceManager.LoadResourceEditText($"StreamingAssets/{name}.json");
        try
        {
            return text.Length == 0 ? [] : JsonNode.Parse(text) as JsonObject ?? [];
        }
        catch (JsonException e)
        {
            Log.Error($"StreamingAssets/{name}.json", e);
            return [];
        }
    }

    public static float getDistanceByPoint(Vector3 pos1, Vector3 pos2) => new Vector2(pos2.X - pos1.X, pos2.Y - pos1.Y).Length();

    /// <summary>The direction from the second point to the first in degrees: 0 is right, 90 up, -90 down. Equal points give 90.</summary>
    public static float GetAngleByPoint(Vector3 pos1, Vector3 pos2)
    {
        var way = new Vector2(pos1.X - pos2.X, pos1.Y - pos2.Y);
        return way == Vector2.Zero ? 90 : MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
    }

    /// <summary>The final value of an attribute from its five parts.</summary>
    public static float GetAttributeMaxValue(AttributeType aType, IReadOnlyDictionary<AttributeType, float> attributes)
    {
        var code = (int)aType * 100;
        return ((Part(1) + Part(2)) * (1 + Part(3)) + Part(4)) * (1 + Part(5));

        float Part(int number) => attributes.GetValueOrDefault((AttributeType)(code + number));
    }

    /// <summary>Shows what the player got. The callback runs when the player closes it, at once when there is nothing to show.</summary>
    public static void OpenRewardDialog(List<GoodsInfo>? goodsList, Action? callBack = null, bool isUnasked = false)
    {
        if (goodsList == null || goodsList.Count == 0)
        {
            callBack?.Invoke();
            return;
        }
        if (DialogManager.Instance.IsDialogExist(Constant.ShowRewardPropsDialog)) DialogManager.Instance.DestroyDialog(Constant.ShowRewardPropsDialog);
        else afterReward = null;
        afterReward += callBack;
        var number = ++rewardCount;
        DialogManager.Instance.CreateDialog(Constant.ShowRewardPropsDialog, new() { ["goodlist"] = goodsList, ["callBack"] = (Action)GoOn }, isCreated =>
        {
            if (!isCreated && number == rewardCount) GoOn();
        }, isUnasked);

        static void GoOn()
        {
            var next = afterReward;
            afterReward = null;
            next?.Invoke();
        }
    }

    public static void OpenGoodsMsgDialog(GoodsInfo goodsInfo)
    {
        if (goodsInfo.type != GoodsType.Hero) DialogManager.Instance.ReplaceDialog(Constant.PropMsgDialog, new() { ["goodsInfo"] = goodsInfo });
        else DialogManager.Instance.ReplaceDialog(Constant.HeroMsgDialog, new() { ["heroBaseInfo"] = goodsInfo.parameters?["heroInfo"] ?? ShowHero(goodsInfo.ID) });
    }

    /// <summary>Shows the player where to get what he is short of.</summary>
    public static void OpenGetFunctionDialog(GetPropType lacking) => DialogManager.Instance.ReplaceDialog(Constant.GetFunctionDialog, new() { ["getPropType"] = lacking });
}
