/*
 * Turns taps and drags on one object into moves of the game; its tag decides which of the two it
 * answers to. A dragged photo shrinks on PickUp, and Drop then glides it home or records it
 * against a bucket. The records lie in the controller's DropZoneGame596s, so a newly dropped photo
 * can find the one already in its bucket and send it home.
 */
namespace Tembra.Games.Challenge.Game596;

/// <summary>
/// By its tag, a photo to put in a bucket, the green button, or one of the photos to choose from at the end.
/// </summary>
public sealed class Game596_InteractionManagerOverride : GameOption<Game596_ChallengeControllerOverride>
{
    /// <summary>Marks where a photo lies in a bucket, beside it under its parent.</summary>
    public const string PhotoPlace = "Place of the photo";

    private const float HeldScale = 0.7f;
    private const float _moveSpeed = 17;
    private const double GlideTime = 0.8;

    protected override bool IsDraggable => Owner.Tag is not (FocusTags.ExtraOptions or FocusTags.ExtraOptionsOS);

    /// <summary>
    /// A draggable photo ignores taps, so what passes the guard has one of the two extra tags.
    /// ExtraOptions ends the game with the tapped photo; the other hands in the buckets, and only
    /// once they are full.
    /// </summary>
    public override void Tap()
    {
        if (IsDraggable || !Owner.Require<Collider>().Enabled)
            return;
        if (Owner.Tag == FocusTags.ExtraOptions)
            Game.EndGamePlay(Owner);
        else if (Game.AreBucketsFull && StaticGameValues.CanClickGameOptions)
        {
            Game.CheckDDAnswer(sequanceId);
            Game.greenButtonParent.GreenButtonPressed();
        }
    }

    public void GoHome() => StartRoutine(ResetObjectPlacement);

    public async Task GoInto(SceneObject bucket)
    {
        _ = Owner.ScaleTo(HeldScale, GlideTime);
        await Owner.MoveTo(PlaceIn(bucket), GlideTime);
        audioManagerInstance.PlayAudioClip(Sounds.Drop);
    }

    protected override void PickUp()
    {
        // A glide home that is still running would go on writing position and scale against the
        // hand.
        StopAllRoutines();
        base.PickUp();
        Owner.Scale = new Vector2(HeldScale);
    }

    protected override bool CountsAsDropZone(SceneObject other) => Option?.IndexOfTarget(other) >= 0;

    /// <summary>Whoever carries a photo right to the trouble says that it helps.</summary>
    protected override SceneObject? FindDropZone() =>
        Game.Trouble?.IsPulledOnto() == true ? Game.GreenBucket : base.FindDropZone();

    protected override void Drop(SceneObject? zone)
    {
        // The photo's old entry goes first. Otherwise a photo dropped back into its own bucket
        // would be found there by RemovePhotoFromBucket and sent home.
        UpdatePhotoState();
        if (zone is null)
            GoHome();
        else
            FillBucket(zone);
        effectManagerInstance.ResetLayerOfOption(Owner);
        Game.AcceptOptionInput();
    }

    private void UpdatePhotoState() => Game.DropZoneGame596s.RemoveAll(placed => placed.DropPhoto == Owner);

    private void FillBucket(SceneObject bucket)
    {
        RemovePhotoFromBucket(bucket);
        AddPhotoToBucket(bucket);
    }

    /// <summary>
    /// The place is looked up under the bucket's parent, so a bucket must have one.
    /// </summary>
    private static Vector2 PlaceIn(SceneObject bucket) => bucket.Parent!.Part(PhotoPlace).Position;

    private void AddPhotoToBucket(SceneObject bucket)
    {
        Owner.Position = PlaceIn(bucket);
        Game.AddDropZone(Owner, bucket);
        audioManagerInstance.PlayAudioClip(Sounds.Drop);
    }

    private void RemovePhotoFromBucket(SceneObject bucket)
    {
        if (Game.DropZoneGame596s.Find(placed => placed.DropZone == bucket) is not { } other)
            return;
        Game.DropZoneGame596s.Remove(other);
        other.DropPhoto.Require<Game596_InteractionManagerOverride>().GoHome();
    }

    /// <summary>
    /// Home is the parent's origin. Each step shrinks what is left, not the starting distance: from
    /// 8, parts of 0.5 and 1 give 4 and then 0. The time grows with the distance, so 8.5 away takes
    /// 8.5 / 17 = 0.5.
    /// </summary>
    private Task ResetObjectPlacement() =>
        VisualEffetManager.Blend(
            Owner,
            Owner.LocalPosition.Length() / _moveSpeed,
            part =>
                (Owner.LocalPosition, Owner.Scale) = (
                    Owner.LocalPosition * (1 - part),
                    Vector2.Lerp(Owner.Scale, Vector2.One, part)
                )
        );
}
