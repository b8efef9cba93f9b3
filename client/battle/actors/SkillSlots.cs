using System.Collections;

namespace Client.Battle;

/// <summary>Groups of skills by key, walked in the order in which they were added: the battle depends on it.</summary>
public sealed class SkillSlots : IEnumerable<KeyValuePair<int, NSkillAssemble>>
{
    private readonly List<KeyValuePair<int, NSkillAssemble>> _all = [];

    public int Count => _all.Count;

    /// <summary>How many turns each group still waits. A shorter list sets the first ones only.</summary>
    public int[] Waits
    {
        get => [.. _all.Select(static slot => slot.Value.CD)];
        set
        {
            for (int i = 0; i < Math.Min(value.Length, _all.Count); i++)
                _all[i].Value.CD = value[i];
        }
    }

    public NSkillAssemble? this[int key]
    {
        get
        {
            foreach (var (own, slot) in _all)
            {
                if (own == key)
                    return slot;
            }

            return null;
        }
    }

    public void Add(int key, NSkillAssemble slot) => _all.Add(new(key, slot));

    /// <summary>Lets one turn pass and gathers the skills of every group whose wait is over.</summary>
    /// <returns>The key of the last of these groups, or nothing.</returns>
    public int? CountDown(List<NFSkill?> ready)
    {
        int? last = null;
        ready.Clear();
        foreach (var (key, slot) in _all)
        {
            if (slot.CanSpell() is not { } skills)
                continue;

            last = key;
            ready.AddRange(skills);
        }

        return last;
    }

    public List<KeyValuePair<int, NSkillAssemble>>.Enumerator GetEnumerator() => _all.GetEnumerator();

    IEnumerator<KeyValuePair<int, NSkillAssemble>> IEnumerable<KeyValuePair<int, NSkillAssemble>>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
