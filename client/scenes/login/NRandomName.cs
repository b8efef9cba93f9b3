/*
 * Puts a random name into the field and pushes it under the key that NInputName reads, so the tree
 * holds the name on show.
 */
namespace Client.Scene;

/// <summary>Proposes a name.</summary>
public sealed class NRandomName : Component
{
    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;
    [Authored] public Input m_input { get; set; } = null!;

    public void Random()
    {
        m_input.Value = NGlobal.MLanguage.GetRandomName();
        m_treeRoot.Push(NEventInputName.LoginName, m_input.Value);
        m_input.Offer();
    }
}
