namespace Tembra.Engine.Platform;

public enum PermissionAnswer
{
    Granted,
    Denied,
    DeniedForGood,
}

/// <summary>The run-time permissions of a system that has them. Answers arrive on the main thread.</summary>
public interface IPermissions
{
    bool IsGranted(string permission);

    void Request(string permission, Action<PermissionAnswer>? answered);
}

/// <summary>The host's <see cref="IPermissions"/>. A host without any grants everything.</summary>
public static class Permissions
{
    public static bool IsGranted(string permission) => Host.Current.Find<IPermissions>()?.IsGranted(permission) ?? true;

    public static void Request(string permission, Action<PermissionAnswer>? answered = null)
    {
        if (Host.Current.Find<IPermissions>() is { } system)
            system.Request(permission, answered);
        else
            answered?.Invoke(PermissionAnswer.Granted);
    }
}
