/*
 * Checks the skill files against the guns and enemies that use them, and then each file by itself.
 * Check first goes from the tables to the files, where CheckGun, CheckAttack and CheckChosen judge
 * a skill by its owner. It then goes through the folder, so that files nobody uses are found and
 * CheckFile sees every skill once, whoever owns it. A skill that Open answers with null is passed
 * over. File turns a skill's name into its path, and both directions must use it for the paths to
 * match.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The skills of guns, heroes and enemies.</summary>
sealed class SkillRules : TableRules
{
    const string Folder = "Common/Data/Skill/";

    // The shot that every gun can fire.
    const string CommonSkill = "CommonShoot";

    // Wanderers keep away from the ship, and skills that an enemy chooses itself need a target to choose them for.
    const int WandererRange = 9, ChosenRange = 2;

    protected override void Check()
    {
        foreach (var row in All.GunType.Rows)
            if (Open(File(row.SkillMod)) is { } skill) CheckGun(row, skill);
        foreach (var row in All.Enemy.Rows)
        {
            var chosen = Texts(row.SkillList);
            Must(chosen.Distinct().Count() == chosen.Length, row, nameof(row.SkillList), "names a skill twice");
            Must(row.AI != "Boss_Plane" || chosen.Contains(Constant.FlyBySkill),
                row, nameof(row.SkillList), $"without {Constant.FlyBySkill} an enemy with AI Boss_Plane never flies past the ship");
            if (Open(File(row.BaseAttack)) is { } attack) CheckAttack(row, attack);
            foreach (var id in chosen)
                if (Open(File(id)) is { } skill) CheckChosen(row, skill);
        }
        // Every way to own a skill must be added here, or its files are reported as unused.
        // CommonSkill is added by hand because it belongs to no row in particular.
        var used = All.GunType.Rows.Select(row => row.SkillMod)
            .Concat(All.Skill.Rows.Select(row => row.SkillModel))
            .Concat(All.Enemy.Rows.SelectMany(row => Texts(row.SkillList).Append(row.BaseAttack)))
            .Append(CommonSkill).Select(File).ToHashSet();
        foreach (var file in ContentFiles.All(".asset").Where(file => file.StartsWith(Folder)))
        {
            if (!used.Contains(file)) Fault(file, "nobody has this skill");
            // Unused files are checked as well, so a skill can be put right before anyone is given
            // it.
            if (Open(file) is { } skill) CheckFile(skill, file);
        }
        // The walk through the folder meets only files that exist, so this one is asked for by
        // name.
        if (!Assets.HasText(File(CommonSkill))) Fault(File(CommonSkill), "is missing");
    }

    /// <summary>
    /// "CommonShoot" becomes Common/Data/Skill/Skill_CommonShoot.asset.
    /// </summary>
    static string File(string skill) => $"{Folder}Skill_{skill}.asset";

    static void CheckGun(Static_GunType_t gun, CheckedJson skill)
    {
        // Negating the whole condition, instead of turning each comparison round, makes a null or
        // NaN fail too. The same form is used for the other numbers below.
        if (!(skill.Number("mNeedRage") >= 1 && skill.Number("mNeedRage") <= gun.MaxBulletCount))
            skill.Fault("mNeedRage", $"must lie between 1 and the {gun.MaxBulletCount} bullets of {gun.ID}");
        // A skill without this part is passed over here, for CheckFile reports it.
        if (skill.Part("SkillTemplateConfig") is { } body && body.Number("mBehindShakeTime") != 0)
            body.Fault("mBehindShakeTime", "must be 0, for the barrel stands still meanwhile");
    }

    static void CheckAttack(Static_Enemy_t enemy, CheckedJson skill)
    {
        if (!(skill.Number("ColdTime") > 0)) skill.Fault("ColdTime", "must be above 0");
        // Only AttackAndMove needs the range of 9; other enemies may have a shorter one.
        if (enemy.AI == "AttackAndMove" && !(skill.Number("SkillCheckRange") >= WandererRange))
            skill.Fault("SkillCheckRange", $"{enemy.ID} wanders far from the ship and needs at least {WandererRange}");
    }

    static void CheckChosen(Static_Enemy_t enemy, CheckedJson skill)
    {
        if (!(skill.Number("ColdTime") > 0)) skill.Fault("ColdTime", "must be above 0");
        // If the text names no trigger, TryParse leaves the enum's zero value in trigger.
        Enum.TryParse<EventTriggerBaseType>(skill.Text("TriggerType"), ignoreCase: true, out var trigger);
        // With a trigger, the range does not matter but Always needs AI Normal. Without one,
        // Normal and AttackAndMove never use the skill, and any other AI needs a range of at least
        // 2.
        var hasTrigger = trigger != EventTriggerBaseType.None;
        if (!hasTrigger && enemy.AI is ("Normal" or "AttackAndMove"))
            skill.Fault("TriggerType", $"{enemy.ID} never uses it: with AI {enemy.AI} only skills with a trigger come to pass");
        if (!hasTrigger && !(skill.Number("SkillCheckRange") >= ChosenRange))
            skill.Fault("SkillCheckRange", $"must be at least {ChosenRange}, or {enemy.ID} never chooses it");
        if (trigger == EventTriggerBaseType.Always && enemy.AI != "Normal")
            skill.Fault("TriggerType", $"needs a target that {enemy.ID} with AI {enemy.AI} never has");
    }

    static void CheckFile(CheckedJson skill, string file)
    {
        // The Id goes through File, so Id "Ice" belongs in Skill_Ice.asset and nowhere else.
        if (File(skill.Text("Id")) != file) skill.Fault("Id", "must be the name of the file");
        // The checks below read from this part, so the method ends here when it is missing.
        if (skill.Part("SkillTemplateConfig") is not { } body)
        {
            skill.Fault("SkillTemplateConfig", "is missing");
            return;
        }
        // Equal times fail too: mNeedTime 2 with mCheckTime 2 is not longer.
        if (body.Text("$type") == "SkillConfig_Change" && !(body.Number("mNeedTime") > body.Number("mCheckTime")))
            body.Fault("mNeedTime", "must be longer than mCheckTime, or the change never comes");

        foreach (var summon in skill.Holders("mEnemyId"))
            if (All.Enemy.GetEnemy(summon.Text("mEnemyId")) == null) summon.Fault("mEnemyId", "is no enemy");
        // An unknown enemy gives null here, which is no boss, so it is not reported a second time.
        foreach (var summon in body.List("mSummons"))
            if (All.Enemy.GetEnemy(summon.Text("mEnemyId"))?.Type == (int)EnemyBaseType.Boss)
                summon.Fault("mEnemyId", "a boss would take the bar of the one who calls him");
        // Speeches stand in the skill files, out of reach of the attributes on table columns, so
        // the punctuation rule is called directly.
        foreach (var speech in skill.Holders("mTalkString"))
            if (ShownAttribute.HalfWidth(speech.Text("mTalkString")) is { } sign) speech.Fault("mTalkString", $"half-width \"{sign}\"");
        // The flag on the bullet depends on another one on the body, so both must be changed
        // together.
        foreach (var bullet in body.Holders("mIsMoveToTargetPos"))
            if (bullet.Is("mIsMoveToTargetPos") && !body.Is("mIsBulletMoveTargetPosWithCreater"))
                bullet.Fault("mIsMoveToTargetPos", "no place is known without mIsBulletMoveTargetPosWithCreater");
        foreach (var bullet in skill.Holders("mTriggerBulletsType"))
            foreach (var child in bullet.List("mBullets"))
                if (child.Text("mBulletRes") == "") child.Fault("mBulletRes", "is missing, for bullets of bullets have no look of their own");
        CheckEffects(skill);
    }

    static void CheckEffects(CheckedJson skill)
    {
        foreach (var effects in skill.Holders("mAttributeBuffDataList"))
        {
            // The set is new for each list, so the same id may stand in two lists but not twice in
            // one.
            var names = new HashSet<string>();
            foreach (var effect in effects.List("mAttributeBuffDataList"))
            {
                var name = effect.Text("mUniquenessId");
                // Effects without an id may repeat. Upper and lower case make different ids here,
                // unlike in the next check.
                if (name != "" && !names.Add(name)) effect.Fault("mUniquenessId", "stands here twice, and the second never works");
                if (name.Equals("Frost", StringComparison.OrdinalIgnoreCase)) effect.Fault("mUniquenessId", $"freezes nobody, did you mean \"{Constant.Frost}\"?");
            }
        }
    }
}
