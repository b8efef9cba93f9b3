/*
 * Keeps a set of tags, one for each hero and skill looked at, stored in the preferences as one
 * text per user. InitSkillTag loads the set, SetSkillTag changes it in memory only, and
 * SaveSkillTag writes it back. Until the set is loaded, SkillTagNew also reports skills seen in
 * earlier sessions.
 */
using System.Globalization;

namespace Client.Features;

/// <summary>Which skills the player has looked at since they were unlocked; the others are marked as new.</summary>
public sealed partial class NDataCardPackage
{
    private readonly HashSet<string> m_skillTagMap = [];
    private bool m_skillDirtyTag;

    private static string SkillTagKey => string.Create(CultureInfo.InvariantCulture, $"{NGlobal.MGame.UserID}_skill");

    public void InitSkillTag()
    {
        m_skillDirtyTag = false;
        m_skillTagMap.Clear();
        m_skillTagMap.UnionWith(Preferences.GetText(SkillTagKey).Split(';', StringSplitOptions.RemoveEmptyEntries));
    }

    public bool SkillUnlock(int actorId, ESkillType skillType) =>
        GetOwnedCardInfo(actorId) is { } hero && SkillUnlockByQuality(hero.Quality, skillType);

    public bool SkillTagNew(int actorId, ESkillType skillType) =>
        SkillUnlock(actorId, skillType) && !m_skillTagMap.Contains(SkillTag(actorId, skillType));

    /// <summary>
    /// Add gives false for a tag already in the set, so a second look causes no write, while |=
    /// keeps an earlier unsaved change.
    /// </summary>
    public void SetSkillTag(int actorId, ESkillType skillType) => m_skillDirtyTag |= m_skillTagMap.Add(SkillTag(actorId, skillType));

    public void SaveSkillTag()
    {
        if (!m_skillDirtyTag)
            return;

        m_skillDirtyTag = false;
        // Tags 12_1 and 12_3 become "12_1;12_3;"; loading drops the empty piece behind the last
        // semicolon.
        Preferences.Set(SkillTagKey, string.Concat(m_skillTagMap.Select(tag => tag + ";")));
        Preferences.Save();
    }

    private static string SkillTag(int actorId, ESkillType skillType) => string.Create(CultureInfo.InvariantCulture, $"{actorId}_{(int)skillType}");
}
