/*
 * Keeps the ground going by laying its pieces again at the right end. The pieces share the state
 * in MoveBgAndPlatForm, where count tells which one comes next. The overlap with leftTargetObj
 * drives it all; the starting piece only sets the count, since the first middle piece already lies
 * behind it. Once the controller says that the end has started, EndGameReaction takes over.
 */
namespace Tembra.Games.Challenge.Game286;

/// <summary>
/// A piece of ground. On reaching the left end it has the next piece laid, or the end stone, or stops the machine.
/// </summary>
public sealed class PlatformSpawn : Component
{
    public const string StartingPiece = "Stoneside_L";

    private const double ArrivalTime = 2;

    private MoveBgAndPlatForm movebgandplatform = null!;
    private G286_OverrideScript g286OverrideManager = null!;

    public void BgParentSet(SceneObject ParentName) => movebgandplatform.endBG.Reparent(ParentName);

    protected override void OnCreate() =>
        (movebgandplatform, g286OverrideManager) = (
            World.Find<MoveBgAndPlatForm>()!,
            World.Find<G286_OverrideScript>()!
        );

    protected override void OnOverlapBegin(Collider other)
    {
        var ground = movebgandplatform;
        if (other.Owner != ground.leftTargetObj)
            return;
        if (Owner.Name == StartingPiece)
            ground.count = 1;
        else if (g286OverrideManager.hasEndGameStarted)
            Run(EndGameReaction);
        else
        {
            // With two middle pieces, index 1 is laid first; then count is 2, so the starting
            // piece is put away and index 0 comes round again.
            if (ground.count == ground.midObj.Length)
                (ground.platformParent.Part(StartingPiece).Active, ground.count) = (false, 0);
            Lay(ground.midObj[ground.count++]);
        }
    }

    private void Lay(SceneObject piece) =>
        (piece.Position, piece.Active) = (movebgandplatform.targetObj.Position, true);

    private async Task EndGameReaction()
    {
        var ground = movebgandplatform;
        if (Owner != ground.endStone)
        {
            Lay(ground.endStone);
            (ground.endBG.Parent, ground.endBG.Active) = (ground.endStone, true);
            return;
        }
        g286OverrideManager.Brake();
        // Play resumes the timeline that the arrival section paused, two seconds after the halt.
        await g286OverrideManager.WaitForSecondAsync(ArrivalTime);
        g286OverrideManager.timeLineControllerInstance.Play();
    }
}
