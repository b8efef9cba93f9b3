namespace Client.Features;

/// <summary>Lets the guide point at the first place on a hero that something can be put into.</summary>
public sealed class NEventIntroEquip : NEventIntroLuaObjectHand
{
    protected override Node? Find(NIntroInfo step) => Ask("GetFirstCanEquipObject") ?? Nothing("IntroEquip not find object!");
}
