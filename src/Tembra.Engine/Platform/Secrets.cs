using System.Security.Cryptography;
using System.Xml;
using Microsoft.AspNetCore.DataProtection;

namespace Tembra.Engine.Platform;

/// <summary>
/// Credentials that outlive the run, encrypted with keys that only this user of the computer can read.
/// </summary>
public static class Secrets
{
    private static Store Values => GameLoop.Current.Service<Store>();

    /// <summary>The secret, or empty text when there is none or it can no longer be decrypted.</summary>
    public static string Get(string key)
    {
        try
        {
            return Values.Get(key) is { } sealedText ? Values.Protector(key).Unprotect(sealedText) : "";
        }
        catch (CryptographicException)
        {
            return "";
        }
    }

    /// <summary>Saves at once. Empty text deletes the secret.</summary>
    public static void Set(string key, string? secret)
    {
        if (string.IsNullOrEmpty(secret))
            Values.Remove(key);
        else
            Values.Set(key, Values.Seal(key, secret));
        Values.Save();
    }

    public static void Delete(string key) => Set(key, null);

    private sealed class Store() : KeyValueFile("secrets.json")
    {
        private IDataProtectionProvider? provider;

        private static string KeyFolder => Path.Combine(Host.Current.DataFolder, "keys");

        public IDataProtector Protector(string key) => (provider ??= OpenKeyRing()).CreateProtector(key);

        /// <summary>
        /// Keys that cannot be read open no secret any more, and would keep every new one from being sealed.
        /// </summary>
        public string Seal(string key, string secret)
        {
            try
            {
                return Protector(key).Protect(secret);
            }
            catch (CryptographicException error) when (error.InnerException is XmlException)
            {
                Directory.Delete(KeyFolder, recursive: true);
                provider = null;
                return Protector(key).Protect(secret);
            }
        }

        private static IDataProtectionProvider OpenKeyRing() =>
            DataProtectionProvider.Create(
                PrivateFolder.Create(KeyFolder),
                keys =>
                {
                    keys.SetApplicationName(nameof(Secrets));
                    if (OperatingSystem.IsWindows())
                        keys.ProtectKeysWithDpapi();
                }
            );
    }
}
