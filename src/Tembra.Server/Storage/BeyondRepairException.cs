namespace Tembra.Server.Storage;

/// <summary>
/// The records are damaged, and nothing can take their place. The message tells the user why, and what to do.
/// </summary>
internal sealed class BeyondRepairException(string message) : IOException(message);
