/*
 * Numbers sizes as they are named; units start from EST_1, not 0.
 */
namespace Client.Config;

public enum ESizeType
{
    EST_0,
    EST_1,
    EST_2,
    EST_3,
    EST_4,
    EST_5,
}
