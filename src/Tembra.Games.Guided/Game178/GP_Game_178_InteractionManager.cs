namespace Tembra.Games.Guided.Game178;

/// <summary>An option that stops the hinting wiggle when the child takes it up.</summary>
public sealed class GP_Game_178_InteractionManager : GameOption<GP_Game_178_ChallengeController>
{
    /// <summary>From the shore down.</summary>
    private const float TopOfTown = -0.9f;

    /// <summary>The right place is part of the town wherever a child puts it down there, and moves onto its plot.</summary>
    protected override SceneObject? FindDropZone() =>
        Option is { IsCorrect: true } found && Pointer.Position.Y < TopOfTown
            ? found.targetObjData[0].targetObject
            : base.FindDropZone();

    protected override void PickUp()
    {
        Game.ResetWiggleClip();
        base.PickUp();
    }
}
