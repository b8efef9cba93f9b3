using System.Numerics;

namespace Client.Presentation;

/// <summary>Effects that heroes wear outside of battles. They belong to whoever asks for them.</summary>
public sealed partial class NManagerEffect
{
    private const int Looks = 3;

    /// <summary>Makes the effects of a hero's look, ready to hang on the model.</summary>
    public static async Task<NEffectAssemble[]> BakeLobbyEffect(NHeroInfo pInfo, NModel pModel, int avaterIndex)
    {
        var points = NActorPoint.MakeAll(pInfo, pModel.Node);
        var names = Names(pInfo.Effect, "OnLive");
        var looks = Names(pInfo.Decorate, "OnDecorate");
        if (looks.Count == Looks && avaterIndex is >= 1 and <= Looks)
            names.Add(looks[avaterIndex - 1]);

        var effects = new List<NEffectAssemble>();
        foreach (var name in names)
        {
            if ((await NManagerAssets.CreatObject<NEffectAssemble>(EffectPath(name))).KeptIf(pModel.Alive()) is not { } effect)
                continue;

            // A stage's camera sees nothing but what hangs below the stage.
            effect.Node.SetParent(pModel.Node, keepWorld: false);
            effect.Node.Name = name;
            effect.Parent = points.Find(p => p.ActorPoint == effect.m_eActorPoint)?.Node ?? pModel.Node;
            effects.Add(effect);
        }

        return [.. effects];
    }

    public static void PlayLobbyEffect(NEffectAssemble pEA, Node? pParent)
    {
        pEA.Node.SetActive(true);
        pEA.Parent = pParent;
        pEA.Play(ESizeType.EST_2, Quaternion.Identity);
    }

    public static void StopLobbyEffect(NEffectAssemble pEA) => pEA.Stop(false);

    /// <summary>The names in a column like "OnBorn:a;OnLive:b" that stand behind a moment.</summary>
    private static List<string> Names(string column, string moment) =>
        [.. column.Split(';').Where(p => p.Contains(moment, StringComparison.Ordinal)).Select(static p => p.Split(':')).Where(static p => p.Length > 1).Select(static p => p[1])];
}
