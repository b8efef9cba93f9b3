/*
 * Ways to mirror, counted from 0, so Both (3) has the bits of Horizontal (1) and Vertical (2).
 */
namespace Engine;

public enum Flip
{
    None,
    Horizontal,
    Vertical,
    Both,
}
