/*
 * Pools effect copies by name in _effects. BakeEffect fills the pool with inactive copies,
 * PlayEffect takes an inactive one, places it and activates it, and CullEffect takes copies out
 * again. A copy's active flag is its only mark of being in use, so it can be played again only
 * once its node is inactive. Names are the keys as given, without the folder that EffectPath adds.
 */
using System.Numerics;

namespace Client.Presentation;

/// <summary>Keeps ready copies of every effect that a battle may need, so that none is made while it is fought.</summary>
public sealed partial class NManagerEffect : Component
{
    private const string Folder = "Effect/";

    private readonly Dictionary<string, List<NEffectAssemble>> _effects = [];

    /// <summary>What holds the copies.</summary>
    [Authored(Optional = true)] public Node? EffectGroup { get; set; }

    /// <summary>Names that the latest bake has done.</summary>
    public int CurEffectBake { get; private set; }

    public static string EffectPath(string effect) =>
        effect.Contains(Folder, StringComparison.Ordinal) ? effect : Folder + effect;

    public static Dictionary<string, string> EffectDict(string sEffect) => EffectTexts.EffectDict(sEffect);

    /// <summary>Makes copies for each name; a name given twice gets twice as many.</summary>
    public void BakeEffect(IEnumerable<string> pEffects)
    {
        CurEffectBake = 0;
        foreach (var name in pEffects)
        {
            if (name.Length == 0)
                continue;

            // Counted before the attempt, so a name that can't be loaded counts too.
            CurEffectBake++;
            Bake(name);
        }
    }

    /// <summary>Plays an effect on a unit: at the point that the effect asks for if the unit has it, else where the parent is.</summary>
    public NEffectAssemble? PlayEffect(
        Node pParent, string sEffect, ESizeType eSizeType, Quaternion qQuat, IReadOnlyList<NActorPoint>? pActorPoints = null, Double3? vPos = null)
    {
        if (FindUsableEffect(sEffect) is not { } effect)
            return null;

        var point = effect.m_bActorPoint ? pActorPoints?.FirstOrDefault(p => p.ActorPoint == effect.m_eActorPoint) : null;
        effect.Parent = point?.Node ?? pParent;
        effect.Node.Position = vPos ?? effect.Parent.Position;
        effect.Node.SetActive(true);
        effect.Play(eSizeType, qQuat);
        return effect;
    }

    /// <summary>
    /// Bakes with every call, up to the limit in m_iMaxBakeCount if there is one; null comes back
    /// if sEffect has no free copy even then.
    /// </summary>
    public NEffectAssemble? PlayEffectNoBake(
        IEnumerable<string> effect, Node pParent, string sEffect, ESizeType eSizeType, Quaternion qQuat, IReadOnlyList<NActorPoint>? pActorPoints = null)
    {
        BakeEffect(effect);
        return PlayEffect(pParent, sEffect, eSizeType, qQuat, pActorPoints);
    }

    public void StopEffect(NEffectAssemble pEA, bool bImmediate) => pEA.Stop(bImmediate);

    public bool EffectLive(NEffectAssemble? pEA) => pEA?.IsLive() == true;

    /// <summary>Drops the copies of one bake of each name.</summary>
    public void CullEffect(IEnumerable<string> pCullEffectList)
    {
        foreach (var name in pCullEffectList)
        {
            if (!_effects.TryGetValue(name, out var copies))
                continue;

            // Takes as many from the end as one bake adds: of 5 copies with a bake count of 3, the
            // first call leaves 2, and the second takes both and drops the name.
            int count = copies.Count == 0 ? 0 : Math.Min(copies[0].m_iBakeCount, copies.Count);
            foreach (var copy in copies[^count..])
                copy.Node.Destroy();
            copies.RemoveRange(copies.Count - count, count);
            if (copies.Count == 0)
                _effects.Remove(name);
        }
    }

    public void UnloadAll() => _effects.Clear();

    protected override void Awake() => NGlobal.MEffect = this;

    protected override void OnDestroy()
    {
        UnloadAll();
        NGlobal.MEffect = null;
    }

    private void Bake(string name)
    {
        var copies = _effects.GetValueOrDefault(name) ?? [];
        var group = EffectGroup ?? Node;
        // The counts stand on the copy itself, so one must be made before it is known how many are
        // wanted.
        int wanted = 1;
        for (int i = 0; i < wanted; i++)
        {
            if (Templates.Create(EffectPath(name), group)?.Get<NEffectAssemble>() is not { } copy)
            {
                Log.Error($"can not load {name}");
                return;
            }

            copy.Node.Name = name;
            copy.Node.SetActive(false);
            // A negative maximum means no limit. Otherwise adding i offsets the copies this loop
            // has added, so the result holds steady: with 3 present, a bake count of 3 and a
            // maximum of 5, it is 5 - 3 + 0 = 2, then 5 - 4 + 1 = 2.
            wanted = copy.m_iMaxBakeCount < 0 ? copy.m_iBakeCount : Math.Min(copy.m_iBakeCount, copy.m_iMaxBakeCount - copies.Count + i);
            if (i < wanted)
            {
                copies.Add(copy);
            }
            else
            {
                // Reached when the pool is full or the bake count is below 1; the copy served only
                // to read the counts.
                copy.Node.Destroy();
                if (copy.m_iBakeCount < 1)
                    Log.Error($"BakeCount <= 0 {name}");
            }
        }

        if (copies.Count > 0)
            _effects[name] = copies;
    }

    private NEffectAssemble? FindUsableEffect(string sEffect)
    {
        if (!_effects.TryGetValue(sEffect, out var copies))
            return null;

        foreach (var copy in copies)
        {
            if (!copy.Node.ActiveSelf)
                return copy;
        }

        return null;
    }
}
