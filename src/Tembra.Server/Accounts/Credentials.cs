using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Identity;
using Microsoft.Extensions.Options;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Accounts;

/// <summary>Passwords, temporary passwords, sign-on codes and tokens. Only their hashes are stored.</summary>
internal sealed class Credentials(Database db, BackendOptions options)
{
    private const int ShortestPassword = 6;
    private const int TemporaryPasswordLength = 10;
    private const string EasilyReadCharacters = "abcdefghjkmnpqrstuvwxyz23456789";
    private static readonly TimeSpan TemporaryPasswordLife = TimeSpan.FromHours(1);

    private readonly PasswordHasher<Credentials> hasher = new(
        Options.Create(new PasswordHasherOptions { IterationCount = options.PasswordIterations })
    );

    public static string NewSecret() => RandomNumberGenerator.GetHexString(48, lowercase: true);

    public string Hash(string password) => hasher.HashPassword(this, password);

    /// <summary>The id of the active account with this address, or 0.</summary>
    public int FindAccount(string email) =>
        db.Number($"SELECT id FROM users JOIN credentials ON user_id = id WHERE email = {email.Trim()} AND is_active");

    public bool IsPassword(int userId, string password) =>
        Matches(db.First($"SELECT password_hash AS hash FROM credentials WHERE user_id = {userId}"), password);

    /// <summary>One that would last longer than its life was written before the clock was set back.</summary>
    /// <exception cref="Refusal">It was, but has run out. Whoever knows it may know that as well.</exception>
    public bool IsTemporaryPassword(int userId, string password)
    {
        var stored = db.First(
            $"SELECT reset_hash AS hash, reset_expires AS expires FROM credentials WHERE user_id = {userId} AND reset_hash IS NOT NULL"
        );
        if (!Matches(stored, password))
            return false;

        var left = DateTimeOffset.FromUnixTimeSeconds(Convert.ToInt64(stored!["expires"])) - options.Time.GetUtcNow();
        return left > TimeSpan.Zero && left <= TemporaryPasswordLife
            ? true
            : throw Refusal.SignIn(
                "Your temporary password has run out. \"Forgot your password?\" on the login page gets you a new one."
            );
    }

    /// <summary>The real password keeps working, so that asking for a reset cannot lock anybody out.</summary>
    public string IssueTemporaryPassword(int userId)
    {
        var password = RandomNumberGenerator.GetString(EasilyReadCharacters, TemporaryPasswordLength);
        var expires = (options.Time.GetUtcNow() + TemporaryPasswordLife).ToUnixTimeSeconds();
        db.Execute(
            $"UPDATE credentials SET reset_hash = {Hash(password)}, reset_expires = {expires} WHERE user_id = {userId}"
        );
        return password;
    }

    /// <summary>
    /// Replaces the password, and signs the user out everywhere but where they hold the kept token. Sign-on links end
    /// too.
    /// </summary>
    public void SetPassword(int userId, string password, string keptToken = "")
    {
        if (password.Length < ShortestPassword)
            throw Refusal.Invalid($"Your password must be at least {ShortestPassword} characters.");

        db.Execute(
            $"UPDATE credentials SET password_hash = {Hash(password)}, reset_hash = NULL, reset_expires = NULL WHERE user_id = {userId}"
        );
        db.Execute($"DELETE FROM tokens WHERE user_id = {userId} AND hash <> {Digest(keptToken)}");
        RevokeSignOnCodes(userId);
    }

    /// <summary>For when the owner of an account may have changed, and with it who holds its links.</summary>
    public void RevokeSignOnCodes(int userId) => db.Execute($"DELETE FROM sign_on_codes WHERE user_id = {userId}");

    public void AddSignOnCode(string service, string code, int userId) =>
        db.Execute($"INSERT INTO sign_on_codes (service, hash, user_id) VALUES ({service}, {Digest(code)}, {userId})");

    /// <summary>The id of the active account that the code signs in, or 0.</summary>
    public int FindSignOnCode(string service, string code) =>
        db.Number(
            $"SELECT id FROM sign_on_codes JOIN users ON id = user_id WHERE service = {service} AND hash = {Digest(code)} AND is_active"
        );

    public string IssueToken(int userId)
    {
        var token = NewSecret();
        db.Execute($"INSERT INTO tokens (hash, user_id) VALUES ({Digest(token)}, {userId})");
        return token;
    }

    public Caller? Identify(string token) =>
        db.First($"SELECT id, role FROM tokens JOIN users ON id = user_id WHERE hash = {Digest(token)} AND is_active")
            is { } user
            ? new Caller(user.Int("id"), user.Text("role"), token)
            : null;

    public void Revoke(string token) => db.Execute($"DELETE FROM tokens WHERE hash = {Digest(token)}");

    private bool Matches(Row? stored, string password)
    {
        try
        {
            return stored is not null
                && hasher.VerifyHashedPassword(this, stored.Text("hash"), password)
                    != PasswordVerificationResult.Failed;
        }
        catch (FormatException)
        {
            // The hash is damaged. A temporary password has one of its own.
            return false;
        }
    }

    private static string Digest(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
