using Microsoft.AspNetCore.Http;

namespace Tembra.Server.Web;

/// <summary>Plain HTTP answers, always with their length so that the application can show progress.</summary>
internal static class Replies
{
    /// <summary>Sends the bytes, or status 404 when there are none.</summary>
    public static async Task Send(HttpContext context, byte[]? bytes, string contentType)
    {
        if (Announce(context, bytes?.Length, contentType))
            await context.Response.Body.WriteAsync(bytes);
    }

    /// <summary>The same with a file of any size, which is never read whole.</summary>
    public static async Task SendFile(HttpContext context, FileInfo? file, string contentType)
    {
        if (Announce(context, file?.Length, contentType))
            await context.Response.SendFileAsync(file!.FullName);
    }

    private static bool Announce(HttpContext context, long? length, string contentType)
    {
        if (length is null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return false;
        }

        (context.Response.ContentType, context.Response.ContentLength) = (contentType, length);
        return true;
    }
}
