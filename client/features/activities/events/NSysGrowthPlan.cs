namespace Client.Features;

/// <summary>What the player is given after so many days.</summary>
public sealed class NSysGrowthPlan : NPlanElement
{
    public string Notice => NoticeKey == "" ? "" : NManagerLanguage.TextByKeyAndValue(NoticeKey);
}

public sealed class NSysGrowthPlanList : NPlanList<NSysGrowthPlan>;
