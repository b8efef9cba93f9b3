using Raylib_cs;

namespace Desktop;

/// <summary>
/// Chinese is written by keys that a program of the desktop composes to words. The window's library tells of these keys all the
/// same, so what corrects or ends the composition must be kept from the game.
/// </summary>
internal sealed class InputMethod
{
    private readonly HashSet<KeyboardKey> _kept = [];

    /// <summary>Keys with letters that have written nothing: those before this reading, and those of it.</summary>
    private int _composed, _silent;

    /// <summary>A single letter may only be late.</summary>
    public bool IsComposing => _composed > 1;

    /// <param name="wrote">Text has come since the last reading.</param>
    public void Begin(bool wrote)
    {
        if (wrote && !IsComposing)
            _composed = 0;
    }

    /// <param name="isOver">Nothing that was pressed until now is being composed.</param>
    public void End(bool isOver)
    {
        _composed = isOver ? 0 : _composed + _silent;
        _silent = 0;
    }

    /// <summary>Whether a key that went down is meant for the composition.</summary>
    public bool Takes(KeyboardKey code)
    {
        if (code < KeyboardKey.Escape)
        {
            _silent++;
            return false;
        }

        if (_composed == 0)
            return false;

        if (code == KeyboardKey.Backspace)
            _composed--;
        else if (code is KeyboardKey.Enter or KeyboardKey.Escape)
            _composed = 0;
        _kept.Add(code);
        return true;
    }

    /// <summary>Whether a key that came up had been meant for the composition.</summary>
    public bool LetsGo(KeyboardKey code) => _kept.Remove(code);
}
