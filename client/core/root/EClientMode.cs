/*
 * Numbers the client's modes from 0, so an unset value is kDevelop.
 */
namespace Client.Core;

public enum EClientMode
{
    kDevelop,
    kBusiness,
    kPublish,
}
