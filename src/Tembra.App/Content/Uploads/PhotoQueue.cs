using Tembra.App.Teachers;

namespace Tembra.App.Content.Uploads;

/// <summary>Photos of new children that the backend does not have yet: the latest of each child.</summary>
public sealed class PhotoQueue() : UploadPass<UnsentPhoto>("PhotoQueue ex: ")
{
    private readonly RecordFileQueue<UnsentPhoto> queue = new(
        "unsentphoto",
        record => record.child_id is not 0 and var child ? child : null
    );

    public override IReadOnlyList<UnsentPhoto> Pending => queue.Records;

    /// <summary>Sends a photo at once. It is queued first, so that it outlives a crash.</summary>
    public void AddAndSend(Child child, NewPhoto photo)
    {
        queue.Add(
            new()
            {
                child_id = child.id,
                replaces = SafeFileName.Of(child.picture_path),
                picture = ImageCodec.ToPng(photo.Picture),
            }
        );
        FlushData();
    }

    /// <summary>
    /// The child's picture has changed, but not by a newer photo: in another class it may be drawn anew.
    /// </summary>
    public void Follow(Child before, Child after)
    {
        if (Pending.FirstOrDefault(photo => photo.child_id == after.id && IsDue(photo, before)) is not { } waiting)
            return;
        waiting.replaces = SafeFileName.Of(after.picture_path);
        queue.Add(waiting);
    }

    /// <summary>It waits for the adult who knows the child, and gives way to a photo taken since.</summary>
    protected override async Task Send(UnsentPhoto entry)
    {
        if (dataController.user?.getChild(entry.child_id) is not { } child)
            return;

        if (IsDue(entry, child) && ImageCodec.Decode(entry.picture) is { } picture)
        {
            // Signed out, somebody else's child, too much at once, trouble at the backend: all of it can pass.
            var failure = await new NewPhoto(picture).Upload(child.id);
            if (failure is { Undelivered: not null } or { statusCode: 0 or 401 or 403 or 429 or >= 500 })
                return;
            failure?.ReportFailure();
        }
        queue.Remove(entry);
    }

    /// <summary>Whether the child has got no other photo since.</summary>
    private static bool IsDue(UnsentPhoto photo, Child child) => SafeFileName.Of(child.picture_path) == photo.replaces;
}
