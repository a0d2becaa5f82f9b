using Microsoft.AspNetCore.Http;

namespace Tembra.Server.Web;

/// <summary>Plain HTTP answers, always with their length so that the application can show progress.</summary>
internal static class Replies
{
    /// <summary>Sends the bytes, or status 404 when there are none.</summary>
    public static async Task Send(HttpContext context, byte[]? bytes, string contentType)
    {
        if (bytes is null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        context.Response.ContentType = contentType;
        context.Response.ContentLength = bytes.Length;
        await context.Response.Body.WriteAsync(bytes);
    }
}
