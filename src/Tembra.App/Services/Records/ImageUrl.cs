namespace Tembra.App.Services.Records;

/// <summary>A picture to download, and the file that it becomes.</summary>
public readonly record struct ImageUrl(string url, string path)
{
    /// <summary>Whether it takes the place of earlier pictures of the same person.</summary>
    public bool IsOfPerson { get; init; }
}
