using Tembra.Games.Challenge.Sets.Cubes;

namespace Tembra.Games.Challenge.Game371;

/// <summary>The child lays one number of cubes, then more of them, and tells how many there are in all.</summary>
public sealed class Game371_ChallangeOverrideScript : CubeCountingController
{
    public required AudioClip ObjDragoTable;

    private bool isFirstPhaseOver;
    private bool isSecondPhaseOver;

    public override bool IsFirstPhaseOver => isFirstPhaseOver;
    public override bool IsSecondPhaseOver => isSecondPhaseOver;

    public override void placedObjectOnTable(SceneObject DragObj)
    {
        AddCube(DragObj, ObjDragoTable);
        if (ObjPlacedCount == Entry.FirstDragCount)
        {
            isFirstPhaseOver = true;
            EndPhase(FirstQuetTime);
        }
        else if (ObjPlacedCount == Entry.SecondDragCount)
        {
            (isSecondPhaseOver, PileCollider.Enabled) = (true, false);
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
        isFirstPhaseOver = isSecondPhaseOver = false;
    }

    protected override void OpenPhase() => PilePulse.pulse = PileCollider.Enabled = true;
}

/// <summary>The script of the pile and of the number options.</summary>
public sealed class Game371_InteractionOverrideScript : CubeInteraction<Game371_ChallangeOverrideScript>;
