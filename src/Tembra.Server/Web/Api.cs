using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Tembra.Server.Accounts;
using Tembra.Server.Storage;

namespace Tembra.Server.Web;

/// <summary>A group of endpoints that belong together.</summary>
internal interface IEndpoints
{
    void Map(Api api);
}

/// <summary>What an endpoint answers when it has more to give than its data.</summary>
internal sealed record Payload(object? Data, object? User = null);

/// <summary>
/// What all endpoints share: the key and token checks, one transaction a request, and the reply envelope.
/// A refusal travels with HTTP status 200, because the application never reads the body of an error status.
/// What anybody may ask and no record is needed for is mapped as open: it holds up no other request.
/// </summary>
internal sealed class Api(IEndpointRouteBuilder routes, Database db, Credentials credentials, BackendOptions options)
{
    private const string Prefix = Site.ApiPath + "/v3/tembra/";

    /// <summary>For what is served outside the envelope: pictures, packages, content and pages.</summary>
    public IEndpointRouteBuilder Routes => routes;

    public void Get(string path, Func<Call, object> handler, bool anonymous = false) =>
        Map(HttpMethods.Get, path, InTransaction(handler), anonymous);

    public void Post(string path, Func<Call, object> handler, bool anonymous = false) =>
        Map(HttpMethods.Post, path, InTransaction(handler), anonymous);

    public void Put(string path, Func<Call, object> handler) =>
        Map(HttpMethods.Put, path, InTransaction(handler), anonymous: false);

    public void GetOpen(string path, Func<Task<object>> make) =>
        Map(HttpMethods.Get, path, _ => make(), anonymous: true);

    public void PostOpen(string path, Func<Call, object> handler) =>
        Map(HttpMethods.Post, path, call => Task.FromResult(handler(call)), anonymous: true);

    private void Map(string method, string path, Func<Call, Task<object>> handler, bool anonymous) =>
        routes.MapMethods(Prefix + path, [method], context => Answer(context, handler, anonymous));

    private Func<Call, Task<object>> InTransaction(Func<Call, object> handler) =>
        call =>
        {
            object result = null!;
            db.InTransaction(() =>
            {
                call.ThrowIfAbandoned();
                result = handler(call);
            });
            return Task.FromResult(result);
        };

    private async Task Answer(HttpContext context, Func<Call, Task<object>> handler, bool anonymous)
    {
        try
        {
            CheckKey(context.Request);
            var token = context.Request.Headers.Authorization.ToString();
            var caller = anonymous
                ? null
                : credentials.Identify(token) ?? throw Refusal.SignIn("Please sign in again.");
            var call = await Call.Read(context.Request, caller);

            var result = await handler(call);
            await Write(context, StatusCodes.Status200OK, "", result as Payload ?? new Payload(result));
        }
        catch (Refusal refusal)
        {
            await Write(context, refusal.Code, refusal.Message, new Payload(null));
        }
        catch (DiskFullException error)
        {
            await Write(context, StatusCodes.Status507InsufficientStorage, error.Message, new Payload(null));
        }
    }

    private void CheckKey(HttpRequest request)
    {
        var given = Encoding.UTF8.GetBytes(request.Headers["secret_key"].ToString());
        if (!CryptographicOperations.FixedTimeEquals(given, Encoding.UTF8.GetBytes(options.ApiKey)))
            throw new Refusal(StatusCodes.Status403Forbidden, "This copy of Tembra is not known to the server.");
    }

    private static Task Write(HttpContext context, int statusCode, string message, Payload payload)
    {
        var success = statusCode == StatusCodes.Status200OK;
        var json = JsonSerializer.SerializeToUtf8Bytes(
            new
            {
                success,
                statusCode,
                error = new { message },
                payload = new
                {
                    message = success ? "Success" : message,
                    data = payload.Data,
                    user = payload.User,
                },
            }
        );
        return Replies.Send(context, json, "application/json");
    }
}
