using System.Globalization;

namespace VornSDK_Core;

/// <summary>Reads identity numbers: region, day of birth, a serial number that tells the sex, and a check digit. Old ones have two digits for the year and no check digit.</summary>
public static class IDCardUtil
{
    const string Regions = "11x22x35x44x53x12x23x36x45x54x13x31x37x46x61x14x32x41x50x62x15x33x42x51x63x21x34x43x52x64x65x71x81x82x91";
    const string CheckDigits = "10X98765432";

    public sealed record BirthdayAgeSex(string Birthday, int Age, string Sex);

    public static bool IDcards_isright(string? number) => number?.Length switch
    {
        18 => IsRight(number.ToUpperInvariant()),
        15 => IsNumber(number) && IsRegion(number) && IsDay("19" + number[6..12]),
        _ => false,
    };

    /// <summary>Null for what is no identity number by its length.</summary>
    public static BirthdayAgeSex? GetBirthdayAgeSex(string? number, DateTime? now = null)
    {
        if (number?.Length is not (15 or 18)) return null;
        var (day, serial) = number.Length == 18 ? (number[6..14], number[14..17]) : ("19" + number[6..12], number[12..15]);
        var birthday = $"{day[..4]}-{day[4..6]}-{day[6..]}";
        return new(birthday, CalculateAge(birthday, now), (serial[^1] - '0') % 2 == 1 ? "男" : "女");
    }

    /// <summary>Whole years at a moment in UTC; by itself now. The day is that of China, whatever the device is set to.</summary>
    public static int CalculateAge(string birthday, DateTime? now = null)
    {
        var born = DateTime.ParseExact(birthday, "yyyy-MM-dd", CultureInfo.InvariantCulture);
        var today = (now ?? Clock.UtcNow).AddHours(8);
        return today.Year - born.Year - ((today.Month, today.Day).CompareTo((born.Month, born.Day)) < 0 ? 1 : 0);
    }

    static bool IsRight(string number)
    {
        var fault = !IsNumber(number[..17]) || number[17] != 'X' && !char.IsAsciiDigit(number[17]) ? "数字验证失败="
            : !IsRegion(number) ? "省份验证失败="
            : !IsDay(number[6..14]) ? "生日验证失败="
            : number[17] != CheckDigit(number) ? "校验码验证失败="
            : null;
        if (fault != null) VornLogUtil.logE(nameof(IDCardUtil), fault);
        return fault == null;
    }

    static bool IsNumber(string text) => text[0] != '0' && text.All(char.IsAsciiDigit);
    static bool IsRegion(string number) => Regions.Contains(number[..2], StringComparison.Ordinal);
    static bool IsDay(string day) => DateTime.TryParseExact(day, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out _);

    static char CheckDigit(string number)
    {
        var sum = 0;
        for (var i = 0; i < 17; i++) sum += (number[i] - '0') * ((1 << (17 - i)) % 11);
        return CheckDigits[sum % 11];
    }
}
