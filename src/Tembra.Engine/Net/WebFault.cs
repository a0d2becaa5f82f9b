namespace Tembra.Engine.Net;

/// <summary>Causes of a failed call that somebody could remove.</summary>
public enum WebFault
{
    /// <summary>None, or one that is not known.</summary>
    Other,

    /// <summary>
    /// Something else has answered in the server's place, as guest networks do that show a page of their own.
    /// </summary>
    Stranger,

    /// <summary>The server's certificate is not to be trusted.</summary>
    Certificate,

    /// <summary>The network's proxy refuses the call.</summary>
    Proxy,
}

/// <summary>Ends a call for a known reason, in words that a user can read.</summary>
internal sealed class WebFaultException(WebFault fault, string message) : Exception(message)
{
    public WebFault Fault => fault;
}
