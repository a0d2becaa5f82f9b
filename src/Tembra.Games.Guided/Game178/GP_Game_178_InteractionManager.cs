namespace Tembra.Games.Guided.Game178;

/// <summary>An option that stops the hinting wiggle when the child takes it up.</summary>
public sealed class GP_Game_178_InteractionManager : GameOption<GP_Game_178_ChallengeController>
{
    /// <summary>From the shore down.</summary>
    private const float TopOfTown = -0.9f;

    /// <summary>
    /// The right place is part of the town wherever a child puts it down there, and moves onto its plot. A wrong one that is
    /// let go while it is still in the sky has not been put anywhere.
    /// </summary>
    protected override SceneObject? FindDropZone() =>
        (Option, Pointer.Position.Y < TopOfTown) switch
        {
            ({ IsCorrect: true } found, true) => found.targetObjData[0].targetObject,
            ({ IsCorrect: false }, false) => null,
            _ => base.FindDropZone(),
        };

    protected override void PickUp()
    {
        Game.ResetWiggleClip();
        base.PickUp();
    }
}
