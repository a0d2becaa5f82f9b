namespace Tembra.App.Tests.Core;

/// <summary>A system on which the user gives every request the same answer, or none.</summary>
internal sealed class AskedPermissions : IPermissions
{
    private readonly HashSet<string> granted;

    public AskedPermissions(params string[] alreadyGranted)
    {
        granted = [.. alreadyGranted];
        Host.Current.Provide<IPermissions>(this);
    }

    public PermissionAnswer? Answer { get; init; }

    /// <summary>What was asked for, without the system's prefix.</summary>
    public List<string> Asked { get; } = [];

    public bool IsGranted(string permission) => granted.Contains(Short(permission));

    public void Request(string permission, Action<PermissionAnswer>? answered)
    {
        Asked.Add(Short(permission));
        if (Answer == PermissionAnswer.Granted)
            granted.Add(Short(permission));
        if (Answer is { } answer)
            answered?.Invoke(answer);
    }

    private static string Short(string permission) => permission.Replace("android.permission.", "");
}
