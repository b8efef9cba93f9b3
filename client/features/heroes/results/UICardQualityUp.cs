using System.Collections;

namespace Client.Features;

/// <summary>Lets all that a hero has worn go into the hero, then shows what has become of it.</summary>
public sealed class UICardQualityUp : NViewBase
{
    private const float Between = 0.1f;
    private const float AfterTheLast = 0.6f;

    private Double3[] m_initPositions = [];
    private int m_actorId;

    [Authored] public NCardQualityParticle[] particals { get; set; } = [];

    protected override bool IsShow => true;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_actorId = data?.Value<int>("_cardId") ?? 0;
        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        StartRoutine(Show());
    }

    /// <summary>It is over in a moment, and then tells what has become of the hero.</summary>
    public override void KeyBack() { }

    protected override void Awake()
    {
        base.Awake();
        m_initPositions = Array.ConvertAll(particals, static item => item.Node.LocalPosition);
    }

    private void InitPosition()
    {
        for (int i = 0; i < particals.Length; i++)
        {
            particals[i].IsMove = false;
            particals[i].Node.LocalPosition = m_initPositions[i];
        }
    }

    private IEnumerator Show()
    {
        InitPosition();
        int before = NGlobal.MGame.CardInfoPackage.GetOldOwnCardInfo(m_actorId)?.Quality ?? 0;
        var items = NGlobal.ActorItemConfigList.ActorEquipConfig(m_actorId, before)?.ItemIDs ?? [];
        foreach (var (particle, id) in particals.Zip(items))
        {
            if (NGlobal.SysItemInfoList[id] is { } item)
                particle.Init(item.ResourceName, NManagerGame.QualityNameByInt(item.Quality));
        }

        foreach (var particle in particals)
        {
            yield return Between;
            particle.IsMove = true;
        }

        yield return AfterTheLast;
        InitPosition();
        var data = NIntent.With(("_cardId", m_actorId));
        Views.Back();
        Views.Over("UIQualityUp", data);
        NForestRoot.Broadcast("_cardEffect", m_actorId);
    }
}
