using System.Numerics;

namespace Client.BattleView;

/// <summary>The numbers that rise from one unit. A few labels of each kind take turns, so that quick blows don't cut each other off.</summary>
public sealed class NNumItem : Component
{
    private const float Spread = 30;

    /// <summary>How many places are tried for a number before it takes the one with most room.</summary>
    private const int Draws = 16;

    private const float Rise = 46;
    private const float Pop = 0.09f;
    private const float Shown = 0.55f;
    private const float Gone = 0.25f;

    /// <summary>What armour kept off follows the damage so much later.</summary>
    private const float AvoidAfter = 0.2f;

    /// <summary>Numbers stay this far from the screen's edges.</summary>
    private const float Edge = 70;

    private const string strphyx = "igbg078";
    private const string strmaigc = "igbg079";

    private static readonly Vector3 Lift = new(0, 40, 0);

    /// <summary>Numbers this far apart don't touch.</summary>
    private static readonly Vector2 Print = new(80, 24);

    private readonly int[] _next = new int[6];
    private DamageLabel[]? _all;

    [Authored] public DamageLabel[] objlabels { get; set; } = [];
    [Authored] public DamageLabel[] avoidlabels { get; set; } = [];
    [Authored] public DamageLabel[] critobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] weaknessobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] attributeaddobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] addobjlabels { get; set; } = [];

    /// <param name="offset">What armour kept off.</param>
    public void SetNumber(float num, float offset, EActorSide side, EBuffType btype)
    {
        var place = Show(0, objlabels, Coloured(num, side), Mark(btype));
        if (offset >= 1)
            Invoke(() => Show(1, avoidlabels, Text(offset), null, place: place), AvoidAfter);
    }

    public void SetCritNumber(float num, EBuffType btype) => Show(2, critobjlabels, Text(num), Mark(btype), strong: true);

    public void SetWeaknessNumber(float num, EBuffType btype) => Show(3, weaknessobjlabels, Text(num), Mark(btype), strong: true);

    /// <summary>Damage that an element has made larger.</summary>
    public void SetAttributeAddNumber(float num, EActorSide side) => Show(4, attributeaddobjlabels, Coloured(num, side), null);

    public void SetAddNumber(float num) => Show(5, addobjlabels, "+" + Text(num), null);

    public void Follow(Double3 place)
    {
        var edge = new Vector3(Screen.Width / 2 - Edge, Screen.Height / 2 - Edge - Rise, 0);
        Node.LocalPosition = Vector3.Clamp(NContainerGame.OnHud(place) + Lift, -edge, edge);
    }

    private static string Text(float num) => $"{(int)MathF.Abs(num):N0}";

    private static string Coloured(float num, EActorSide side) =>
        (side == EActorSide.EAS_Defence ? "[FFFFFF]" : "[F05A5A]") + Text(num);

    private static string? Mark(EBuffType btype) => btype switch
    {
        EBuffType.EBT_PDamage => strphyx,
        EBuffType.EBT_MDamage => strmaigc,
        _ => null,
    };

    /// <returns>Where the number began.</returns>
    private Vector3 Show(int kind, DamageLabel[] labels, string text, string? mark, bool strong = false, Vector3? place = null)
    {
        var from = place ?? Free();
        if (labels.Length == 0)
            return from;

        var label = labels[_next[kind]++ % labels.Length];
        var node = label.Node;
        label.Text = text;
        label.number.Alpha = 1;
        label.Mark(mark);
        Move.Stop(node);
        node.SetActive(true);
        node.LocalPosition = from;
        node.LocalScale = new(strong ? 0.4f : 1);
        if (strong)
            Move.Scale(node, new(1.25f), Pop, Ease.CubicOut, done: () => Move.Scale(node, Vector3.One, Pop, Ease.CubicInOut));
        Move.To(node, from + new Vector3(0, Rise, 0), Shown, Ease.CubicOut, local: true, done: () => AlphaTween.Begin(node, Gone, 0));
        return from;
    }

    private Vector3 Free()
    {
        _all ??= [.. objlabels, .. avoidlabels, .. critobjlabels, .. weaknessobjlabels, .. attributeaddobjlabels, .. addobjlabels];
        var (best, most) = (Vector3.Zero, -1f);
        for (var draw = 0; draw < Draws && most < 1; draw++)
        {
            var place = new Vector3(Off(), Off(), 0);
            var room = float.MaxValue;
            foreach (var label in _all)
                if (label.Node.ActiveSelf && label.number.Alpha > 0)
                {
                    var apart = Vector3.Abs((Vector3)label.Node.LocalPosition - place);
                    room = MathF.Min(room, MathF.Max(apart.X / Print.X, apart.Y / Print.Y));
                }

            if (room > most)
                (best, most) = (place, room);
        }

        return best;

        static float Off() => (Random.Shared.NextSingle() * 2 - 1) * Spread;
    }
}
