namespace Dragonship.UI.Crew;

/// <summary>The two skills of a crew member. One that comes with a later star shows behind its lock.</summary>
static class HeroSkills
{
    public static void Show(SkillUiItem[] cells, Static_Hero_t row)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            var skill = GetSkill(row, i);
            var isLocked = skill == Constant.Lock_SkillID;
            for (var later = row; skill == Constant.Lock_SkillID && later != null;)
            {
                later = StaticDataInterface.Hero.GetNextHeroData(later.ID);
                if (later != null) skill = GetSkill(later, i);
            }
            if (skill != Constant.Lock_SkillID) cells[i].Init(skill, isLocked, i, isClick: true);
        }
    }

    /// <summary>Marks what the next star makes better.</summary>
    public static void ShowNext(SkillUiItem[] cells, Static_Hero_t row, Static_Hero_t? next)
    {
        for (var i = 0; i < cells.Length; i++)
        {
            var isBetter = next != null && GetSkill(next, i) != GetSkill(row, i);
            cells[i].SetCanUpSkill(isBetter, isBetter ? GetSkill(next!, i) : "");
        }
    }

    static string GetSkill(Static_Hero_t row, int index) => index == 0 ? row.Skill1 : row.Skill2;
}
