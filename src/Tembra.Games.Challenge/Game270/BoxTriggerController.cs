namespace Tembra.Games.Challenge.Game270;

/// <summary>
/// Rides in a box: at a drop point its toy falls in, and at the end of the belt the row starts again, empty.
/// </summary>
public sealed class BoxTriggerController : Component
{
    private const float FastBelt = 3;
    private const float FastFall = 1.4f;

    public required Animator toyAnim;
    public required SceneObject boxParentToMove;
    public required SceneObject dropPoint;
    public required SceneObject endOfBelt;

    private DynamicObjSpawner objSpawnerObj = null!;

    protected override void OnEnable() => objSpawnerObj = World.Find<DynamicObjSpawner>()!;

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner == endOfBelt)
            (boxParentToMove.Position, toyAnim.Owner.Active) = (objSpawnerObj.boxSpawnTransform.Position, false);
        else if (other.Owner == dropPoint)
        {
            objSpawnerObj.sfxAudioSource?.PlayOneShot(objSpawnerObj.toyDropsfxClip);
            toyAnim.Speed = objSpawnerObj.speed > FastBelt ? FastFall : 1;
            toyAnim.Owner.Active = toyAnim.Enabled = true;
        }
    }
}
