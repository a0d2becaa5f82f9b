namespace Tembra.Server.Catalogue;

/// <summary>
/// A PNG that is drawn when it is asked for, on a server thread. The application caches it under its name.
/// </summary>
public sealed record ServedPicture(string Name, Func<byte[]> Draw);

/// <summary>
/// The pictures that classes and schools can have, numbered from 1, and the drawn faces of children without a photo.
/// </summary>
public sealed record SchoolPictures(
    IReadOnlyList<ServedPicture> Classes,
    IReadOnlyList<ServedPicture> Schools,
    IReadOnlyList<ServedPicture> Portraits
);
