namespace Client.Battle;

/// <summary>What is seen of a buff on its bearer, and the skills that it fires when it comes and goes.</summary>
public sealed class NBuff : NActionObj
{
    /// <summary>What its bearer's portrait shows at each moment.</summary>
    private static readonly Dictionary<string, string> OnPortrait = new() { ["OnBorn"] = "OnBornUI", ["OnLive"] = "OnLiveUI", ["OnDie"] = "OnDieUI" };

    public NBuffInfo BuffInfo { get; private set; } = null!;

    /// <summary>A buff ends where its bearer stands.</summary>
    protected override TSVector EndPlace => To!.Place;

    public void Init(int iFSkillID, NActor pFrom, NActor pTo, TSVector2 vDir, NBuffInfo pInfo)
    {
        BuffInfo = pInfo;
        Begin(iFSkillID, pFrom, pTo, vDir, (pInfo.Effect, pInfo.Audio), pInfo.ActionIDs, pInfo.NewActionIDs);
        foreach (var follow in Actions)
            NGlobal.MAction.OnFollowUp(iFSkillID, follow, pTo.Place, pFrom);
    }

    public void BuffEnd(bool bNewAction = true) => ActionEnd(bNewAction);

    /// <summary>Shows that it has kept another buff away, or that its bonus is in force.</summary>
    public void Cue(string key) => Looks.Play(key);
    public void EndCue(string key) => Looks.Stop(key);

    protected override void Show(string moment)
    {
        base.Show(moment);
        Looks.Play(OnPortrait[moment]);
    }

    protected override void Hide(string moment)
    {
        base.Hide(moment);
        Looks.Stop(OnPortrait[moment]);
    }

    protected override void Die()
    {
        EndCue("OnImmune");
        EndCue("OnELBLive");
        base.Die();
    }
}
