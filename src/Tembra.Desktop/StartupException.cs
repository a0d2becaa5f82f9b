namespace Tembra.Desktop;

/// <summary>A reason why the application cannot start, worded for whoever started it.</summary>
internal sealed class StartupException(string message) : Exception(message);
