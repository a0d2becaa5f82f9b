namespace Tembra.Games.Challenge.Game592;

/// <summary>A flower for the pot. The pattern shows the same gap, and who puts the flower there means the pot, too.</summary>
public sealed class Game_592_InteractionManager(Stage stage) : InteractionManager
{
    private bool IsInPattern =>
        stage.Rounds[challengeControllerInstance.ChallengeId - 1].AlsoPulledTo.Exists(Pulling.IsPulledOnto);

    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() ?? (IsInPattern ? Option!.targetObjData[0].targetObject : null);
}
