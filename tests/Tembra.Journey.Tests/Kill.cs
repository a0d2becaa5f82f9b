using Tembra.Engine.Net;

namespace Tembra.Journey.Tests;

/// <summary>
/// Ends the process, as far as disk and backend can tell: from one step on, nothing reaches either. The steps are the
/// file operations, the sending of requests and the arrival of their answers, at the paths and addresses watched.
/// </summary>
internal sealed class Kill : IFileMonitor, IHttpInterceptor
{
    public const string Message = "The process has been killed.";

    private readonly string[] watched;
    private int stepsLeft;

    public Kill(string[] watched, int atStep)
    {
        (this.watched, stepsLeft) = (watched, atStep);
        Host.Current.Provide<IFileMonitor>(this);
        Host.Current.Provide<IHttpInterceptor>(this);
    }

    public bool HasStruck => stepsLeft <= 0;

    public void Before(FileOperation operation, string path)
    {
        if (!Survives(path))
            throw new IOException(Message);
    }

    public async Task<WebReply> Intercept(WebCall call, Func<Task<WebReply>> send) =>
        Survives(call.Url) && await send() is var reply && Survives(call.Url) ? reply : WebReply.NoAnswer(Message);

    private bool Survives(string place) =>
        watched.Any(place.Contains) ? Interlocked.Decrement(ref stepsLeft) > 0 : !HasStruck;
}
