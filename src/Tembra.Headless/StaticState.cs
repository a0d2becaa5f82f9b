using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tembra.Headless;

/// <summary>
/// Gives each test the application's statics as a fresh process has them: writable fields get their first values
/// back, and collections that began empty are emptied.
/// </summary>
internal static class StaticState
{
    private const BindingFlags OwnStatics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Lazy<List<Action>> Restorers = new(Record);

    public static void Reset() => Restorers.Value.ForEach(restore => restore());

    private static List<Action> Record() =>
        [
            .. Directory
                .EnumerateFiles(AppContext.BaseDirectory, "Tembra.*.dll")
                .Select(file => Path.GetFileNameWithoutExtension(file))
                .Where(name => (name == "Tembra.App" || name.StartsWith("Tembra.Games")) && !name.EndsWith(".Tests"))
                .SelectMany(name => Assembly.Load(name).GetTypes())
                .Where(type => !type.ContainsGenericParameters && !IsGenerated(type))
                .SelectMany(type => type.GetFields(OwnStatics))
                .Where(field => !field.IsLiteral)
                .SelectMany(RestorersOf),
        ];

    private static bool IsGenerated(Type type) =>
        type.IsDefined(typeof(CompilerGeneratedAttribute)) || type.FullName!.Contains('<');

    private static IEnumerable<Action> RestorersOf(FieldInfo field)
    {
        // Reading a field runs its class's initializers, so constants that cannot change are left unread.
        if (field.IsInitOnly && !field.FieldType.IsAssignableTo(typeof(IEnumerable)))
            yield break;

        var first = field.GetValue(null);
        if (!field.IsInitOnly)
            yield return () => field.SetValue(null, first);
        if (first is IEnumerable items && first.GetType().GetMethod("Clear", Type.EmptyTypes) is { } clear)
            if (!items.GetEnumerator().MoveNext())
                yield return () => clear.Invoke(first, null);
    }
}
