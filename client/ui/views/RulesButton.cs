namespace Client.Ui;

/// <summary>A click opens the rules of a feature.</summary>
public sealed class RulesButton : Component
{
    [Authored] public EUIPanelRuleState rules { get; set; }

    internal void OnClick() => NUICommonRule.Open(rules);
}
