namespace Client.Ui;

/// <summary>What a hero's icon does when it is touched.</summary>
public delegate void ActorIconDelegate();
