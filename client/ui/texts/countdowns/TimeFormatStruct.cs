namespace Client.Ui;

/// <summary>How one unit of a time is written.</summary>
public readonly record struct TimeFormatStruct(bool HideWhenZero, int DigitLength, string DescStringAfterTime);
