namespace Client.BattleView;

/// <summary>A side's guardian beast: who it is, and how far its attacks and its skill are charged.</summary>
public sealed class NUIShenShouControl : Component
{
    /// <summary>Charges that fill or drain in a second.</summary>
    private const float Pace = 10;

    /// <summary>What is charged, and how many of the attacks are shown so far.</summary>
    private float _attacks;
    private float _skill;
    private float _attacksShown;

    [Authored] public Node ShenShouObj { get; set; } = null!;

    /// <summary>Says what the bar beside it is, where no beast shows its element.</summary>
    [Authored] public Node PlayerHPText { get; set; } = null!;

    [Authored] public Picture ShenShouIcon { get; set; } = null!;
    [Authored] public Sprite ShenShouQuality { get; set; } = null!;
    [Authored] public Sprite ShenShouStar { get; set; } = null!;
    [Authored] public Picture ShenShouProperty { get; set; } = null!;
    [Authored] public Picture ShenShouSkill1Icon { get; set; } = null!;
    [Authored] public Picture ShenShouAtkIcon { get; set; } = null!;

    /// <summary>Tells what feeds the beast.</summary>
    [Authored] public Sprite ShenShouRageType { get; set; } = null!;

    /// <summary>Filled from below as the skill is charged.</summary>
    [Authored] public Sprite ShenShouSkill { get; set; } = null!;

    /// <summary>One for each attack that can be saved up.</summary>
    [Authored] public Sprite[] ShenShouAtk { get; set; } = [];
    [Authored] public Label ShenShouAtkLabel { get; set; } = null!;

    /// <summary>Flash when something is charged.</summary>
    [Authored] public ClipPlayer ShenShouSkillAni { get; set; } = null!;
    [Authored] public ClipPlayer ShenShouAtkAni { get; set; } = null!;

    public void FillShenShou(NActorShenShou? beast)
    {
        ShenShouObj.SetActive(beast != null);
        PlayerHPText.SetActive((beast?.RealAttributeType ?? EAttributeType.EAT_Wu) == EAttributeType.EAT_Wu);
        if (beast is null)
            return;

        var row = beast.ShenShouInfo;
        var awakening = new BeastAwakening(row.ID, beast.Star);
        bool awakened = awakening.Has(EShenShouAttributeType.ESSAT_Skill);
        ShenShouIcon.Texture = Texture.Load($"UITexture/ShenShouIcon/{row.ID}");
        ShenShouSkill1Icon.Texture = Texture.Load($"UITexture/SkillIcon/{(awakened ? row.ASkill02ICon : row.ASkill01ICon)}");
        ShenShouAtkIcon.Texture = Texture.Load($"UITexture/SkillIcon/{row.AttackSkillICon}");
        ShenShouQuality.SpriteName = NManagerGame.ShenShouQualityNameByInt(beast.Quality);
        ShenShouStar.SpriteName = $"star0{beast.Star}";
        ShenShouRageType.SpriteName = $"s1bg04{row.RageType?.FirstOrDefault() ?? 0}";
        ShenShouProperty.Node.SetActive(beast.RealAttributeType != EAttributeType.EAT_Wu);
        ShenShouProperty.Texture = Texture.Load($"UITexture/ShenShouAttribute/s1bga{(int)beast.RealAttributeType}");
        ShenShouProperty.Get<NEventShader>()!.IsGray = !awakening.Has(EShenShouAttributeType.ESSAT_Restrain);
        var scene = NGlobal.MBattleField.LevelSceneData;
        var owned = (beast.ActorSide == EActorSide.EAS_Attack ? scene.shenShouInfo : scene.enemyShenShouInfo)?.Find(own => own.ShenshouId == row.ID);
        ShenShouAtkIcon.Get<NEventShader>()!.IsGray = owned is { Skill1Level: < 1 };
        ShenShouSkill1Icon.Get<NEventShader>()!.IsGray = owned is { Skill2Level: < 1 };
        _attacks = _skill = 0;
        ShenShouSkill.FillAmount = 0;
        ShowAttacks(0);
    }

    /// <param name="slot">0 for the attacks, 1 for the active skill.</param>
    public void ShowAnger(int slot, float anger, float cost)
    {
        float charges = cost > 0 ? anger / cost : 0;
        if (slot > 0)
        {
            Flash(ShenShouSkillAni, charges > _skill);
            _skill = MathF.Min(1, charges);
            return;
        }

        Flash(ShenShouAtkAni, charges > _attacks);
        _attacks = charges;
    }

    protected override void Awake() => ShenShouObj.SetActive(false);

    protected override void Update()
    {
        if (ShenShouSkill.FillAmount != _skill)
            ShenShouSkill.FillAmount = Approach(ShenShouSkill.FillAmount, _skill);
        if (_attacksShown != _attacks)
            ShowAttacks(Approach(_attacksShown, _attacks));
    }

    private static float Approach(float shown, float charged) =>
        shown < charged ? MathF.Min(charged, shown + Pace * Time.Delta) : MathF.Max(charged, shown - Pace * Time.Delta);

    /// <summary>The attacks fill one after the other, and drain from the last one on.</summary>
    private void ShowAttacks(float charges)
    {
        if ((int)charges != (int)_attacksShown || charges == 0)
            ShenShouAtkLabel.Text = $"X{(int)charges}";
        _attacksShown = charges;
        for (int i = 0; i < ShenShouAtk.Length; i++)
            ShenShouAtk[i].FillAmount = Math.Clamp(charges - i, 0, 1);
    }

    private static void Flash(ClipPlayer player, bool charged)
    {
        player.Stop();
        if (charged)
            player.Play("HeroSkillBG");
    }
}
