namespace Client.Ui;

/// <summary>Tells of something by name and text only.</summary>
public class NEventHeroInfoTrial : InfoCard;
