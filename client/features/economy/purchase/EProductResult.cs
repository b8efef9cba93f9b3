/*
 * Numbers payment outcomes explicitly: 1 is success, the others start at 200.
 */
namespace Client.Features;

/// <summary>How a payment ended.</summary>
public enum EProductResult
{
    Success = 1,
    ProductNoFind = 200,
    Fail = 201,
    Canel = 202,
    TimeOut = 203,
    InfoIncomplete = 204,
    NowPaying = 205,
    NotSupport = 996,
}
