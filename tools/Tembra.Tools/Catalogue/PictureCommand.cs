/*
 * Takes a name, a topic and two nouns from the command line and carries them into a picture file
 * and a source file. Add checks the input first, then has Extract fetch a drawing through EmojiSet
 * where one is needed, and lets Enter write the entry last. A FormatException or IOException on
 * the way becomes a message and exit code 1.
 */
using System.CommandLine;
using Tembra.Art.Things;

namespace Tembra.Tools.Catalogue;

/// <summary>Adds a thing to the catalogue: its picture file, and one line in the file of its topic.</summary>
public sealed class PictureCommand : Command
{
    /// <summary>
    /// Serves both to write an entry and to recognise the existing ones, so it must match the topic
    /// files to the space.
    /// </summary>
    private const string EntryStart = "    public static readonly Thing ";

    public PictureCommand()
        : base("picture", "Add a thing to the catalogue: picture PolarBear Animals \"polar bear\" \"el oso polar\".")
    {
        var name = new Argument<string>("NAME") { Description = "Its field in Pictures, such as PolarBear." };
        var topic = new Argument<Topic>("TOPIC");
        var english = new Argument<string>("ENGLISH") { Description = "\"zebra\", \"mouse/mice\" or \"some milk\"." };
        var spanish = new Argument<string>("SPANISH") { Description = "\"la cebra\" or \"el robot/robots\"." };
        var from = new Option<string>("--from")
        {
            Description = "Its name in Noto Emoji, if that is not NAME. For a drawing of our own, save the SVG first.",
        };
        foreach (var argument in new Argument[] { name, topic, english, spanish })
            Arguments.Add(argument);
        Options.Add(from);
        SetAction(line =>
        {
            try
            {
                Add(
                    line.GetRequiredValue(name),
                    line.GetValue(topic),
                    line.GetRequiredValue(english),
                    line.GetRequiredValue(spanish),
                    line.GetValue(from)
                );
                return 0;
            }
            catch (Exception problem) when (problem is FormatException or IOException)
            {
                Console.Error.WriteLine(problem.Message);
                return 1;
            }
        });
    }

    private static void Add(string name, Topic topic, string english, string spanish, string? from)
    {
        if (name is not [>= 'A' and <= 'Z', ..] || !name.All(char.IsAsciiLetterOrDigit))
            throw new FormatException($"\"{name}\" is not a name like PolarBear.");
        if (typeof(Pictures).GetField(name) is not null)
            throw new FormatException($"Pictures.{name} is there already.");
        // Parsed before anything is written, so a noun that is rejected leaves the files as they
        // were. The results are used only for the forms printed at the end, which let the user
        // check articles and plurals.
        var (inEnglish, inSpanish) = (EnglishNoun.Parse(english), SpanishNoun.Parse(spanish));

        var picture = Path.Combine(Assets.Shipped.Folder, Thing.FileOf(name));
        // A picture that is already there is kept unless --from asks for another. Without --from,
        // the emoji's name is the picture's file name without its extension.
        if (from is not null || !File.Exists(picture))
            File.WriteAllText(picture, Extract(from ?? Path.GetFileNameWithoutExtension(picture)));
        Enter(topic, $"{EntryStart}{name} = new(Topic.{topic}, \"{english}\", \"{spanish}\");");
        Console.WriteLine(
            $"Pictures.{name}: {inEnglish.A}, {inEnglish.ThePlural}; {inSpanish.A}, {inSpanish.ThePlural}"
        );
    }

    private static string Extract(string emoji)
    {
        var set = new EmojiSet();
        // Alike means sharing a whole part between hyphens: "polar-bear" finds "bear" and
        // "teddy-bear", the shortest first. The query runs only if the message below needs it.
        var alike = set
            .Names.Where(other => emoji.Split('-').Any(other.Split('-').Contains))
            .OrderBy(other => other.Length);
        return set.Svg(emoji)
            ?? throw new FormatException(
                $"Noto Emoji has no \"{emoji}\". Similar names: {string.Join(", ", alike.Take(20).DefaultIfEmpty("none"))}."
            );
    }

    /// <summary>
    /// Entries are in alphabetical order, and git merges these files line by line, so branches do not clash.
    /// </summary>
    private static void Enter(Topic topic, string entry)
    {
        var path = Path.Combine(Assets.Shipped.Folder, "../src/Tembra.Art/Things/Catalogue", $"{topic}.cs");
        var lines = File.ReadAllLines(path).ToList();
        // All entries begin alike, so the comparison comes down to the names: PolarBear goes
        // before Rabbit. The closing brace takes an entry that sorts after all others, so the file
        // needs a line that is just "}".
        var next = lines.FindIndex(line =>
            line == "}" || (line.StartsWith(EntryStart) && string.CompareOrdinal(line, entry) > 0)
        );
        lines.Insert(next, entry);
        File.WriteAllText(path, string.Join('\n', lines) + '\n');
    }
}
