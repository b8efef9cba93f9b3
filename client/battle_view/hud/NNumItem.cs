using System.Numerics;

namespace Client.BattleView;

/// <summary>The numbers that rise from one unit. A few labels of each kind take turns, so that quick blows don't cut each other off.</summary>
public sealed class NNumItem : Component
{
    private const float Spread = 30;

    /// <summary>How many places are tried for a number, each a little further off, before it takes the one with most room.</summary>
    private const int Draws = 24;
    private const float Widen = 3;

    private const float Rise = 46;
    private const float Pop = 0.09f;
    private const float Shown = 0.55f;
    private const float Gone = 0.25f;

    /// <summary>What armour kept off follows the damage so much later.</summary>
    private const float AvoidAfter = 0.2f;

    private const string strphyx = "igbg078";
    private const string strmaigc = "igbg079";

    /// <summary>What the panels take of the screen's upper edge.</summary>
    private const float Bar = 50;

    private static readonly Vector3 Lift = new(0, 40, 0);

    private readonly int[] _next = new int[6];

    [Authored] public DamageLabel[] objlabels { get; set; } = [];
    [Authored] public DamageLabel[] avoidlabels { get; set; } = [];
    [Authored] public DamageLabel[] critobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] weaknessobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] attributeaddobjlabels { get; set; } = [];
    [Authored] public DamageLabel[] addobjlabels { get; set; } = [];

    private DamageLabel[] All => field ??= [.. objlabels, .. avoidlabels, .. critobjlabels, .. weaknessobjlabels, .. attributeaddobjlabels, .. addobjlabels];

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

    public void Follow(Double3 place) => Node.LocalPosition = NContainerGame.OnHud(place) + Lift;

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
        if (labels.Length == 0)
            return place ?? Vector3.Zero;

        var label = labels[_next[kind]++ % labels.Length];
        var node = label.Node;
        Move.Stop(node);
        // It may still be fading from the last time.
        node.Get<AlphaTween>()?.Enabled = false;
        label.Text = text;
        label.Mark(mark);
        // It needn't keep clear of its own last place.
        label.number.Alpha = 0;
        var from = place ?? Free(label.Size);
        label.number.Alpha = 1;
        node.SetActive(true);
        node.LocalPosition = from;
        node.LocalScale = new(strong ? 0.4f : 1);
        if (strong)
            Move.Scale(node, new(1.25f), Pop, Ease.CubicOut, done: () => Move.Scale(node, Vector3.One, Pop, Ease.CubicInOut));
        Move.To(node, from + new Vector3(0, Rise, 0), Shown, Ease.CubicOut, local: true, done: () => AlphaTween.Begin(node, Gone, 0));
        return from;
    }

    /// <summary>Finds a place near the unit, on the screen, where no other number stands, whosesoever it is.</summary>
    private Vector3 Free(Vector2 size)
    {
        var edge = (new Vector2(Screen.Width, Screen.Height) - size) / 2 - new Vector2(0, Bar + Rise);
        var (best, most) = (Vector2.Zero, -1f);
        for (int draw = 0; draw < Draws && most < 1; draw++)
        {
            float spread = Spread + draw * Widen;
            var place = Vector2.Clamp(At(Node) + new Vector2(Off(spread), Off(spread)), -edge, edge);
            float room = Room(place, size);
            if (room > most)
                (best, most) = (place, room);
        }

        return new(best - At(Node), 0);

        static float Off(float spread) => (Random.Shared.NextSingle() * 2 - 1) * spread;
    }

    /// <summary>How far the nearest number is; from 1 on they don't touch.</summary>
    private float Room(Vector2 place, Vector2 size)
    {
        float room = float.MaxValue;
        var units = Node.Parent!.Children;
        for (int i = 0; i < units.Count; i++)
        {
            if (units[i].Get<NNumItem>() is not { } numbers)
                continue;

            foreach (var label in numbers.All)
            {
                if (!label.Node.ActiveSelf || label.number.Alpha <= 0)
                    continue;

                var apart = Vector2.Abs(At(units[i]) + At(label.Node) - place) * 2 / (label.Size + size);
                room = MathF.Min(room, MathF.Max(apart.X, apart.Y));
            }
        }

        return room;
    }

    private static Vector2 At(Node node) => new((float)node.LocalPosition.X, (float)node.LocalPosition.Y);
}
