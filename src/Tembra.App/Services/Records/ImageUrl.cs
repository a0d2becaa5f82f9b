namespace Tembra.App.Services.Records;

/// <summary>A picture to download, and the file that it becomes.</summary>
public readonly record struct ImageUrl(string url, string path);
