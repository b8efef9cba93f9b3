/*
 * Sorts sounds by kind; a row that gives none stays EAT_None.
 */
namespace Client.Config;

public enum EAudioType
{
    EAT_None,
    EAT_UI,
    EAT_AudioClip,
}
