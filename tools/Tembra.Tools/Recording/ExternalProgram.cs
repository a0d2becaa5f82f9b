using System.ComponentModel;
using System.Diagnostics;

namespace Tembra.Tools.Recording;

/// <summary>Runs a program that writes its sound to a file.</summary>
public static class ExternalProgram
{
    /// <param name="arguments">The arguments, given the path of the file to write.</param>
    public static byte[] Output(string program, string extension, Func<string, string[]> arguments)
    {
        var path = Path.Combine(Path.GetTempPath(), Guid.NewGuid() + extension);
        try
        {
            using var process = Process.Start(
                new ProcessStartInfo(program, arguments(path)) { RedirectStandardError = true }
            )!;
            var complaint = process.StandardError.ReadToEnd();
            process.WaitForExit();
            return process.ExitCode == 0 && File.Exists(path)
                ? File.ReadAllBytes(path)
                : throw new RecordingException($"{program} failed: {complaint.Trim()}");
        }
        catch (Win32Exception)
        {
            throw RecordingException.NotInstalled(program);
        }
        finally
        {
            File.Delete(path);
        }
    }
}
