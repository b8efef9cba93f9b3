/*
 * Picks one of a foe's lines at random and shows it in the left or right bubble for a few seconds.
 * SetSpeakLabel fills and opens the bubble, Update keeps it beside the foe while it is open, and a
 * delayed Finish closes it.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>What a foe says, in a bubble beside its head.</summary>
public sealed class NMonsterSpeakItem : Component
{
    private const float Stay = 4;
    private const int Lines = 3;

    private NActor? m_Actor;
    private int m_yoffset;

    [Authored] public Node m_leftDailog { get; set; } = null!;
    [Authored] public Node m_rightDailog { get; set; } = null!;
    [Authored] public Label m_leftLabel { get; set; } = null!;
    [Authored] public Label m_rightLable { get; set; } = null!;

    public void SetSpeakLabel(ESpeakType speakType, NActor actor)
    {
        // The upper bound of Next is exclusive, so the key ends in 1, 2 or 3.
        string key = $"{Prefix(speakType)}{actor.ActorInfo.ID}_{Random.Shared.Next(1, Lines + 1)}";
        // A key that comes back unchanged means there is no text for it.
        string words = NManagerLanguage.TextByKeyAndValue(key);
        // Small foes that lead a level for once have nothing to say.
        if (words == key)
            return;

        m_Actor = actor;
        bool boss = actor is NActorBoss;
        m_yoffset = boss ? 200 : 100;
        Node.LocalScale = new(boss ? 1 : 0.75f);
        m_leftLabel.Text = m_rightLable.Text = words;

        // Whoever stands on the left has more room on the right.
        bool right = actor.Node.Position.X < 0;
        // The bubble of an earlier speech may be open on the other side.
        Finish();
        var bubble = right ? m_rightDailog : m_leftDailog;
        bubble.SetActive(true);
        bubble.Get<ClipPlayer>()?.Play(right ? "MonsterSpeakRight" : "MonsterSpeakLeft");
        // Placed at once, without waiting for the next Update.
        Follow();
        // Without this, the timer of a speech begun 3 seconds ago would close the new one after 1.
        CancelInvoke(Finish);
        Invoke(Finish, Stay);
    }

    public void Finish()
    {
        m_leftDailog.SetActive(false);
        m_rightDailog.SetActive(false);
    }

    protected override void Update()
    {
        if (m_leftDailog.ActiveSelf || m_rightDailog.ActiveSelf)
            Follow();
    }

    private static string Prefix(ESpeakType about) => about switch
    {
        ESpeakType.ESpeak_BossDead => "sysMonster_deadDialog_",
        ESpeakType.Espeak_BossUltimateSkill => "sysMonster_bossSkillDialog_",
        ESpeakType.Espeak_MonsterSkill => "sysMonster_monsterSkillDialog_",
        _ => "sysMonster_waitingDialog_",
    };

    private void Follow()
    {
        // Once the actor is gone, the bubble stays where it last was until its time is up.
        if (m_Actor.Alive())
            Node.LocalPosition = NContainerGame.OnHud(m_Actor.Node.Position) + new Vector3(0, m_yoffset, 0);
    }
}
