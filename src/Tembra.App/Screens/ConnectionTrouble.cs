using Tembra.Engine.Net;

namespace Tembra.App.Screens;

/// <summary>What a grown-up can do about a connection that fails, where the failure tells.</summary>
internal static class ConnectionTrouble
{
    public const string Unreachable = "Tembra could not reach its server. Check the connection and try again.";

    public const string GuestNetwork =
        "This network shows a page of its own.\nPlease open a browser, accept its terms, and come back.";

    /// <summary>Whether the network itself answers, as it does before its terms have been accepted.</summary>
    public static bool IsGuestNetwork(ApiResult answer) => answer.Undelivered?.Fault == WebFault.Stranger;

    /// <summary>Why the backend did not do what it was asked, in words for the user.</summary>
    public static string ReasonOf(ApiResult answer) => IsGuestNetwork(answer) ? GuestNetwork : answer.getError();

    /// <summary>Null when no more is known than that the server cannot be reached.</summary>
    public static string? Explain(WebReply? failure) =>
        failure switch
        {
            { Fault: WebFault.Stranger } => GuestNetwork,
            { Fault: WebFault.Certificate } =>
                $"{failure.Error}\n\nIf this network wants its terms accepted, do so in a browser.\nOtherwise please ask whoever looks after the network.",
            { Fault: WebFault.Proxy } =>
                "The proxy of this network does not let Tembra through.\n\nPlease ask whoever looks after the network.",
            { Status: >= 500 } => $"{failure.Error}\n\nPlease wait a little, or ask whoever looks after the server.",
            _ => null,
        };
}
