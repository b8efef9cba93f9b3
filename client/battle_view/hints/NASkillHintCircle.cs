/*
 * Scales the node on the ground to twice the radius, then passes colour and picture on to the base
 * shape.
 */
namespace Client.BattleView;

public sealed class NASkillHintCircle : NASkillHintShape
{
    protected override float Depth => 0.12f;

    public void SetPara(float fRadius, Color pColor, string sTex)
    {
        Node.LocalScale = new(2 * fRadius, 1, 2 * fRadius);
        SetMaterial(pColor, sTex);
    }
}
