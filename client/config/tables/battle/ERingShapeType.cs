/*
 * Gives a ring's shape; without a none, zero means a circle.
 */
namespace Client.Config;

public enum ERingShapeType
{
    ERST_Circle,
    ERST_Rect,
}
