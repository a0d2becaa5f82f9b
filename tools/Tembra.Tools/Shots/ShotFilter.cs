using System.IO.Enumeration;

namespace Tembra.Tools.Shots;

/// <summary>A name from the command line: a source, or <c>source/shot</c>, where <c>*</c> matches anything.</summary>
public sealed record ShotFilter(string Source, string Shot)
{
    private const string Anything = "*";

    public static ShotFilter All { get; } = new(Anything, Anything);

    /// <summary>A bare name that matches no source is looked for among the shots of every source.</summary>
    public static ShotFilter Parse(string name, IEnumerable<ShotSource> sources) =>
        name.Split('/', 2) is [var source, var shot] ? new(source, shot)
        : sources.Any(candidate => Matches(name, candidate.Name)) ? new(name, Anything)
        : new(Anything, name);

    public bool Wants(ShotSource source) => Matches(Source, source.Name);

    public bool Wants(Shot shot) => Matches(Shot, shot.Name);

    private static bool Matches(string pattern, string name) => FileSystemName.MatchesSimpleExpression(pattern, name);
}
