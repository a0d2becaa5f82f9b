using System.Globalization;
using System.Reflection;

namespace Tembra.App.Spares;

/// <summary>An operation of a component that a timeline clip names by a key, and calls with a text.</summary>
public sealed record EventInvocationInfo(string Key, Component TargetBehaviour, MethodInfo MethodInfo)
{
    /// <exception cref="InvalidOperationException">The key names nothing on the object.</exception>
    public static EventInvocationInfo GetInvocationInfo(string key, SceneObject? target, bool takesArgument)
    {
        int point = key.LastIndexOf('.');
        if (point <= 0 || point == key.Length - 1)
            throw new InvalidOperationException("Unable to parse callback method: " + key);
        if (!target.IsAlive())
            throw new InvalidOperationException("No target set for key " + key);

        var (typeName, methodName) = (key[..point], key[(point + 1)..]);
        var component =
            target.Components.FirstOrDefault(candidate => candidate.GetType().FullName == typeName)
            ?? throw new InvalidOperationException($"Unable to find target behaviour: key {key} typename {typeName}");
        var method =
            Array.Find(
                component.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance),
                candidate =>
                    candidate.Name == methodName
                    && candidate.ReturnType == typeof(void)
                    && candidate.GetParameters().Length == (takesArgument ? 1 : 0)
            ) ?? throw new InvalidOperationException($"Method {methodName} not found in {component.GetType().Name}");
        return new(key, component, method);
    }

    /// <summary>Calls the operation, with the text converted to its parameter's type if it has one.</summary>
    public void Invoke(string text)
    {
        if (MethodInfo.GetParameters() is not [var parameter])
            InvokeMethod();
        else if (Convert(text, parameter.ParameterType) is { } argument)
            InvokeMethod(argument);
        else
            Log.Info($"Could not parse argument value {text} for method {MethodInfo.Name}. Ignoring");
    }

    private void InvokeMethod(params object[] arguments)
    {
        try
        {
            MethodInfo.Invoke(TargetBehaviour, arguments);
        }
        catch (TargetInvocationException failure)
        {
            Log.Error($"Exception while executing timeline event {MethodInfo.Name} {failure.InnerException}");
        }
    }

    /// <summary>A text that does not parse gives zero or false; a type that is not supported gives null.</summary>
    private static object? Convert(string text, Type type) =>
        type == typeof(string) ? text
        : type == typeof(int) ? Parse<int>(text)
        : type == typeof(float) ? Parse<float>(text)
        : type == typeof(bool) ? Parse<bool>(text)
        : type.IsEnum ? Enum.ToObject(type, Parse<int>(text))
        : null;

    private static T Parse<T>(string text)
        where T : struct, IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : default;
}
