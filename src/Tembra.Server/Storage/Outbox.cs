using System.Globalization;

namespace Tembra.Server.Storage;

/// <summary>The local backend sends no mail: each message becomes a text file in a folder.</summary>
internal sealed class Outbox(string folder, TimeProvider time)
{
    public const string Sender = "no-reply@tembra.example";

    private string[] Mails => Directory.Exists(folder) ? Directory.GetFiles(folder, "*.txt") : [];

    public void Send(string to, string subject, string body)
    {
        var now = time.GetUtcNow().ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        File.WriteAllText(Prepare($"{now}-{Guid.NewGuid().ToString()[..8]}.txt"), $"{Head(to, subject)}{body}\n");
    }

    public bool HasMailTo(string address) =>
        Mails.Any(mail => File.ReadAllText(mail).Contains(To(address), StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// The password before it is void, so its mail goes. On a computer whose clock was wrong it might seem the newer.
    /// </summary>
    public void SendTemporaryPassword(string to, string password)
    {
        const string subject = "Your temporary Tembra password";
        var earlier = Mails;
        Send(to, subject, $"Sign in within an hour with this temporary password:\n\n{password}");
        foreach (var mail in earlier)
            if (File.ReadAllText(mail).StartsWith(Head(to, subject), StringComparison.OrdinalIgnoreCase))
                File.Delete(mail);
    }

    /// <summary>Keeps an uploaded log beside the mail that links to it.</summary>
    public void KeepLog(string name, byte[] bytes) =>
        File.WriteAllBytes(Prepare(Path.Combine("user_log", name)), bytes);

    private static string Head(string to, string subject) => $"From: {Sender}\n{To(to)}Subject: {subject}\n\n";

    private static string To(string address) => $"To: {address}\n";

    private string Prepare(string name)
    {
        var path = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}
