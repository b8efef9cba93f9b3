using System.Collections;

namespace Client.Battle;

/// <summary>Groups of skills by key, walked in the order in which they were added: the battle depends on it.</summary>
public sealed class SkillSlots : IEnumerable<KeyValuePair<int, NSkillAssemble>>
{
    private readonly List<KeyValuePair<int, NSkillAssemble>> _all = [];

    public int Count => _all.Count;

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

    public List<KeyValuePair<int, NSkillAssemble>>.Enumerator GetEnumerator() => _all.GetEnumerator();

    IEnumerator<KeyValuePair<int, NSkillAssemble>> IEnumerable<KeyValuePair<int, NSkillAssemble>>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
