using Tembra.Games.Challenge.Sets.Cubes;

namespace Tembra.Games.Challenge.Game371;

/// <summary>The child lays one number of cubes, then more of them, and tells how many there are in all.</summary>
public sealed class Game371_ChallangeOverrideScript : CubeCountingController
{
    public required AudioClip ObjDragoTable;

    private bool firstDragComplete;
    private bool DragObjComplete;

    public override bool IsFirstPhaseOver => firstDragComplete;
    public override bool IsSecondPhaseOver => DragObjComplete;

    public override void placedObjectOnTable(SceneObject DragObj)
    {
        AddCube(DragObj, ObjDragoTable);
        if (ObjPlacedCount == Entry.FirstDragCount)
        {
            firstDragComplete = true;
            EndPhase(FirstQuetTime);
        }
        else if (ObjPlacedCount == Entry.SecondDragCount)
        {
            (DragObjComplete, PileCollider.Enabled) = (true, false);
            EndPhase(SecondQueTime);
        }
    }

    public override void StowCube(SceneObject cube)
    {
        base.StowCube(cube);
        PilePulse.pulse = true;
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        firstDragComplete = DragObjComplete = false;
    }

    protected override void OpenPhase() => PilePulse.pulse = PileCollider.Enabled = true;
}

/// <summary>The script of the pile and of the number options.</summary>
public sealed class Game371_InteractionOverrideScript : CubeInteraction<Game371_ChallangeOverrideScript>;
