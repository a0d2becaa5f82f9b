/*
 * Turns the platform's verdict on a server's certificate into acceptance or into an exception
 * whose message a user can read. Connections installs Pass as the validation callback of both its
 * clients, so it runs in each TLS handshake. What it throws becomes the base exception of the
 * failed request, from which Transfer takes the message and the fault.
 */
using System.Globalization;
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Tembra.Engine.Net;

/// <summary>Trusts exactly the servers that the system trusts, and says of the others what is wrong.</summary>
internal static class CertificateCheck
{
    private const string ByThisClock = ", if this computer's date is right";

    /// <summary>
    /// Throws where it could return false, because false would fail the handshake without these
    /// words. Distinct keeps two links of a chain with the same status from repeating a phrase.
    /// </summary>
    public static bool Pass(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None
            ? true
            : throw new WebFaultException(
                WebFault.Certificate,
                $"The server's certificate {string.Join(", and ", Faults(chain, errors).Distinct())}."
            );

    private static IEnumerable<string> Faults(X509Chain? chain, SslPolicyErrors errors)
    {
        if (errors.HasFlag(SslPolicyErrors.RemoteCertificateNotAvailable))
            yield return "is missing";
        if (errors.HasFlag(SslPolicyErrors.RemoteCertificateNameMismatch))
            yield return "is for another address";
        if (chain is null)
            yield break;
        // Chain errors have no phrase of their own above; the status of each link tells what they
        // are.
        foreach (var link in chain.ChainElements)
        foreach (var status in link.ChainElementStatus)
            yield return Describe(status.Status, link.Certificate, chain.ChainPolicy.VerificationTime);
    }

    /// <summary>
    /// NotTimeValid covers both ends of the validity period, so the guarded arm must come first.
    /// Otherwise a certificate that starts tomorrow would be said to have expired.
    /// </summary>
    private static string Describe(X509ChainStatusFlags status, X509Certificate2 certificate, DateTime now) =>
        status switch
        {
            X509ChainStatusFlags.NotTimeValid when now < certificate.NotBefore =>
                $"is valid only from {InWords(certificate.NotBefore)}{ByThisClock}",
            X509ChainStatusFlags.NotTimeValid => $"expired on {InWords(certificate.NotAfter)}{ByThisClock}",
            X509ChainStatusFlags.UntrustedRoot or X509ChainStatusFlags.PartialChain =>
                "is from an authority that this computer does not know",
            _ => $"is not valid ({status})",
        };

    private static string InWords(DateTime day) => day.ToString("MMMM d, yyyy", CultureInfo.InvariantCulture);
}
