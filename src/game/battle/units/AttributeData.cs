namespace Dragonship.Battle;

/// <summary>The five parts of one attribute, which different sources change independently, and the value that they give.</summary>
public struct AttributeData
{
    float baseValue, fixedValue, percentValue, finalFixedValue, finalPercentValue, finalValue;
    bool isFresh;

    /// <summary>The final value, worked out anew only after a change.</summary>
    public float Get()
    {
        if (isFresh) return finalValue;
        isFresh = true;
        return finalValue = (finalFixedValue + (baseValue + fixedValue) * (1 + percentValue)) * (1 + finalPercentValue);
    }

    /// <summary>One part: 1 Base, 2 Add, 3 Pct, 4 FinalAdd, 5 FinalPct; any other number is 0 and stays so.</summary>
    public float this[int part]
    {
        readonly get => part switch
        {
            1 => baseValue,
            2 => fixedValue,
            3 => percentValue,
            4 => finalFixedValue,
            5 => finalPercentValue,
            _ => 0,
        };
        set
        {
            isFresh = false;
            switch (part)
            {
                case 1: baseValue = value; break;
                case 2: fixedValue = value; break;
                case 3: percentValue = value; break;
                case 4: finalFixedValue = value; break;
                case 5: finalPercentValue = value; break;
            }
        }
    }
}
