namespace Client.Features;

/// <summary>One of a hero's slots. A tap tells what belongs into it.</summary>
public sealed class NUIWidgetEquip : NUIWidgetItem
{
    private EquipType type;
    private int m_index;
    private int m_actorId;

    [Authored] public Picture equipIcon { get; set; } = null!;
    [Authored] public Sprite equipQuality { get; set; } = null!;

    /// <summary>Says what can be done.</summary>
    [Authored] public Sprite equipSign { get; set; } = null!;

    public bool IsGray
    {
        get => equipIcon.Get<NEventShader>()?.IsGray ?? false;
        set => equipIcon.Get<NEventShader>()?.IsGray = value;
    }

    /// <param name="index">The slot, counted from 1.</param>
    public void SetData(int actorId, int index) => (m_actorId, m_index) = (actorId, index);

    /// <summary>Shows the slot as it is; what is missing is but a shade.</summary>
    public void Show(NEquipDataInfo slots)
    {
        int i = m_index - 1;
        type = slots.equipType[i];
        bool worn = type == EquipType.EquipType_5;
        IsGray = !worn;
        equipIcon.Alpha = worn ? 1 : 0.45f;
        NManagerGame.LoadStuffIcon(slots.spriteIcon[i], picture => equipIcon.Texture = picture);
        equipQuality.Node.SetActive(worn);
        equipQuality.SpriteName = NManagerGame.QualityNameByInt(slots.qualityIcon[i]);
        equipSign.SpriteName = slots.signText[i];
    }

    protected internal override void OnClick()
    {
        base.OnClick();
        Views.Over("UIEquipment", NIntent.With(
            ("EquipmentTypeData", type),
            ("EquipmentIndexData", m_index),
            ("_cardId", m_actorId)));
    }
}
