using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Dragonship.Framework;

/// <summary>Reads numbers and lists from table cells, writes durations, and counts calendar days. Days change at UTC+8.</summary>
public static class Utils
{
    const int GameOffsetHour = 8;
    const int DaySeconds = 86400;

    // Without letters and digits that are easily taken for one another.
    const string ClearLetters = "ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678";

    // ---- numbers

    /// <summary>Whether the text is made of an optional sign, digits and at most one point. The empty text is.</summary>
    public static bool IsNumeric(string value)
    {
        var hasPoint = false;
        for (var i = 0; i < value.Length; i++)
        {
            if (char.IsAsciiDigit(value[i]) || i == 0 && value[i] is '+' or '-') continue;
            if (value[i] != '.' || hasPoint) return false;
            hasPoint = true;
        }
        return true;
    }

    /// <summary>The number cut to a whole one; 0 for anything that is not plainly a number.</summary>
    public static int IntParseByString(string? str) => (int)FloatParseByString(str);

    public static float FloatParseByString(string? str) =>
        !string.IsNullOrEmpty(str) && IsNumeric(str) && float.TryParse(str, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public static long LongParseByString(string? str)
    {
        if (string.IsNullOrEmpty(str) || !IsNumeric(str)) return 0;
        var point = str.IndexOf('.');
        return long.TryParse(point < 0 ? str : str[..point], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value) ? value : 0;
    }

    // ---- lists in one text

    /// <summary>The parts between the separators, empty ones included; none for an empty text.</summary>
    public static List<string> ParseStrings(string? szString, char split = ';') => string.IsNullOrEmpty(szString) ? [] : [.. szString.Split(split)];
    public static List<int> ParseIntStrings(string? szString, char split = ';') => ParseStrings(szString, split).ConvertAll(IntParseByString);
    public static List<float> ParseFloatStrings(string? szString, char split = ';') => ParseStrings(szString, split).ConvertAll(FloatParseByString);
    public static List<long> ParseLongStrings(string? szString, char split = ';') => ParseStrings(szString, split).ConvertAll(LongParseByString);

    public static string? GetRandomCharByString(string? szString, char split = ';') => RandomHelper.RandomItem(ParseStrings(szString, split));
    public static int GetRandomIntByString(string? szString, char split = ';') => RandomHelper.RandomItem(ParseIntStrings(szString, split));
    public static float GetRandomFloatByString(string? szString, char split = ';') => RandomHelper.RandomItem(ParseFloatStrings(szString, split));
    public static long GetRandomLongByString(string? szString, char split = ';') => RandomHelper.RandomItem(ParseLongStrings(szString, split));

    // ---- durations in seconds

    /// <summary>"01:02:05"; the hours go on beyond 24.</summary>
    public static string GetTimeHMS(long t) => $"{t / 3600:d2}:{t % 3600 / 60:d2}:{t % 60:d2}";

    /// <summary>"02:05", without the hours.</summary>
    public static string GetTimeMS(long t) => $"{t % 3600 / 60:d2}:{t % 60:d2}";

    /// <summary>"01时"</summary>
    public static string GetTimeHM(long t) => $"{t / 3600:d2}时";

    /// <summary>Up to a day "01:02:05", above "1天01时".</summary>
    public static string GetTimeDHMS(long t) => t <= DaySeconds ? GetTimeHMS(t) : $"{t / DaySeconds}天{GetTimeHM(t % DaySeconds)}";

    // ---- moments in milliseconds since 1970 UTC

    /// <summary>The device's clock, which the player can change; rules ask <see cref="WorldTimeManager"/>.</summary>
    public static long TimestampNow() => Clock.Milliseconds;

    public static string DateTimeFormat(string strFormat) => Clock.UtcNow.ToLocalTime().ToString(strFormat, CultureInfo.InvariantCulture);
    public static DateTime DateTimeNow(int offsetHour) => DateTime.SpecifyKind(Clock.UtcNow, DateTimeKind.Unspecified).AddHours(offsetHour);
    public static long DateTimeToTimestamp(DateTime time, int offsetHour) => (time.AddHours(-offsetHour).Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;
    public static DateTime TimestampToDateTime(long timestamp, int offsetHour) => new DateTime(1970, 1, 1).AddMilliseconds(timestamp).AddHours(offsetHour);
    public static DateTime TimestampToUtcDateTime(long timestamp) => TimestampToDateTime(timestamp, 0);

    /// <summary>In the zone of the player's computer, unlike the days of the game below.</summary>
    public static DateTime TimestampToLocalDateTime(long timestamp) => TimestampToDateTime(timestamp, TimeZoneInfo.Local.BaseUtcOffset.Hours);

    /// <summary>How many midnights lie between the second moment and the first.</summary>
    public static long GetDaysInterval(long time1, long time2, int offsetHour) =>
        (TimestampToDateTime(time1, offsetHour).Date - TimestampToDateTime(time2, offsetHour).Date).Days;

    /// <summary>In the game's own zone, UTC+8, wherever the player is.</summary>
    public static long GetLocalDaysInterval(long time1, long time2) => GetDaysInterval(time1, time2, GameOffsetHour);
    public static long GetUtcDaysInterval(long time1, long time2) => GetDaysInterval(time1, time2, 0);

    // ---- text and codes

    public static bool HasChinese(string str) => str.Any(c => c is >= '\u4e00' and <= '\u9fa5');

    public static string RandomString(int len) =>
        string.Create(len, 0, static (letters, _) =>
        {
            foreach (ref var letter in letters) letter = ClearLetters[Dice.Source.Next(ClearLetters.Length)];
        });

    public static string MD5(string? input) => string.IsNullOrEmpty(input) ? "" : Convert.ToHexString(System.Security.Cryptography.MD5.HashData(Encoding.ASCII.GetBytes(input)));

    /// <summary>1 when the first version is newer, -1 when it is older; "1.2" is older than "1.2.0".</summary>
    public static int CompareVersion(string v1, string v2)
    {
        var (a, b) = (ParseIntStrings(v1, '.'), ParseIntStrings(v2, '.'));
        for (var i = 0; i < Math.Min(a.Count, b.Count); i++)
            if (a[i] != b[i]) return a[i] > b[i] ? 1 : -1;
        return Math.Sign(a.Count - b.Count);
    }

    public static byte[] String2Byte(string strValue) => Convert.FromBase64String(strValue);
    public static string Byte2String(byte[] btyValue) => Convert.ToBase64String(btyValue);

    /// <summary>An object in the form of the save, packed into one line of letters.</summary>
    public static string ObjData2String<T>(T value) => Byte2String(Encoding.UTF8.GetBytes(SaveJson.Write(value)));
    public static T? String2ObjData<T>(string strValue) => SaveJson.Read<T>(Encoding.UTF8.GetString(String2Byte(strValue)));

    // ---- collections

    public static int[][]? Copy(int[][]? arr) => arr?.Select(inner => inner.ToArray()).ToArray();
    public static List<T>? ListCopy<T>(List<T>? source) => source == null ? null : [.. source];
    public static List<List<T>>? ListCopy2<T>(List<List<T>>? source) => source?.ConvertAll(inner => ListCopy(inner)!);
    public static List<T> RandomSortList<T>(IReadOnlyList<T> listT) => RandomHelper.RandomSortList(listT);

    /// <summary>A field or property by name, if it has exactly the asked type.</summary>
    public static T GetProperty<T>(object obj, string propertyType, T defaultValue)
    {
        if (obj.GetType().GetField(propertyType) is { } field) return field.FieldType == typeof(T) ? (T)field.GetValue(obj)! : defaultValue;
        return obj.GetType().GetProperty(propertyType) is { } property && property.PropertyType == typeof(T) ? (T)property.GetValue(obj)! : defaultValue;
    }

    public static bool SetProperty<T>(object obj, string propertyType, T newValue)
    {
        if (obj.GetType().GetField(propertyType) is { } field)
        {
            if (field.FieldType != typeof(T)) return false;
            field.SetValue(obj, newValue);
            return true;
        }
        if (obj.GetType().GetProperty(propertyType) is not { } property || property.PropertyType != typeof(T)) return false;
        property.SetValue(obj, newValue);
        return true;
    }
}
