namespace Tembra.Games.Sets.GapFillers;

/// <summary>
/// An answer that is carried to its place. A child may as well put it where it is missing, as in the gap of a pattern, and
/// it goes to its place from there.
/// </summary>
public sealed class GapFiller(Stage stage) : InteractionManager
{
    private bool IsWhereItIsMissing =>
        stage.Rounds[challengeControllerInstance.ChallengeId - 1].AlsoPulledTo.Exists(place => place.IsPulledOnto());

    /// <summary>What only touches the pot or the board on its way has not been put there.</summary>
    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } zone && zone.BoxOfGroup() is null ? zone
        : IsWhereItIsMissing ? Option!.targetObjData[0].targetObject
        : null;
}
