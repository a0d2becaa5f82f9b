namespace Tembra.App.Services.Records;

/// <summary>A picture to download, and the file that it becomes.</summary>
public readonly record struct ImageUrl(string url, string path)
{
    /// <summary>Whether it may stay on the device only while the signed-in adult's record names it.</summary>
    public bool IsOfPerson { get; init; }
}
