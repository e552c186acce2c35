using System.Globalization;

namespace Dragonship.UI.Cabins;

/// <summary>What the crew adds in a producing cabin: more goods in the first line, fewer seconds in the others.</summary>
public sealed class CabinGains : Component
{
    Text mPTitleTxt;
    Text[] mPAttrLabelTxts, mPAttrTxts;

    /// <summary>Seconds that are taken off; none have no sign.</summary>
    public static string GetSavedText(float seconds) => seconds.ToString("-0.#;0.#;0", CultureInfo.InvariantCulture);

    /// <param name="getGain">Answers the gain of a line, counted from 0.</param>
    public void Show(Static_Job_t job, Func<int, float> getGain)
    {
        mPTitleTxt.Value = job.JobName + "增益";
        var labels = CabinJob.GetGains(job);
        for (var i = 0; i < mPAttrTxts.Length; i++)
        {
            mPAttrTxts[i].Object.Parent!.SetActive(i < labels.Count);
            if (i >= labels.Count) continue;
            mPAttrLabelTxts[i].Value = labels[i].Replace(":", "");
            mPAttrTxts[i].Value = i == 0 ? $"+{(int)(getGain(i) * 100)}%" : GetSavedText(getGain(i));
        }
    }
}
