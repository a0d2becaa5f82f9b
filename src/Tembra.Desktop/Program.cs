using Tembra.Desktop;

var hasPrompt = Prompt.Join();
try
{
    return new CommandLine(Launcher.Run).Execute(args);
}
catch (CommandLineException mistake)
{
    Console.Error.WriteLine($"tembra: {mistake.Message}");
    if (!hasPrompt)
        TellInWindow(mistake.Message);
}
catch (StartupException problem)
{
    Console.Error.WriteLine($"tembra: {problem.Message}");
    TellInWindow(problem.Message);
}
catch (Exception fault)
{
    Console.Error.WriteLine($"tembra: {fault}");
    TellInWindow($"Tembra had to stop: {fault.Message}");
}
return 1;

// Whoever starts from an icon sees no standard error. The system's box does not wrap a line that is wider than the
// screen.
static void TellInWindow(string message)
{
    unsafe
    {
        SDL_ShowSimpleMessageBox(
            SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR,
            "Tembra",
            message.Replace(": ", ":\n"),
            null
        );
    }
}
