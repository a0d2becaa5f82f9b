using Tembra.Desktop;

try
{
    return new CommandLine(Launcher.Run).Execute(args);
}
catch (StartupException problem)
{
    Console.Error.WriteLine($"tembra: {problem.Message}");
    return 1;
}
