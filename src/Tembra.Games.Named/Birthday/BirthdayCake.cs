namespace Tembra.Games.Named.Birthday;

/// <summary>
/// A cake and the picture of whose it is. A child may count the candles with a finger, and pull what she sees here to the
/// balloon with its number.
/// </summary>
public sealed class BirthdayCake(SceneObject cake, SceneObject portrait) : Component
{
    private BirthdayGameManager birthdayManager = null!;
    private bool isHeld;

    protected override void OnCreate() => birthdayManager = World.Find<BirthdayGameManager>()!;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isHeld = Pointer.Target is null && (IsUnderFinger(cake) || IsUnderFinger(portrait));
        if (Pointer.IsDown && isHeld && IsUnderFinger(cake))
            birthdayManager.Count();
        if (Pointer.WentUp && isHeld)
            birthdayManager.Bring();
    }

    private static bool IsUnderFinger(SceneObject thing) =>
        thing.GetAllInChildren<SpriteRenderer>().Any(picture => picture.Bounds.Contains(Pointer.Position));
}
