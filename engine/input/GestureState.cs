/*
 * PanGesture steps through these; its pan runs during Began and Changed.
 */
namespace Engine;

public enum GestureState
{
    Idle,
    Began,
    Changed,
    Ended,
}
