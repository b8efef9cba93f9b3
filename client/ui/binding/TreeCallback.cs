namespace Client.Ui;

/// <summary>
/// Takes a value that was pushed or broadcast under a key. Two callbacks of one object and one operation are equal, so
/// register methods, not lambdas, if they are to be removed.
/// </summary>
public delegate void TreeCallback(string eventKey, object? data);
