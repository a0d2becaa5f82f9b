using System.CommandLine;
using System.Text.Json;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>What a booth runs: it records a phrase for each line read, and answers with a problem or an empty line.</summary>
public sealed class BoothCommand : Command
{
    public const string Verb = "voice-booth";

    public BoothCommand()
        : base(Verb)
    {
        Hidden = true;
        SetAction(_ => Run());
    }

    private static void Run()
    {
        var studio = new Studio();
        while (Console.ReadLine() is { } request)
            Console.WriteLine(Record(studio, JsonSerializer.Deserialize<Phrase>(request)!).ReplaceLineEndings(" "));
    }

    private static string Record(Studio studio, Phrase phrase)
    {
        try
        {
            ContentFolder.Save(phrase.AssetPath, studio.Record(phrase));
            return "";
        }
        catch (RecordingException failure)
        {
            return failure.IsMissingTool ? failure.Message : $"\"{phrase.Text}\": {failure.Message}";
        }
    }
}
