namespace Tembra.Games.Sets.GapFillers;

/// <summary>
/// An answer that is carried to its place. A child may as well put it where it is missing, as in the gap of a pattern, and
/// it goes to its place from there.
/// </summary>
public sealed class GapFiller(Stage stage) : InteractionManager
{
    private bool IsWhereItIsMissing =>
        stage.Rounds[challengeControllerInstance.ChallengeId - 1].AlsoPulledTo.Exists(place => place.IsPulledOnto());

    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() ?? (IsWhereItIsMissing ? Option!.targetObjData[0].targetObject : null);
}
