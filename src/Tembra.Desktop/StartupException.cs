namespace Tembra.Desktop;

/// <summary>A reason why the application cannot start, worded for whoever started it.</summary>
internal sealed class StartupException(string message) : Exception(message);

/// <summary>A mistake in the program's arguments, which only somebody at a prompt can make.</summary>
internal sealed class CommandLineException(string message) : Exception(message);
