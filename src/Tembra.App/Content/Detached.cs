namespace Tembra.App.Content;

/// <summary>Runs work that must reach its end even when the screen that waits for it closes.</summary>
internal static class Detached
{
    public static Task<T> Run<T>(Func<Task<T>> work)
    {
        Task<T>? task = null;
        Routine.Start(() => task = work());
        return task!;
    }

    public static Task Run(Func<Task> work)
    {
        Task? task = null;
        Routine.Start(() => task = work());
        return task!;
    }
}
