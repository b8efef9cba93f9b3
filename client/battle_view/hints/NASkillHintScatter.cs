/*
 * Applies fScale to the ground plane as it is, without doubling it, then sets colour and picture.
 */
namespace Client.BattleView;

public sealed class NASkillHintScatter : NASkillHintShape
{
    protected override float Depth => 0.14f;

    public void SetPara(float fScale, Color pColor, string sTex)
    {
        Node.LocalScale = new(fScale, 1, fScale);
        SetMaterial(pColor, sTex);
    }
}
