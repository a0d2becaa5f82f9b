/*
 * Runs a command within the test's own process, catches what it writes to the console, and fails
 * the test unless it returns 0.
 */
using System.CommandLine;

namespace Tembra.Tools.Tests;

internal static class Printed
{
    public static string By(Command command, params string[] arguments)
    {
        var (usual, output) = (Console.Out, new StringWriter());
        Console.SetOut(output);
        try
        {
            Assert.Equal(0, command.Parse(arguments).Invoke());
        }
        finally
        {
            // The console's writer belongs to the whole process, so it is put back even when the
            // command or the assertion throws.
            Console.SetOut(usual);
        }
        return output.ToString();
    }
}
