namespace Client.Features;

/// <summary>Scripts may ask for a beast's growth by these names, too, but it is only in <see cref="Propertys"/>: these stay zero.</summary>
public sealed partial class NSysShenShou
{
    public FP Default_Blood_Growth { get; }
    public FP Default_Physical_Attack_Growth { get; }
    public FP Default_Magic_Attack_Growth { get; }
    public FP Default_Physical_Defence_Growth { get; }
    public FP Default_Magic_Defence_Growth { get; }
    public FP Default_Physical_Critical_Growth { get; }
    public FP Default_Magic_Critical_Growth { get; }
    public FP Default_Physical_Penetrate_Growth { get; }
    public FP Default_Magic_Penetrate_Growth { get; }
    public FP Default_Physical_Steal_Life_Growth { get; }
    public FP Default_Magic_Steal_Life_Growth { get; }
    public FP Default_Speed_Growth { get; }
    public FP Default_Recover_Blood_Growth { get; }
    public FP Default_Recover_Anger_Growth { get; }
    public FP Default_Physical_Off_Growth { get; }
    public FP Default_Magic_Off_Growth { get; }
}
