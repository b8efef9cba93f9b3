/*
 * Gives NFormulaSelect the type of its click handler, without arguments.
 */
namespace Client.Ui;

public delegate void FormulaDelegate();
