using System.Numerics;

namespace Client.BattleView;

/// <summary>The numbers that rise from one unit. A few labels of each kind take turns, so that quick blows don't cut each other off.</summary>
public sealed class NNumItem : Component
{
    /// <summary>What armour kept off follows the damage so much later.</summary>
    private const float AvoidAfter = 0.2f;

    private const string strphyx = "igbg078";
    private const string strmaigc = "igbg079";

    private static readonly Vector3 Lift = new(0, 40, 0);

    private readonly int[] _next = new int[6];

    [Authored] public DamageLabel[] objlabels { get; set; } = [];
    [Authored] public DamageLabel[] avoidlabels { get; set; } = [];
    [Authored] public DamageLabel[] critobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] weaknessobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] attributeaddobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] addobjlabels { get; set; } = [];

    /// <summary>How far from the unit's place a number may begin, from the least to the most.</summary>
    [Authored] public Vector2 rangeWidth { get; set; } = new(-30, 30);
    [Authored] public Vector2 rangeHeight { get; set; } = new(-30, 30);

    /// <param name="poffset">What armour kept off, and below what kept magic off.</param>
    public void SetNumber(float num, float poffset, float moffset, EActorSide side, EBuffType btype)
    {
        var place = Show(0, objlabels, Coloured(num, side), Mark(btype));
        float offset = MathF.Abs(poffset) + MathF.Abs(moffset);
        if (offset > 0)
            Invoke(() => Show(1, avoidlabels, Text(offset), null, place: place), AvoidAfter);
    }

    public void SetCritNumber(float num, EBuffType btype) => Show(2, critobjlabels, Text(num), Mark(btype), "Critnum");

    public void SetWeaknessNumber(float num, EBuffType btype) => Show(3, weaknessobjlabels, Text(num), Mark(btype), "Critnum");

    /// <summary>Damage that an element has made larger.</summary>
    public void SetAttributeAddNumber(float num, EActorSide side) => Show(4, attributeaddobjlabels, Coloured(num, side), null);

    public void SetAddNumber(float num) => Show(5, addobjlabels, "+" + Text(num), null);

    public void Follow(Double3 place) => Node.LocalPosition = NContainerGame.OnHud(place) + Lift;

    private static string Text(float num) => $"{(int)MathF.Abs(num)}";

    private static string Coloured(float num, EActorSide side) =>
        (side == EActorSide.EAS_Defence ? "[FFFFFF]" : "[F05A5A]") + Text(num);

    private static string? Mark(EBuffType btype) => btype switch
    {
        EBuffType.EBT_PDamage => strphyx,
        EBuffType.EBT_MDamage => strmaigc,
        _ => null,
    };

    private static float Within(Vector2 range) => range.X + (range.Y - range.X) * Random.Shared.NextSingle();

    /// <param name="clip">How the number rises and fades.</param>
    /// <returns>Where it began.</returns>
    private Vector3 Show(int kind, DamageLabel[] labels, string text, string? mark, string clip = "hitnum", Vector3? place = null)
    {
        var from = place ?? new(Within(rangeWidth), Within(rangeHeight), 0);
        if (labels.Length > 0)
            labels[_next[kind]++ % labels.Length].Show(text, mark, clip, from);
        return from;
    }
}
