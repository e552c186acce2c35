using System.Numerics;

namespace Dragonship.Sea;

// Rain, thunder and wind come and go while the ship sails.
public partial class BattleScene
{
    const int Rain = 1, Thunder = 2, Wind = 3;
    const float WeatherLength = 20;

    readonly List<BattleEffectWeatherData> weather = [];
    bool mIsWeather;

    /// <summary>The age of the weather, or how long the sky stays clear.</summary>
    float mWeatherTimer;

    static float ClearSkyTime => StaticDataInterface.Configs.GetFloatDataById("WeatherCD");

    void UpdateWeather(float time)
    {
        if (!mBattleManager.mIsSail)
        {
            EndWeather();
            return;
        }
        if (mIsWeather)
        {
            mWeatherTimer += time;
            if (mWeatherTimer >= WeatherLength) EndWeather();
            return;
        }
        mWeatherTimer = Math.Max(mWeatherTimer - time, 0);
        if (mWeatherTimer > 0 || !GameFunction.IsUnlockFunctionWeather(false)) return;
        var kind = RandomHelper.RandomRange(0, 100) / 25 + 1;
        if (kind <= Wind) StartWeather(kind);
    }

    public void StartWeather(int type)
    {
        mIsWeather = true;
        mWeatherTimer = 0;
        switch (type)
        {
            case Rain:
                CreateWeatherUnit(default, Rain);
                break;
            case Thunder:
                CreateWeatherUnit(default, Rain)?.FastRain();
                CreateWeatherUnit(new(0, 7, 0), Thunder);
                break;
            case Wind:
                CreateWeatherUnit(new(0, (Stage?.DownPos ?? 0) - 0.75f, 0), Wind);
                break;
        }
    }

    public void EndWeather()
    {
        if (!mIsWeather) return;
        foreach (var one in weather)
        {
            if (!one.IsActive) continue;
            if (one.mWeatherType == Wind) BattleManager.Clear(one);
            else one.End();
        }
        weather.Clear();
        mIsWeather = false;
        mWeatherTimer = ClearSkyTime;
    }

    BattleEffectWeatherData? CreateWeatherUnit(Vector3 startPos, int type)
    {
        if (CreateEffect("Weather" + type, 0, 1, WeatherKind) is not { } view) return null;
        var data = (BattleEffectWeatherData)view.mBaseObjectData;
        data.BattleObjectHierarchyType = BattleObjectHierarchyType.TOP_LAYER;
        data.StartPos = startPos;
        data.StartAnim();
        data.mWeatherType = type;
        weather.Add(data);
        AddBattleUnit(view);
        return data;
    }
}
