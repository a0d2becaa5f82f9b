using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Tembra.Headless;
using Tembra.Hosting;

namespace Tembra.Playtesting;

/// <summary>Finds everything that the application can say, without any list of it.</summary>
public static class SpokenLines
{
    private const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The art, the application and every family of games.</summary>
    public static IEnumerable<Assembly> Assemblies =>
        new[] { "Tembra.Art.dll", "Tembra.App.dll", "Tembra.Games*.dll" }
            .SelectMany(pattern => Directory.GetFiles(AppContext.BaseDirectory, pattern))
            .Select(Path.GetFileNameWithoutExtension)
            .Where(name => !name!.EndsWith(".Tests"))
            .Select(name => Assembly.Load(name!));

    /// <summary>The phrases of static lines, alone or in collections, and of every <see cref="ILineSource"/>.</summary>
    public static IEnumerable<Phrase> Declared()
    {
        var types = Assemblies
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.ContainsGenericParameters && type != typeof(Voice))
            .ToList();
        var fixedLines = types.SelectMany(StaticValues).SelectMany(LinesIn);
        var sources = types
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(ILineSource)))
            .Select(type => (ILineSource)Activator.CreateInstance(type)!);

        return InBothLanguages(fixedLines, Speaker.Narrator)
            .Concat(sources.SelectMany(source => InBothLanguages(source.Lines, source.Speaker)))
            .Distinct();
    }

    /// <summary>
    /// The phrases that a scene asks for as it is built and starts, and the first error that this logged.
    /// </summary>
    public static (IReadOnlySet<Phrase> Phrases, string? Error) Of(
        SceneRecipe scene,
        Action<IReadOnlySet<Phrase>>? whileLoaded = null
    )
    {
        using var host = new TestHost();
        host.ExpectError();
        Host.Current.Provide<IHardware>(new ComputerHardware(host.DataFolder));

        // Without a backend, the start scene goes straight on to the screens.
        SceneLoader.Catalog.Add(SceneRecipe.Of(Constants.CP_SCENE_NAME, () => { }));
        var phrases = Voice.AskedForBy(() => host.Load(scene));
        whileLoaded?.Invoke(phrases);
        return (phrases, host.Logged.Errors.FirstOrDefault());
    }

    private static IEnumerable<Phrase> InBothLanguages(IEnumerable<Line> lines, Speaker speaker) =>
        lines.SelectMany(line => Enum.GetValues<Language>().SelectMany(language => Phrase.Of(line, language, speaker)));

    private static IEnumerable<object?> StaticValues(Type type) =>
        type.GetFields(Statics)
            .Where(field => HoldsLines(field.FieldType))
            .Select(field => field.GetValue(null))
            .Concat(
                type.GetProperties(Statics)
                    .Where(property => HoldsLines(property.PropertyType))
                    .Select(property => property.GetValue(null))
            );

    private static bool HoldsLines(Type type) =>
        type == typeof(Line)
        || (type.IsArray ? HoldsLines(type.GetElementType()!) : type.GenericTypeArguments.Any(HoldsLines));

    private static IEnumerable<Line> LinesIn(object? value) =>
        value switch
        {
            Line line => [line],
            IDictionary table => LinesIn(table.Values),
            IEnumerable items and not string => items.Cast<object?>().SelectMany(LinesIn),
            ITuple tuple => Enumerable.Range(0, tuple.Length).SelectMany(i => LinesIn(tuple[i])),
            _ => [],
        };
}
