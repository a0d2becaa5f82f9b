using Spectre.Console;

namespace Tembra.Tools;

/// <summary>Shows on the error stream how far a long piece of work has come.</summary>
internal static class Progress
{
    /// <param name="work">Calls its argument after each step, from any thread.</param>
    public static void Show(string title, int steps, Action<Action> work)
    {
        if (steps > 0)
            AnsiConsole
                .Create(new AnsiConsoleSettings { Out = new AnsiConsoleOutput(Console.Error) })
                .Progress()
                .Start(progress =>
                {
                    var task = progress.AddTask(title, maxValue: steps);
                    work(() => task.Increment(1));
                });
    }
}
