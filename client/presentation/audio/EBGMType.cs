/*
 * Selects the tune in NManagerAudio.PlayBGM, where only EBGMT_Boss picks the boss music.
 */
namespace Client.Presentation;

public enum EBGMType
{
    EBGMT_Normal,
    EBGMT_Boss,
}
