/*
 * Numbers the points of a model from 0, so EAP_Pos1 is 0 and EAP_Pos15 is 14.
 */
namespace Client.Config;

public enum EActorPoint
{
    EAP_Pos1,
    EAP_Pos2,
    EAP_Pos3,
    EAP_Pos4,
    EAP_Pos5,
    EAP_Pos6,
    EAP_Pos7,
    EAP_Pos8,
    EAP_Pos9,
    EAP_Pos10,
    EAP_Pos11,
    EAP_Pos12,
    EAP_Pos13,
    EAP_Pos14,
    EAP_Pos15,
}
