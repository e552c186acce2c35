using System.Globalization;

namespace Dragonship.UI.Cabins;

/// <summary>What the crew adds in a producing cabin: more goods in the first line, fewer seconds in the others.</summary>
readonly record struct CabinGains(Text Title, Text[] Labels, Text[] Values)
{
    /// <summary>Seconds that are taken off; none have no sign.</summary>
    public static string GetSavedText(float seconds) => seconds.ToString("-0.#;0.#;0", CultureInfo.InvariantCulture);

    /// <param name="getGain">Answers the gain of a line, counted from 0.</param>
    public void Show(Static_Job_t job, List<string> words, Func<int, float> getGain)
    {
        Title.Value = job.JobName + "增益";
        for (var i = 0; i < Values.Length; i++)
        {
            Values[i].Object.Parent!.SetActive(i < words.Count);
            if (i >= words.Count) continue;
            Labels[i].Value = words[i].Replace(":", "");
            Values[i].Value = i == 0 ? $"+{GameFunction.GetPercent(getGain(i))}%" : GetSavedText(getGain(i));
        }
    }
}
