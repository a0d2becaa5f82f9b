using System.Reflection;

namespace Tembra.App.Screens;

/// <summary>Marks the class that is the screen of a state. Nothing else is needed for the router to find it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ScreenOfAttribute(UIState state) : Attribute
{
    public UIState State => state;
}

/// <summary>The screen table: which class shows which state.</summary>
public static class CPScreensFolio
{
    private static readonly Dictionary<UIState, Type> Screens = typeof(BaseState)
        .Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(BaseState)))
        .SelectMany(type => type.GetCustomAttributes<ScreenOfAttribute>().Select(screen => (screen.State, type)))
        .ToDictionary();

    public static Type? GetScreen(UIState state) => Screens.GetValueOrDefault(state);
}
