/*
 * Runs a count in two phases: cubes are laid until FirstDragCount is reached, then taken back
 * until SecondDragCount are left. ObjPlacedCount ties the steps together, being the number of
 * cubes that count and, less one, the index of the last cube. Two flags tell the phase, and the
 * colliders are switched along with them, so that either the pile or the row is open for dragging.
 * A cube from the row leaves through GetTopObjectFromStack and ends in ReturnToStack or in
 * placedObjectOnTable, which takes the drops of both phases.
 */
using Tembra.Games.Challenge.Sets.Cubes;

namespace Tembra.Games.Challenge.Game372;

/// <summary>
/// The child lays a number of cubes, takes some away again, and tells how many are left. The first challenge is shown.
/// </summary>
public sealed class Game372_ChallengeOverride : CubeCountingController
{
    private const float Waiting = 0.5f;

    /// <summary>The handle over the cubes on the table.</summary>
    public required SceneObject TargetObjToDrag;
    public required AudioClip ObjDraggedoTable;
    public required AudioClip ObjDraggedToPile;

    private bool isFirstPhaseOver;
    private bool isSecondPhaseOver;

    public override bool IsFirstPhaseOver => isFirstPhaseOver;
    public override bool IsSecondPhaseOver => isSecondPhaseOver;

    private bool IsTakingAway => isFirstPhaseOver && !isSecondPhaseOver;
    private Collider TableCollider => TargetObj.Require<Collider>();
    private Collider StackCollider => TargetObjToDrag.Require<Collider>();

    /// <summary>Lifts the cube that was laid last, which no longer counts from then on.</summary>
    public SceneObject? GetTopObjectFromStack()
    {
        // With nothing laid the index is -1, for which ElementAtOrDefault gives null, so an empty
        // row hands out no cube.
        if (Entry.TargetObject.ElementAtOrDefault(ObjPlacedCount - 1) is not { } cube)
            return null;

        // Counting down first keeps the carried cube out of the dimming. With 5 cubes laid, the
        // one at index 4 is lifted, the count becomes 4, and indexes 0 to 3 are dimmed.
        ObjPlacedCount--;
        effectManagerInstance.PickUp(cube);
        CubesFadeOut();
        return cube;
    }

    public void ReturnToStack(SceneObject cube)
    {
        ObjPlacedCount++;
        effectManagerInstance.PutDown(cube);
        CubeFadeIn();
        CubePulses();
    }

    public override void placedObjectOnTable(SceneObject DragObj)
    {
        // Comes before the phase is looked at, so a drop of either kind pauses the timeline.
        PauseTimeline();
        if (IsTakingAway)
        {
            SendToPile(DragObj);
            return;
        }

        AddCube(DragObj, ObjDraggedoTable);
        if (ObjPlacedCount != Entry.FirstDragCount)
            return;

        (isFirstPhaseOver, TableCollider.Enabled, StackCollider.Enabled) = (true, false, true);
        CubecolliderActivate();
        EndPhase(FirstQuetTime);
    }

    public override void StowCube(SceneObject cube)
    {
        base.StowCube(cube);
        PilePulse.pulse = !isFirstPhaseOver;
        if (!IsTakingAway)
            return;

        CubePulses();
        CubeFadeIn();
        cube.Active = false;
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        isFirstPhaseOver = isSecondPhaseOver = StackCollider.Enabled = false;
        TableCollider.Enabled = true;
        CubecolliderDeactivate();
        CubeFadeIn();
        CubePulseOff();
        CubesDeactivation();
    }

    protected override void OnQuestionAsked(int challenge)
    {
        PileCollider.Enabled = false;
        // Nothing is dragged in the shown challenge. Marking both phases as over keeps
        // IsTakingAway false, so OpenPhase opens neither the pile nor the row.
        if (challenge == 1)
            isFirstPhaseOver = isSecondPhaseOver = true;
    }

    protected override void OnUpdate()
    {
        // Holds back the base update in the first challenge until OnQuestionAsked has set the
        // flags.
        if (ChallengeId != 1 || isSecondPhaseOver)
            base.OnUpdate();
    }

    protected override void OpenPhase()
    {
        // Pile and table are open only while cubes are being laid. Afterwards this closes them,
        // and the rest of the method opens the row if cubes are still to be taken away.
        PileCollider.Enabled = PilePulse.pulse = TableCollider.Enabled = !isFirstPhaseOver;
        if (!IsTakingAway)
            return;

        StackCollider.Enabled = true;
        CubePulses();
        CubecolliderActivate();
    }

    private void SendToPile(SceneObject cube)
    {
        audioManagerInstance.PlayAudioClip(ObjDraggedToPile);
        // The count already fell when the cube was lifted. With 5 laid and 3 to be left, the first
        // drop finds 4 and the phase goes on, while the second finds 3 and ends it. For the same
        // reason ObjPlacedCount is now the index of the carried cube's own slot, which is emptied
        // below.
        isSecondPhaseOver = ObjPlacedCount == Entry.SecondDragCount;
        MoveObjToAPosition(cubePile.Position, cube, setOppVariable: !isSecondPhaseOver);
        (cube.Require<Collider>().Enabled, Entry.TargetObject[ObjPlacedCount]) = (false, null);
        if (!isSecondPhaseOver)
            return;

        CubeFadeIn();
        CubePulseOff();
        EndPhase(SecondQueTime);
        PileCollider.Enabled = TableCollider.Enabled = StackCollider.Enabled = false;
        CubecolliderDeactivate();
    }

    private void CubecolliderActivate() => EachCube(cube => cube.Require<Collider>().Enabled = true);

    private void CubecolliderDeactivate() => EachCube(cube => cube.Require<Collider>().Enabled = false);

    private void CubeFadeIn() => EachCube(cube => cube.Picture().Alpha = 1);

    private void CubePulses() => EachCube(cube => cube.Require<ObjPulse>().pulse = true);

    private void CubePulseOff() => EachCube(cube => cube.Require<ObjPulse>().pulse = false);

    /// <summary>Dims all but the cube that is carried.</summary>
    private void CubesFadeOut()
    {
        foreach (var cube in Cubes.Take(ObjPlacedCount))
            (cube.Picture().Alpha, cube.Require<ObjPulse>().pulse) = (Waiting, false);
    }

    /// <summary>
    /// Copies the sequence before the first change, so a change can't disturb the enumeration.
    /// </summary>
    private void EachCube(Action<SceneObject> change) => Cubes.ToList().ForEach(change);
}
