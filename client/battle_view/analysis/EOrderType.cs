namespace Client.BattleView;

/// <summary>What the analysis of a battle compares.</summary>
public enum EOrderType
{
    EOT_Null,
    EOT_Damage,
    EOT_Cure,
    EOT_BearDamage,
}
