namespace Client.BattleView;

/// <summary>One hero of the player's team: who it is, whose turn it is, and how far its active skill is charged.</summary>
public sealed class NPlayerItem : Component
{
    [Authored] public Picture playericon { get; set; } = null!;
    [Authored] public Sprite quality_Rect { get; set; } = null!;
    [Authored] public Node curSelect_Rect { get; set; } = null!;

    /// <summary>Shown while the skill is ready, and while it is armed for the next launch.</summary>
    [Authored] public Node heroOk { get; set; } = null!;
    [Authored] public Node heroGo { get; set; } = null!;
    [Authored] public Bar skillCd { get; set; } = null!;
    [Authored] public Label skillProgress { get; set; } = null!;
    [Authored] public Node[] stars { get; set; } = [];

    public int CurrentItemIndex { get; set; }

    public float ChangeSkillCd
    {
        set
        {
            bool ready = value >= 1;
            skillCd.Value = Math.Clamp(value, 0, 1);
            skillProgress.Text = ready ? NManagerLanguage.TextByKeyAndValue("battle_ready") : $"{(int)(value * 100)}%";
            heroOk.SetActive(ready);
        }
    }

    public void SetPlayerIcon(string res, int starcount)
    {
        playericon.Texture = Texture.Load(res);
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(i < starcount);
    }

    public void SetQuality_Rect(int q) => quality_Rect.SpriteName = $"c2bgq{q}";

    public void SetCurrentState(bool isShow)
    {
        curSelect_Rect.SetActive(isShow);
        Node.LocalScale = new(isShow ? 1.1f : 1);
        if (!isShow)
            heroGo.SetActive(false);
    }

    /// <summary>The player wants the active skill for the next launch, or not any more.</summary>
    public void UseSkill()
    {
        var hero = NGlobal.MPhase.ActiveActor as NActorHero;
        if (curSelect_Rect.ActiveSelf && hero?.ActorIndex == CurrentItemIndex)
            heroGo.SetActive(NGlobal.MPhase.PrepareActorASkill(CurrentItemIndex));
    }
}
