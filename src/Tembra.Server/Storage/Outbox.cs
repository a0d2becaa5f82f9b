using System.Globalization;

namespace Tembra.Server.Storage;

/// <summary>The local backend sends no mail: each message becomes a text file in a folder.</summary>
internal sealed class Outbox(string folder, TimeProvider time)
{
    public const string Sender = "no-reply@tembra.example";

    public void Send(string to, string subject, string body)
    {
        var now = time.GetUtcNow().ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        File.WriteAllText(
            Prepare($"{now}-{Guid.NewGuid().ToString()[..8]}.txt"),
            $"From: {Sender}\n{To(to)}Subject: {subject}\n\n{body}\n"
        );
    }

    public bool HasMailTo(string address) =>
        Directory.Exists(folder)
        && Directory
            .EnumerateFiles(folder, "*.txt")
            .Any(mail => File.ReadAllText(mail).Contains(To(address), StringComparison.OrdinalIgnoreCase));

    public void SendTemporaryPassword(string to, string password) =>
        Send(
            to,
            "Your temporary Tembra password",
            $"Sign in within an hour with this temporary password:\n\n{password}"
        );

    /// <summary>Keeps an uploaded log beside the mail that links to it.</summary>
    public void KeepLog(string name, byte[] bytes) =>
        File.WriteAllBytes(Prepare(Path.Combine("user_log", name)), bytes);

    private static string To(string address) => $"To: {address}\n";

    private string Prepare(string name)
    {
        var path = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}
