/*
 * Numbers the kinds of device from 0, so an unset value is None.
 */
namespace Client.Core;

public enum EDeviceType
{
    None,
    IOS,
    Android,
}
