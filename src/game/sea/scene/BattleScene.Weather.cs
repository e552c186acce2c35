/*
 * Moves the sky through clear time, a random draw, twenty seconds of weather and clear time again
 * while the ship sails. UpdateWeather drives this with the scene's scaled time and calls
 * StartWeather and EndWeather. StartWeather makes its effects through CreateWeatherUnit, which
 * keeps them by kind in the three data fields, where EndWeather finds them. mIsWeather decides
 * whether mWeatherTimer counts up as age or down as a wait.
 */
using System.Numerics;

namespace Dragonship.Sea;

// Rain, thunder and wind come and go while the ship sails.
public partial class BattleScene
{
    const int Rain = 1, Thunder = 2, Wind = 3, Usual = 1, Heavy = 2;
    const float WeatherLength = 20;

    /// <summary>What is shown of rain, thunder and wind.</summary>
    BattleEffectWeatherData? mBattleEffectWeatherData1, mBattleEffectWeatherData2, mBattleEffectWeatherData3;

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
        // Whole-number division makes quarters of the draw: 60 / 25 + 1 = 3 is wind, but 80 / 25 +
        // 1 = 4 is no kind. Then nothing starts, the timer stays at 0 and the next frame draws
        // again.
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
                CreateWeatherUnit(default, Rain, 0, 1, 0, Usual);
                break;
            case Thunder:
                // Thunder brings its own heavy rain, so two of the data fields are filled and both
                // must be ended.
                CreateWeatherUnit(default, Rain, 0, 1, 0, Heavy);
                CreateWeatherUnit(new(0, 7, 0), Thunder, 0, 1, 0, Usual);
                break;
            case Wind:
                CreateWeatherUnit(new(0, (Stage?.DownPos ?? 0) - 0.75f, 0), Wind, 0, 1, 0, Usual);
                break;
        }
    }

    public void EndWeather()
    {
        // UpdateWeather comes here every frame out of sail; without this check each of them would
        // set the clear time back to its full length.
        if (!mIsWeather) return;
        if (mBattleEffectWeatherData1 is { IsActive: true } rain) rain.End();
        if (mBattleEffectWeatherData2 is { IsActive: true } thunder) thunder.End();
        if (mBattleEffectWeatherData3 is { IsActive: true } wind) BattleManager.Clear(wind);
        mBattleEffectWeatherData1 = mBattleEffectWeatherData2 = mBattleEffectWeatherData3 = null;
        mIsWeather = false;
        mWeatherTimer = ClearSkyTime;
    }

    void CreateWeatherUnit(Vector3 startPos, int type, float angele, float scale, int id, int wType)
    {
        if (CreateEffect("Weather" + type, angele, scale, WeatherKind) is not { } view) return;
        var data = (BattleEffectWeatherData)view.mBaseObjectData;
        data.BattleObjectHierarchyType = BattleObjectHierarchyType.TOP_LAYER;
        data.StartPos = startPos;
        data.StartAnim();
        data.mWeatherType = type;
        if (type == Rain) mBattleEffectWeatherData1 = data;
        else if (type == Thunder) mBattleEffectWeatherData2 = data;
        else mBattleEffectWeatherData3 = data;
        if (type == Rain && wType == Heavy) data.FastRain();
        AddBattleUnit(view);
    }
}
