using System.Numerics;

namespace Client.Ui;

/// <summary>Lets its node shrink under the finger, and the part that can be touched with it.</summary>
public sealed class NEventButtonScale : Component
{
    private PressScale? _node;

    [Authored] public Vector3 m_pressed { get; set; } = new(0.9f);

    /// <summary>Seconds.</summary>
    [Authored] public float m_duration { get; set; } = 0.05f;

    public Hitbox? m_boxCollider { get; private set; }
    public Vector2 m_boxColliderSize { get; private set; }

    private PressScale Resting => _node ??= new(Node);

    protected override void Awake()
    {
        m_boxCollider = Get<Hitbox>();
        m_boxColliderSize = m_boxCollider?.Size ?? default;
        _ = Resting;
    }

    protected override void OnDisable() => Resting.Reset();

    internal void OnPress(bool pressed)
    {
        if (!Enabled)
            return;

        Resting.Show(pressed, m_pressed, m_duration);
        var factor = new Vector2(m_pressed.X, m_pressed.Y);
        // Lifted, it stays a little larger than at first.
        m_boxCollider?.Size = pressed ? m_boxColliderSize * factor : m_boxColliderSize / factor;
    }
}
