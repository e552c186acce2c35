/*
 * Checks the skill files against the tables that use them. Check first tests what depends on the
 * user, the bullets of a gun or the AI of an enemy, then gathers the paths of all skills in use
 * and walks the skill folder. There each file is tested for being used and handed to CheckFile,
 * which looks only at the content. File is the one place that turns a skill name into a path, so
 * names and files are compared in the same form.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The skills of guns, heroes and enemies.</summary>
sealed class SkillRules : TableRules
{
    const string Folder = "Common/Data/Skill/";

    // The shot that every gun can fire.
    const string CommonSkill = "CommonShoot";

    static readonly string[] kinds = ["SkillConfig_Common", "SkillConfig_NormalAttack", "SkillConfig_CommonBuff", "SkillConfig_Change", "SkillConfig_CommonSummon"];
    /// <summary>
    /// Keys whose text names a .png in Common/Battle/Effect, without folder or ending.
    /// </summary>
    static readonly string[] pictures = ["mDefaultBulletRes", "mDefaultBoomRes", "mDefaultHitRes", "mBulletRes", "mBoomRes", "mSelfEffectRes", "mEffectRes"];

    protected override void Check()
    {
        foreach (var row in All.GunType.Rows)
        {
            // Both ends are allowed: for a gun with 6 bullets, 1 and 6 pass while 0 and 7 are
            // reported.
            if (Open(File(row.SkillMod)) is { } skill && !(skill.Number("mNeedRage") >= 1 && skill.Number("mNeedRage") <= row.MaxBulletCount))
                skill.Fault("mNeedRage", $"must lie between 1 and the {row.MaxBulletCount} bullets of {row.ID}");
        }
        foreach (var row in All.Enemy.Rows)
        {
            // The base attack is checked along with the listed skills, and a skill shared by
            // several enemies is checked for each of them.
            foreach (var id in Texts(row.SkillList).Append(row.BaseAttack))
            {
                if (Open(File(id)) is not { } skill) continue;
                if (!(skill.Number("ColdTime") > 0)) skill.Fault("ColdTime", "must be above 0");
                // The "or" belongs to the pattern on row.AI, so all three conditions must hold:
                // not the base attack, one of these two AIs, and no trigger.
                if (id != row.BaseAttack && row.AI is "Normal" or "AttackAndMove" && skill.Text("TriggerType") == "")
                    skill.Fault("TriggerType", $"{row.ID} never uses it: with AI {row.AI} only skills with a trigger come to pass");
            }
        }
        // Full paths of every skill that a gun, a hero skill or an enemy names, in a set because
        // many share one.
        var used = All.GunType.Rows.Select(row => row.SkillMod)
            .Concat(All.Skill.Rows.Select(row => row.SkillModel))
            .Concat(All.Enemy.Rows.SelectMany(row => Texts(row.SkillList).Append(row.BaseAttack)))
            .Append(CommonSkill).Select(File).ToHashSet();
        foreach (var file in ContentFiles.All(".asset").Where(file => file.StartsWith(Folder)))
        {
            // An unused file is reported and still has its content checked below.
            if (!used.Contains(file)) Fault(file, "nobody has this skill");
            if (Open(file) is { } skill) CheckFile(skill, file);
        }
        if (!Assets.HasText(File(CommonSkill))) Fault(File(CommonSkill), "is missing");
    }

    static string File(string skill) => $"{Folder}Skill_{skill}.asset";

    static void CheckFile(CheckedJson skill, string file)
    {
        // Builds the path from the Id and compares it whole, so Skill_Fire.asset needs exactly the
        // Id "Fire".
        if (File(skill.Text("Id")) != file) skill.Fault("Id", "must be the name of the file");
        if (skill.Part("SkillTemplateConfig") is not { } body) skill.Fault("SkillTemplateConfig", "is missing");
        else if (!kinds.Contains(body.Text("$type"))) body.Fault("$type", $"must be one of {string.Join(", ", kinds)}");

        foreach (var effects in skill.Holders("mAttributeBuffDataList"))
        {
            // Begins anew for each list, so two lists may use the same name. Empty names are not
            // compared: of "a", "", "a" only the third entry is reported.
            var names = new HashSet<string>();
            foreach (var effect in effects.List("mAttributeBuffDataList"))
                if (effect.Text("mUniquenessId") is { Length: > 0 } name && !names.Add(name))
                    effect.Fault("mUniquenessId", "stands here twice, and the second never works");
        }
        foreach (var summon in skill.Holders("mEnemyId"))
            if (All.Enemy.GetEnemy(summon.Text("mEnemyId")) == null) summon.Fault("mEnemyId", "is no enemy");
        // 101 is the lowest number accepted; 100 is reported.
        foreach (var effect in skill.Holders("mAttributeType"))
            if (!(effect.Number("mAttributeType") >= 101)) effect.Fault("mAttributeType", "is no attribute");
        foreach (var speech in skill.Holders("mTalkString"))
            if (ShownAttribute.HalfWidth(speech.Text("mTalkString")) is { } sign) speech.Fault("mTalkString", $"half-width \"{sign}\"");
        // An empty name passes, as a skill need not have each picture; a name that is given must
        // lead to a file.
        foreach (var key in pictures)
            foreach (var holder in skill.Holders(key))
                if (holder.Text(key) is { Length: > 0 } name && PictureAttribute.Missing($"Common/Battle/Effect/{name}.png") is { } missing)
                    holder.Fault(key, missing);
    }
}
