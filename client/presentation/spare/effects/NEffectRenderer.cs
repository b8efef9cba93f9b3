/*
 * An abstract step below NEffect that adds no members.
 */
namespace Client.Presentation;

public abstract class NEffectRenderer : NEffect;
