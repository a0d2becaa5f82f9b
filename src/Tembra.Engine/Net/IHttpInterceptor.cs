namespace Tembra.Engine.Net;

/// <summary>Stands between the client and the network, so that a host can watch requests or make them fail.</summary>
public interface IHttpInterceptor
{
    /// <summary>Runs on the frame loop, where it may also wait, with the default headers already in the call.</summary>
    /// <param name="send">Really sends the call.</param>
    Task<WebReply> Intercept(WebCall call, Func<Task<WebReply>> send);
}
