namespace Tembra.Tools;

/// <summary>Finds the tool's commands, shot sources and benchmarks, so that none is listed by hand.</summary>
public static class Discovery
{
    public static IEnumerable<T> CreateAll<T>() =>
        typeof(Discovery)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .Select(type => (T)Activator.CreateInstance(type)!);
}
