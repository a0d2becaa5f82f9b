/*
 * Takes two kinds of upload from a signed-in user and hands both to the outbox, which is the only
 * state used here. A log file is kept as it came, and the reply returns the name it was kept
 * under; a report is laid out as one text message to the support address.
 */
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Devices;

/// <summary>Debug logs and messages for support, which both end in the outbox.</summary>
internal sealed class SupportEndpoints(Outbox outbox) : IEndpoints
{
    private const string Support = "support@tembra.example";

    public void Map(Api api)
    {
        api.Post("user/addlog", KeepLog);
        api.Post("user/sendlogemail", Mail);
    }

    private object KeepLog(Call call)
    {
        var log = call.File("user_log");
        // The caller's id keeps equal file names of different users apart: "app.log" from user 7
        // becomes "7_app.log".
        var user_log = $"{call.Caller.Id}_{log.Name}";
        outbox.KeepLog(user_log, log.Bytes);
        return new { user_log };
    }

    private string Mail(Call call)
    {
        var body = call.Body;
        // Checked before anything is sent, so a mismatched id leaves no message behind.
        if (body.Int("id") != call.Caller.Id)
            throw Refusal.NotYours("profile");

        outbox.Send(
            Support,
            $"Logs from user {call.Caller.Id}",
            $"""
            {body.Text("first_name")} {body.Text("last_name")} <{body.Text("email")}> writes:

            {body.Text("user_comment")}

            Tembra {body.Text("version")} on {body.Text("os_version")}, {body.Text("device_model")} ({body.Text(
                "serial_number"
            )})
            {string.Join('\n', body.Texts("s3_bucket_link"))}
            """
        );
        return "Sent";
    }
}
